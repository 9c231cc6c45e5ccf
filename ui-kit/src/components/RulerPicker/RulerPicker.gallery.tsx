/*
 * Puts the ruler picker through three cases: a very long range, a plain one with half steps and
 * hardly any options, and one inside a dialog. The first keeps what setPicker reports in state and
 * prints it below the ruler, where it can be compared with the readout. In the dialog the button
 * merely closes it; no number is kept.
 */
import { useState } from 'react';
import { Text, type Theme, useStyles } from '../../base';
import { Example, OpenableExample } from '../../gallery/Example';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoRangedHorizontalRulerInfoPicker } from './BrevanoRangedHorizontalRulerInfoPicker';

/**
 * Keeps both decimals, so that 1.7 reads 1,70 beside 1,75, with the decimal comma of Portuguese.
 */
const inMetres = (height: number) => height.toFixed(2).replace('.', ',');

export default function RulerPickerGallery() {
  const styles = useStyles(galleryStyles);
  // Undefined until setPicker first reports, so the text below the ruler is empty till then.
  const [steps, setSteps] = useState<number>();
  return (
    <>
      <Example name="Ten thousand values">
        <BrevanoRangedHorizontalRulerInfoPicker
          label="Passos"
          start={0}
          end={99999}
          itemsBeforeAfter={10}
          initialPickerValue={8000}
          setPicker={setSteps}
          helpText="Arraste para a direita ou esquerda para configurar a meta de passos"
        />
        <Text testID="chosen-steps" style={styles.chosen}>
          {steps}
        </Text>
      </Example>
      <Example name="As narrow as can be">
        <BrevanoRangedHorizontalRulerInfoPicker label="kg" start={1} end={600} step={0.5} />
      </Example>
      <OpenableExample name="In a dialog">
        {(isVisible, close) => (
          <BrevanoBaseModal
            isVisible={isVisible}
            closeCallback={close}
            title="Altura"
            footerType="horizontal"
            primaryButtonLabel="Salvar"
            onPressPrimaryButton={close}
          >
            <BrevanoRangedHorizontalRulerInfoPicker
              label="m"
              start={0.66}
              end={2.5}
              step={0.01}
              itemsBeforeAfter={10}
              initialPickerValue={1.75}
              formatLabel={inMetres}
              helpText="Arraste para a direita ou esquerda para configurar a altura"
            />
          </BrevanoBaseModal>
        )}
      </OpenableExample>
    </>
  );
}

const galleryStyles = ({ typography }: Theme) => ({ chosen: typography.text2 });
