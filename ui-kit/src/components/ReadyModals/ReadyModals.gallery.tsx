/*
 * Opens each ready-made dialog from its own example. OpenableExample hands its child function the
 * visibility and a function to close, which most examples pass straight to the dialog. Only the
 * choice dialog has a result that is kept: what it saves goes into state and comes back as its
 * value at the next opening. The progress dialog takes no close function, so it stays open once
 * shown.
 */
import { useState } from 'react';
import { kitAssets } from '../../assets';
import { pixelToDP, useTheme } from '../../base';
import { OpenableExample } from '../../gallery/Example';
import { BrevanoChoiceModal } from './BrevanoChoiceModal';
import { BrevanoDoubleButtonIconModal } from './BrevanoDoubleButtonIconModal';
import { BrevanoGpsErrorModal } from './BrevanoGpsErrorModal';
import { BrevanoProgressModal } from './BrevanoProgressModal';

/**
 * WatchVector is rendered as a component with size and colour, whereas the other two are handed on
 * as image sources.
 */
const { cameraWhite, userEmpty, WatchVector } = kitAssets.general;

/**
 * The value 5 gets the label "5 segundos". ChoiceCards uses the labels as keys, so they have to
 * differ from each other.
 */
const SCREEN_TIMES = [5, 10, 15, 20, 25, 30].map((value) => ({ label: `${value} segundos`, value }));

export default function ReadyModalsGallery() {
  const { palette } = useTheme();
  // Starts at the last choice, so the first opening shows the list scrolled towards its end if it
  // is too long to fit.
  const [screenTime, setScreenTime] = useState(30);
  return (
    <>
      <OpenableExample name="BrevanoChoiceModal">
        {(isVisible, close) => (
          <BrevanoChoiceModal
            isVisible={isVisible}
            closeCallback={close}
            title="Tempo de tela"
            choices={SCREEN_TIMES}
            value={screenTime}
            onSave={setScreenTime}
          />
        )}
      </OpenableExample>
      <OpenableExample name="BrevanoDoubleButtonIconModal">
        {(isVisible, close) => (
          <BrevanoDoubleButtonIconModal
            isVisible={isVisible}
            closeCallback={close}
            title="Adicionar foto"
            paragraphs={['Escolha de onde vem a sua foto de perfil.']}
            leftButtonLabel="Galeria"
            leftButtonIcon={userEmpty}
            onPressLeftButton={close}
            rightButtonLabel="Câmera"
            rightButtonIcon={cameraWhite}
            onPressRightButton={close}
          />
        )}
      </OpenableExample>
      <OpenableExample name="BrevanoGpsErrorModal">
        {(isVisible, close) => (
          <BrevanoGpsErrorModal
            isVisible={isVisible}
            closeCallback={close}
            openPermissionsSettings={() => {}}
          />
        )}
      </OpenableExample>
      <OpenableExample name="BrevanoProgressModal, until the page is loaded anew">
        {(isVisible) => (
          <BrevanoProgressModal
            isVisible={isVisible}
            image={<WatchVector width={pixelToDP(96)} height={pixelToDP(96)} color={palette.primaryColor} />}
            title="Atualizando o relógio"
            percentage={0.42}
            bottomText="42% concluído. Mantenha o relógio perto do celular."
          />
        )}
      </OpenableExample>
    </>
  );
}
