/*
 * Explains in numbered steps how to change what the iPhone's health app shares, and offers a
 * button that opens that app. The parent decides whether the dialog is visible. Both ways out, the
 * button and closing the dialog, end in its `closeCallback`. The steps are plain strings, whose
 * asterisks become bold text as they are rendered.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { BaseModal } from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { redirectApp } from '@/core/redirectApp';

/**
 * The health app's own URL scheme. It opens the app, not the page of permissions, hence the steps.
 */
const HEALTH_APP = 'x-apple-health://';

/** What stands between asterisks is bold. */
const STEPS = [
  '*Abra o App Saúde* no seu iPhone.',
  'No canto superior direito, toque no ícone do seu perfil (foto ou iniciais do seu nome).',
  'Toque em *“Apps”* (ou “Acessar Dados e Dispositivos”, dependendo da versão do iOS).',
  'Na lista de aplicativos, encontre e selecione o aplicativo Orvalen Smartwatches.',
  'Você verá todas as permissões que o aplicativo pode acessar. Para cada tipo de dado, ative ou desative a permissão conforme desejar.',
  '*As mudanças são aplicadas automaticamente*, então basta sair do App Saúde.',
];

type AdjustPermissionsModalProps = { isVisible: boolean; closeCallback: () => void };

/** Only the phone's own health app changes what it shares: tells the way there. */
export function AdjustPermissionsModal({ isVisible, closeCallback }: AdjustPermissionsModalProps) {
  const styles = useStyles(stepStyles);

  // The dialog closes without waiting for the health app. If that can't be opened, the rejection
  // ends here and the user sees only the dialog go.
  function openHealthApp() {
    redirectApp(HEALTH_APP).catch(() => {});
    closeCallback();
  }

  // Splitting at the asterisks puts bold parts at odd places: '*Abra o App Saúde* no seu iPhone.'
  // gives an empty part, the bold one at place 1, and the rest. The parts serve as keys, so no two
  // within a step may be equal.
  return (
    <BaseModal
      isVisible={isVisible}
      title="Ajustar permissões"
      closeCallback={closeCallback}
      footerType="vertical"
      primaryButtonLabel="Abrir App Saúde"
      onPressPrimaryButton={openHealthApp}
    >
      <View style={styles.steps}>
        <GreyText2>Siga as instruções abaixo para acessar as configurações do App Saúde.</GreyText2>
        {STEPS.map((step, index) => (
          <View key={step} style={styles.step}>
            <Text style={styles.number}>{index + 1}.</Text>
            <Text style={styles.text}>
              {step.split('*').map((part, place) => (
                <Text key={part} style={place % 2 === 1 && styles.bold}>
                  {part}
                </Text>
              ))}
            </Text>
          </View>
        ))}
      </View>
    </BaseModal>
  );
}

/**
 * `bold` takes nothing but the font family of `h3`, so the words keep the size of the text around
 * them.
 */
const stepStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    steps: { gap: pixelToDP(24) },
    step: { flexDirection: 'row', alignItems: 'baseline', gap: pixelToDP(4) },
    number: { ...typography.h2, color: palette.primaryColor },
    text: { ...typography.text2, flex: 1 },
    bold: { fontFamily: typography.h3.fontFamily },
  });
