/*
 * Explains why the location must be allowed at all times and offers to go to the settings or to
 * put it off. Both buttons end in closeCallback, after the caller's optional handler has run. The
 * dialog neither asks for the permission nor checks it: it only reports what was pressed, and
 * visibility stays with the caller.
 */
import { Text, useTheme } from '../../base';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoBaseModalParagraph } from '../BaseModal/BrevanoBaseModalParagraph';

type BrevanoGpsErrorModalProps = {
  isVisible: boolean;
  closeCallback: () => void;
  /** Opens the phone's settings of the app. */
  openPermissionsSettings: () => void;
  /**
   * Runs in addition to openPermissionsSettings, not in its place; without it the button still
   * opens the settings and closes the dialog.
   */
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
};

/** Asks for the phone's location at all times, before an exercise goes on. */
export function BrevanoGpsErrorModal({
  isVisible,
  closeCallback,
  openPermissionsSettings,
  onPressPrimaryButton,
  onPressSecondaryButton,
}: BrevanoGpsErrorModalProps) {
  return (
    <BrevanoBaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Permitir localização em segundo plano"
      footerType="vertical"
      primaryButtonLabel="Continuar com permissão"
      onPressPrimaryButton={() => {
        // The settings are opened first and the dialog is closed last; the test beside this
        // component holds the order settings, primary, close.
        openPermissionsSettings();
        onPressPrimaryButton?.();
        closeCallback();
      }}
      secondaryButtonLabel="Continuar depois"
      onPressSecondaryButton={() => {
        onPressSecondaryButton?.();
        closeCallback();
      }}
    >
      <BrevanoBaseModalParagraph>
        Para conseguir ter a sua localização em tempo real e com o celular bloqueado, precisamos que você
        permita a localização sempre.
      </BrevanoBaseModalParagraph>
      <BrevanoBaseModalParagraph>
        Toque no botão abaixo {'> '}
        <Bold>Permissões</Bold> {'> '}
        <Bold>Localização</Bold> {'> '}
        <Bold>Permitir sempre</Bold> e volte para o aplicativo para continuar com o exercício
      </BrevanoBaseModalParagraph>
    </BrevanoBaseModal>
  );
}

/**
 * Changes only the font family, taking that of the theme's h3, so the words stand out without the
 * heading's size.
 */
const Bold = ({ children }: { children: string }) => (
  <Text style={{ fontFamily: useTheme().typography.h3.fontFamily }}>{children}</Text>
);
