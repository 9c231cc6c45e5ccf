/*
 * Lists the watches of a finished search as cards and starts the connection with the one that is
 * pressed. The list is copied from the pairing store when the screen opens and stays as it was. A
 * press leads to one of two connecting screens, depending on a trait of the watch, and takes its
 * address and name along. A link in the text goes back to searching.
 */
import { useState } from 'react';
import type { ScannedDevice } from '@/bridge/records';
import { DeviceItem, StyledScrollView, useGiveWay } from '@/components';
import { Container } from '@/components/screen/Container';
import { GreyText2, H1, LinkText2 } from '@/components/screen/texts';
import { usePairingContext } from '@/container';
import { hasTrait } from '@/core/capabilities';
import { GoHomeButton } from '../shared/GoHomeButton';
import { PairingScreen } from '../shared/PairingScreen';

/** The watches that the scan has found, for the user to tell which is his. */
export function DeviceFound() {
  const giveWay = useGiveWay();
  // This follows the store, but only its value at the first render is used.
  const found = usePairingContext(({ data }) => data.selectedDeviceList);
  // The scan goes on, but the list doesn't change under his finger.
  const [devices] = useState(() => found.filter(({ deviceId }) => deviceId));

  function connect({ deviceId, name: deviceName }: ScannedDevice) {
    // A watch with this trait has a connecting screen of its own, which takes no connectingMode.
    if (hasTrait(deviceName, 'asksToConnect'))
      giveWay('ConnectingDeviceManuallyFromWatch', { deviceId, deviceName });
    else giveWay('ConnectingDevice', { deviceId, deviceName, connectingMode: 'manual' });
  }

  return (
    <PairingScreen>
      <StyledScrollView gap={24} paddingBottom={16}>
        <H1>Relógios encontrados</H1>
        <GreyText2>
          Toque no seu dispositivo para iniciar a conexão. Caso você tenha mais de 1 dispositivo, veja o
          endereço MAC na configuração "Sobre" do relógio. Caso não tenha encontrado o seu dispositivo toque
          em <LinkText2 onPress={() => giveWay('SearchingDevices')}>continuar procurando</LinkText2>.
        </GreyText2>
        <Container>
          {devices.map((device) => (
            <DeviceItem
              key={device.deviceId}
              name={device.name}
              deviceId={device.deviceId}
              onPressCard={() => connect(device)}
            />
          ))}
        </Container>
      </StyledScrollView>
      <GoHomeButton />
    </PairingScreen>
  );
}
