/*
 * Shows what the watch will ask while the connection is being made, with a button to give up. The
 * attempt starts with the screen, not with a press, and the picture comes from the looks of the
 * model in the route's parameters.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { watches } from '@/assetsV2/watches';
import { SecondaryButton, StyledScrollView } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';
import { looksOf } from '@/core/deviceLooks';
import type { PairingStackParams } from '@/navigation/params';
import { PairingScreen } from '../shared/PairingScreen';
import { PATIENCE, useConnecting } from '../shared/useConnecting';
import { useGiveUp } from '../shared/useGiveUp';

/** Connects a watch whose wearer has to agree on it. */
export function ConnectingDeviceManuallyFromWatch() {
  const { params } = useRoute<RouteProp<PairingStackParams, 'ConnectingDeviceManuallyFromWatch'>>();
  const giveUp = useGiveUp();
  // Models that have no picture of their own question get that of the Kova Vesk.
  const { asking = 'kovaVeskSideways' } = looksOf(params.deviceName);
  // The mode stands after the spread, so it wins over one in the parameters. The patience is long
  // for every model here, as the wearer needs time to answer.
  useConnecting({ ...params, connectingMode: 'manual' }, PATIENCE.LONG);

  return (
    <PairingScreen title="Conectando relógio">
      <StyledScrollView gap={16}>
        <Image source={watches[asking]} resizeMode="contain" style={styles.picture} />
        <H1>Confirme a conexão no relógio</H1>
        <GreyText2>
          Para concluir com a conexão, confirme no relógio quando aparecer essa tela tocando no botão frontal.
        </GreyText2>
      </StyledScrollView>
      <SecondaryButton label="Cancelar" onPress={giveUp} />
    </PairingScreen>
  );
}

const styles = StyleSheet.create({
  picture: { width: pixelToDP(352), maxWidth: '100%', height: pixelToDP(352), alignSelf: 'center' },
});
