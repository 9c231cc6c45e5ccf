import { useNavigation } from '@react-navigation/native';
import { useWatchInfoContext } from '@/container';

/** What a dialog says of a watch that has only a part of its firmware. */
export const INTERRUPTED_UPDATE = {
  title: 'O aplicativo foi fechado durante a atualização do relógio',
  paragraphs: [
    'Parece que o aplicativo foi fechado durante a atualização do relógio, para finalizar o processo, toque no botão abaixo.',
  ],
  primaryButtonLabel: 'Continuar atualização',
};

/** The way to the rest. */
export function useContinueUpdate() {
  const navigation = useNavigation();
  const firmware = useWatchInfoContext(({ data }) => data.firmware);
  return () =>
    navigation.navigate('DeviceStack', {
      screen: 'FirmwareUpdate',
      params: { hasFirmwareUpdate: true, firmware, updateStarted: true },
    });
}
