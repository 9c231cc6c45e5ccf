/*
 * Shows an underlined link that opens a confirmation dialog, and calls `onDelete` only from the
 * dialog's primary button. Whether the dialog is open is the component's own state; what deletion
 * means is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { BaseModal } from '@/components';

/** Asks before a former watch is deleted. */
export function DeleteDeviceLink({ onDelete }: { onDelete: () => void }) {
  const styles = useStyles(linkStyles);
  const [isAsking, setIsAsking] = useState(false);
  // Shared by the dialog's own closing and its secondary button, neither of which deletes.
  const close = () => setIsAsking(false);
  return (
    <>
      <Text role="link" onPress={() => setIsAsking(true)} style={styles.link}>
        Excluir dispositivo
      </Text>
      <BaseModal
        isVisible={isAsking}
        closeCallback={close}
        hideCloseButton
        shouldCloseBackDrop={false}
        title="Excluir dispositivo"
        paragraphs={['Essa ação apagará todos os dados salvos. Tem certeza que deseja continuar?']}
        footerType="vertical"
        primaryButtonLabel="Tenho certeza, excluir"
        primaryButtonBackgroundColor="heartRate"
        onPressPrimaryButton={() => {
          // Closes first, because onDelete may take this component off the screen along with the
          // details around it.
          close();
          onDelete();
        }}
        secondaryButtonLabel="Manter dispositivo"
        onPressSecondaryButton={close}
      />
    </>
  );
}

const linkStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    link: {
      ...typography.text3,
      alignSelf: 'center',
      marginTop: pixelToDP(32),
      marginBottom: pixelToDP(16),
      textDecorationLine: 'underline',
    },
  });
