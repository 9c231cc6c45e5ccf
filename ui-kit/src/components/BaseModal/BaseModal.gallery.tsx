/*
 * Shows the dialog in four typical set-ups, each opened by an `OpenableExample`. The example
 * passes its child a visible flag and a `close` function, and the dialog gets them as `isVisible`
 * and, mostly, `closeCallback`. The dialog never hides itself, so whatever is meant to end an
 * example has to call `close`.
 */
import { kitAssets } from '../../assets';
import { OpenableExample } from '../../gallery/Example';
import { BrevanoSecondaryButton } from '../Buttons/BrevanoSecondaryButton';
import { toastCustomSuccess } from '../Toast/toastCustom';
import { BrevanoBaseModal } from './BrevanoBaseModal';
import { BrevanoBaseModalParagraph } from './BrevanoBaseModalParagraph';

/**
 * The sheet takes each text as its React key, so these must differ. The long example joins the two
 * and repeats them 15 times, which gives one paragraph of 30 sentences.
 */
const PARAGRAPHS = [
  'O relógio precisa estar perto do telefone durante a sincronização.',
  'Mantenha o aplicativo aberto até o fim.',
];

/**
 * The second example gives no label, so its horizontal footer falls back to the icon. In the third
 * the main button only shows a toast and the dialog stays open beneath it. The last passes no
 * `closeCallback`: it has no close icon, backdrop and back action do nothing, and only "Cancelar"
 * ends it.
 */
export default function BaseModalGallery() {
  return (
    <>
      <OpenableExample name="Vertical footer">
        {(isVisible, close) => (
          <BrevanoBaseModal
            isVisible={isVisible}
            closeCallback={close}
            title="Sincronizar agora?"
            paragraphs={PARAGRAPHS}
            footerType="vertical"
            primaryButtonLabel="Sincronizar"
            onPressPrimaryButton={close}
            secondaryButtonLabel="Agora não"
            onPressSecondaryButton={close}
          />
        )}
      </OpenableExample>
      <OpenableExample name="Horizontal footer">
        {(isVisible, close) => (
          <BrevanoBaseModal
            isVisible={isVisible}
            closeCallback={close}
            title="Avalie o aplicativo"
            headerAlignment="center"
            footerType="horizontal"
            primaryButtonIconSvg={kitAssets.general.CheckVector}
            onPressPrimaryButton={close}
          >
            <BrevanoBaseModalParagraph isLastItem>Sua opinião nos ajuda.</BrevanoBaseModalParagraph>
          </BrevanoBaseModal>
        )}
      </OpenableExample>
      <OpenableExample name="Long content, and a toast above it">
        {(isVisible, close) => (
          <BrevanoBaseModal
            isVisible={isVisible}
            closeCallback={close}
            title="Antes de começar"
            footerType="horizontal"
            primaryButtonLabel="Salvar"
            onPressPrimaryButton={() => toastCustomSuccess({ title: 'Salvando...', buttonText: 'Desfazer' })}
          >
            <BrevanoBaseModalParagraph>{`${PARAGRAPHS.join(' ')} `.repeat(15)}</BrevanoBaseModalParagraph>
          </BrevanoBaseModal>
        )}
      </OpenableExample>
      <OpenableExample name="Without a way out but its link">
        {(isVisible, close) => (
          <BrevanoBaseModal
            isVisible={isVisible}
            title="Atualizando o relógio"
            paragraphs={PARAGRAPHS}
            componentBelowFooter={<BrevanoSecondaryButton label="Cancelar" onPress={close} />}
          />
        )}
      </OpenableExample>
    </>
  );
}
