/*
 * Connects the app to the iPhone's health app and then shows which categories of data are shared.
 * `isConnected` chooses between two faces of one page: an introduction whose button asks for the
 * permissions, and the list of them whose button explains how to adjust them. The list comes from
 * the request itself, and is read again whenever the connected page becomes visible. A refused
 * request leaves the page as it was and opens a dialog with the reason.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { assets } from '@/assetsV2';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import type { HealthDataPermission } from '@/bridge/records';
import { BaseModal } from '@/components';
import { GreyText2, H2 } from '@/components/screen/texts';
import type { DeviceStackParams } from '@/navigation/params';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';
import { IntegrationPage } from '../shared/IntegrationPage';
import { AdjustPermissionsModal } from './AdjustPermissionsModal';
import { PermissionsCard } from './PermissionsCard';

/** Shares what the watch measures with the iPhone's health app. */
export function AppleHealth() {
  const { params } = useRoute<RouteProp<DeviceStackParams, 'AppleHealth'>>();
  const { appStateVisible } = useAppStateVisible();
  // The route tells whether the permissions were requested earlier. Without params the page starts
  // with the introduction.
  const [isConnected, setConnected] = useState(params?.permissionsRequested ?? false);
  const [permissions, setPermissions] = useState<HealthDataPermission[]>([]);
  const [isAdjusting, setAdjusting] = useState(false);
  // `undefined` means no failure. An empty message still opens the dialog, though without a
  // paragraph.
  const [failure, setFailure] = useState<string>();

  // The user changes them in the health app, and comes back.
  useEffect(() => {
    // It also runs right after connecting, since `isConnected` changes then. A failed reading is
    // passed over, and the list keeps what it had.
    if (isConnected && appStateVisible) BrevanoCore.getHCpermissionsStatus().then(setPermissions, () => {});
  }, [isConnected, appStateVisible]);

  async function connect() {
    try {
      // The order matters: a rejection skips both lines, so the page doesn't claim a connection,
      // and the button can be pressed again.
      setPermissions(await BrevanoCore.requestHCpermissions());
      setConnected(true);
    } catch (error) {
      // Anything can be thrown or rejected with, and the dialog needs a text: what isn't an
      // `Error` is turned into a string.
      setFailure(error instanceof Error ? error.message : String(error));
    }
  }

  return (
    <>
      <IntegrationPage
        title="App Saúde"
        picture={assets.integrations.appleHealth}
        button={
          isConnected
            ? { label: 'Ajustar permissões', onPress: () => setAdjusting(true) }
            : { label: 'Continuar', onPress: connect }
        }
      >
        {isConnected ? (
          <>
            <H2>Você está conectado ao App Saúde!</H2>
            <GreyText2>
              Veja abaixo as categorias de dados que estão sendo compartilhadas com o App Saúde:
            </GreyText2>
            <GreyText2>Para ajustar as permissões, toque no botão abaixo.</GreyText2>
            <PermissionsCard permissionsList={permissions} />
          </>
        ) : (
          <GreyText2>
            A integração com o Apple Saúde permite que você centralize e acompanhe todas as suas informações
            de saúde e bem-estar em um único lugar. Com essa conexão, os dados coletados pelo seu smartphone
            ou smartwatch, como atividades físicas, sono, frequência cardíaca e muito mais, serão
            automaticamente sincronizados com o App Saúde. Toque no botão abaixo para continuar a integração.
          </GreyText2>
        )}
      </IntegrationPage>
      <AdjustPermissionsModal isVisible={isAdjusting} closeCallback={() => setAdjusting(false)} />
      <BaseModal
        isVisible={failure !== undefined}
        title="Erro inesperado"
        paragraphs={failure ? [failure] : []}
        footerType="vertical"
        primaryButtonLabel="Entendi"
        onPressPrimaryButton={() => setFailure(undefined)}
      />
    </>
  );
}
