/*
 * Shows whether the app may appear on top of others and leads to changing it. A check runs
 * whenever the app becomes visible and sets what the card says. While the permission is known to
 * be missing, a press explains first through the dialog, otherwise it goes straight to the
 * request.
 */
import { useEffect, useState } from 'react';
import { BaseModal, CardWithButton, SettingsScreen, useCloseScreen } from '@/components';
import { useFindTelephoneContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';

const TEXT =
  'Para que a função "Localizar celular" funcione corretamente, você precisa conceder a permissão de "Aparecer no topo". Toque no botão abaixo para conceder ou retirar a permissão. Sem esta permissão, a função "Localizar celular" terá limitações.';

export function FindPhoneOverlayPermission() {
  const { checkDrawOverlayPermission, requestDrawOverlayPermission } = useFindTelephoneContext(actionsOf);
  const { appStateVisible } = useAppStateVisible();
  // Undefined until the first check answers. The card then reads 'Permitir' already, but only a
  // plain false opens the dialog.
  const [isGranted, setIsGranted] = useState<boolean>();
  const [isExplaining, setIsExplaining] = useState(false);
  const closeDialog = () => setIsExplaining(false);

  // Whoever comes back from the phone's settings may have changed it there.
  useEffect(() => {
    // A check that fails is ignored, which keeps the last known answer.
    if (appStateVisible) checkDrawOverlayPermission().then(setIsGranted, () => {});
  }, [appStateVisible, checkDrawOverlayPermission]);

  return (
    <SettingsScreen title="Localizar celular" text={TEXT} onLeave={useCloseScreen()} isOfPhone>
      <CardWithButton
        label="Localizar celular"
        value={isGranted ? 'Permitido' : 'Permitir'}
        onPress={() => (isGranted === false ? setIsExplaining(true) : requestDrawOverlayPermission())}
        disableButtonClickEffect={isGranted !== false}
      />
      <BaseModal
        isVisible={isExplaining}
        closeCallback={closeDialog}
        title="Permissão necessária para localizar celular"
        paragraphs={[TEXT]}
        footerType="vertical"
        primaryButtonLabel="Permitir"
        onPressPrimaryButton={() => {
          // Closed first, so that the dialog is not left open behind the request.
          closeDialog();
          // The answer is not taken from here: the card changes with the next check, once the app
          // is visible again.
          requestDrawOverlayPermission();
        }}
        secondaryButtonLabel="Continuar sem permissão"
        onPressSecondaryButton={closeDialog}
      />
    </SettingsScreen>
  );
}
