/*
 * Opens a dialog when a camera request arrives, either as a native event from the watch or as a
 * link that carries the right flag. The paired model and the phone's platform pick one key of
 * `WAYS`; that key supplies the text and the button label, and `goOn` uses it again to decide
 * where the button leads. The native route first tells other dialogs to close and waits, while the
 * link route shows the dialog at once.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { system } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { usePairingContext } from '@/container';
import { checkFeatureByDevice, DEVICE, hasTrait } from '@/core/capabilities';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { appEventEmitter, CLOSE_MODAL_APP_EVENT } from './appEvents';
import { BaseModal } from './BaseModal';

/** Until the dialog that was open has slid away, in milliseconds. */
const OTHERS_CLOSE = 500;

/**
 * The flag may follow `?` or `&` and must end at `&`, `#` or the end of the link, so a value such
 * as `trueish` does not match.
 */
const CAMERA_LINK = /[?&]isCameraFromDeepLink=true(&|#|$)/;

const WAYS = {
  appCamera: {
    paragraph:
      'Para capturar a foto no seu celular, é necessário agitar ou tocar na tela do relógio após o acionamento. Esse movimento ativa a captura da foto, permitindo que a imagem seja registrada.',
    button: 'Abrir câmera',
  },
  phoneCamera: {
    paragraph:
      'Você abriu a função de câmera em seu relógio. Para continuar toque no botão abaixo para abrir a câmera do seu celular.',
    button: 'Abrir câmera',
  },
  phoneCameraByHand: {
    paragraph:
      'Para disparar a foto pela função de câmera do relógio, você precisa abrir o aplicativo de câmera do celular.',
    button: 'Entendi',
  },
};

function wayFor(model: DeviceModel | null): keyof typeof WAYS {
  // The platform matters only for models that have the trait; the others get the app's own camera
  // on iOS and Android alike.
  if (!hasTrait(model, 'drivesPhoneCamera')) return 'appCamera';
  return system.isIos ? 'phoneCameraByHand' : 'phoneCamera';
}

/** Comes up when the user opens the camera function on the watch, whatever the phone shows. */
export function CameraControlModal() {
  const navigation = useNavigation();
  const { lastPairedDeviceModel } = usePairingContext().data;
  const [isVisible, setIsVisible] = useState(false);

  useNativeEvent('device-requested-camera-mode', () => {
    if (!checkFeatureByDevice(lastPairedDeviceModel, DEVICE.CAMERA_CONTROL_BY_DEVICE.LABEL)) return;
    // Emitted before the delay starts, so the dialogs that listen have half a second to go before
    // this one appears.
    appEventEmitter.emit(CLOSE_MODAL_APP_EVENT);
    setTimeout(() => setIsVisible(true), OTHERS_CLOSE);
  });

  useEffect(() => {
    const follow = (link: string | null) => {
      if (link && CAMERA_LINK.test(link)) setIsVisible(true);
    };
    // A link that started the app comes from this promise, and links received while it runs come
    // from the listener, so both are needed. A failed lookup counts as no link.
    Linking.getInitialURL().then(follow, () => {});
    const subscription = Linking.addEventListener('url', ({ url }) => follow(url));
    return () => subscription.remove();
  }, []);

  const way = wayFor(lastPairedDeviceModel);

  function goOn() {
    setIsVisible(false);
    // For `phoneCameraByHand` neither condition holds, so the button just closes the dialog.
    if (way === 'appCamera') navigation.navigate('DeviceStack', { screen: 'Camera' });
    if (way === 'phoneCamera') BrevanoCore.openNativeCamera();
  }

  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={() => setIsVisible(false)}
      title="Controle de câmera"
      paragraphs={[WAYS[way].paragraph]}
      footerType="vertical"
      primaryButtonLabel={WAYS[way].button}
      onPressPrimaryButton={goOn}
    />
  );
}
