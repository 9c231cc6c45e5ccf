/*
 * Lays the live camera picture under a header, a moving bar and a hint, and passes the codes it
 * reads to useCodeReading. That hook either replaces this screen by the connecting one or sets an
 * error, which ErrorModal explains. The screen can also be opened again by a failed connection,
 * whose params say that the watch was of another model. Scanner and status bar exist only while
 * the screen has the focus.
 */
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { MainHeader, NoSafeAreaBackgroundContainer, SecondaryButton, useCloseScreen } from '@/components';
import type { PairingStackParams } from '@/navigation/params';
import { QrScanner } from '@/platform/camera/QrScanner';
import { ErrorModal } from './ErrorModal';
import { ScanningBar } from './ScanningBar';
import { useCodeReading } from './useCodeReading';

/** Finds out the watch's Bluetooth address from the code that it shows. */
export function QrCodePairing() {
  const styles = useStyles(screenStyles);
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  // There are no params when the screen is opened from the choice of a model, hence the optional
  // access below.
  const { params } = useRoute<RouteProp<PairingStackParams, 'QrCodePairing'>>();
  // Other screens can lie above this one while it stays mounted. Without this check the camera
  // would go on running beneath them, and the light status bar would stay.
  const isFocused = useIsFocused();
  const close = useCloseScreen();
  // True makes the hook ignore codes from the start, until the user has closed the explanation.
  const { read, errorType, dismissError } = useCodeReading(params?.error === 'wrongDeviceName');
  // Opens the search above this screen, so that going back returns to the scanner.
  const pairManually = () => navigation.navigate('SearchingDevices');

  return (
    <NoSafeAreaBackgroundContainer style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" />}
      {isFocused && <QrScanner onCode={read} />}
      <MainHeader
        showBackButton
        showHelpButton
        horizontalPadding
        buttonBackgroundColor="background"
        onBackButtonPress={close}
        style={{ marginTop: top }}
      />
      <ScanningBar />
      <View style={[styles.footer, { paddingBottom: bottom + pixelToDP(16) }]}>
        <Text style={styles.hint}>
          Aponte a câmera do seu celular para o código QR na tela do seu relógio.
        </Text>
        <SecondaryButton
          label="Conectar manualmente"
          color="fontIconBackgroundColor"
          onPress={pairManually}
        />
      </View>
      <ErrorModal
        errorType={errorType}
        closeModal={dismissError}
        pairManually={pairManually}
        goBack={close}
        routeWrongDevice={params?.wrongDevice}
      />
    </NoSafeAreaBackgroundContainer>
  );
}

// The texts are light in both themes, so what lies behind them is dark: with no picture, and with a bright one.
const screenStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: '#1A1A1A' },
    footer: {
      gap: pixelToDP(8),
      paddingTop: pixelToDP(24),
      paddingHorizontal: pixelToDP(24),
      backgroundColor: 'rgba(0, 0, 0, 0.6)',
    },
    hint: {
      ...typography.h3,
      fontFamily: typography.text2.fontFamily,
      color: palette.fontIconBackgroundColor,
      textAlign: 'center',
    },
  });
