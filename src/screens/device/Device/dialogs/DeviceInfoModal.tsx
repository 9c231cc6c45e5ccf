/*
 * Gathers facts about the watch, the app and the phone into one object, which serves both the
 * dialog's entries and the text to copy. Its keys are the labels the user reads and also the keys
 * of the copied JSON, so renaming or reordering one changes both. On screen an empty or missing
 * value becomes '_ _', while the JSON carries it as it is.
 */
import { Image, StyleSheet, View } from 'react-native';
import { toastCustomError, toastCustomSuccess } from 'ui-kit';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { BaseModal, SecondaryButton } from '@/components';
import { useAppInfoContext, usePairingContext, useWatchInfoContext } from '@/container';
import { copyText } from '@/platform/copyText';
import { phone } from '@/platform/phone';

type DeviceInfoModalProps = { isVisible: boolean; closeCallback: () => void };

/** What support asks for, to be read out or copied. */
export function DeviceInfoModal({ isVisible, closeCallback }: DeviceInfoModalProps) {
  const styles = useStyles(infoStyles);
  // In the copied text, what isn't known is null.
  const info = {
    Relógio: usePairingContext(({ data }) => data.lastPairedDeviceModel),
    'Pareado em': usePairingContext(({ data }) => data.pairingTime),
    'Versão do Firmware': useWatchInfoContext(({ data }) => data.firmwareVersion),
    'Versão do APP': useAppInfoContext(({ data }) => data.version) ?? null,
    'Modelo do Aparelho': phone.model,
    'Sistema Operacional': `${phone.system} ${phone.systemVersion}`,
  };

  // JSON.stringify leaves out keys whose value is undefined but writes null, which is why the
  // app's version falls back to null above: the line stays in the copied text. The success message
  // comes after closeCallback, once the text has been copied.
  async function copy() {
    try {
      await copyText(JSON.stringify(info));
      closeCallback();
      toastCustomSuccess({ title: 'Copiado com sucesso!', buttonText: 'Entendi', visibilityTime: 3000 });
    } catch {
      // Reached when copyText rejects, before closeCallback has run, so the dialog stays open and
      // the button can be pressed again.
      toastCustomError({ title: 'Não foi possível copiar. Tente novamente.' });
    }
  }

  return (
    <BaseModal isVisible={isVisible} closeCallback={closeCallback} title="Sobre o relógio">
      <View style={styles.columns}>
        {Object.entries(info).map(([label, value]) => (
          <View key={label} style={styles.entry}>
            <Text style={styles.label}>{label}:</Text>
            <Text style={styles.value}>{value || '_ _'}</Text>
          </View>
        ))}
      </View>
      <View style={styles.copy}>
        <Image source={general.copy} style={styles.icon} />
        <SecondaryButton label="Copiar informações" onPress={copy} />
      </View>
    </BaseModal>
  );
}

/**
 * Entries of half the width in a wrapping row make two columns, so the six facts fill three rows
 * in the order of the object's keys.
 */
const infoStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    columns: { flexDirection: 'row', flexWrap: 'wrap', rowGap: pixelToDP(16) },
    entry: { width: '50%', paddingRight: pixelToDP(8) },
    label: { ...typography.label1, color: palette.greyTextLabel },
    value: typography.h5,
    copy: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: pixelToDP(8),
      marginTop: pixelToDP(16),
    },
    icon: { width: pixelToDP(32), height: pixelToDP(32) },
  });
