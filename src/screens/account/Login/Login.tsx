/*
 * Offers the ways to sign in: by e-mail, which opens a screen of its own, or with Google or Apple,
 * which useSocialSignIn carries out from here. The two provider buttons only call back; the loader
 * and the error dialog in Login read the state of that one hook, whichever button was pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { auth } from '@/assetsV2/auth';
import {
  GenericErrorModal,
  IconButton,
  Loader,
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  StyledScrollView,
} from '@/components';
import { useAppInfoContext } from '@/container';
import { useSocialSignIn } from './useSocialSignIn';

/** The front door for everybody who isn't signed in. */
export function Login() {
  const styles = useStyles(loginStyles);
  const navigation = useNavigation();
  const { version } = useAppInfoContext().data;
  // Called once, here, and handed down as callbacks. A second call inside SocialButtons would have
  // its own requests, whose progress and failures this screen wouldn't show.
  const social = useSocialSignIn();
  return (
    <MainBackgroundContainer>
      <MainHeader showLogoAsTitle showHelpButton />
      <StyledScrollView gap={24} paddingBottom={24}>
        <Image source={auth.login} resizeMode="contain" style={styles.illustration} />
        <MainButton label="Continuar com e-mail" onPress={() => navigation.navigate('LoginEmailEntry')} />
        <SocialDivider />
        <SocialButtons onGoogle={social.signInWithGoogle} onApple={social.signInWithApple} />
      </StyledScrollView>
      <Text style={styles.version}>V. {version}</Text>
      <Loader isVisible={social.isBusy} />
      <GenericErrorModal isVisible={social.hasFailed} onPressPrimaryButton={social.dismissFailure} />
    </MainBackgroundContainer>
  );
}

/**
 * Both lines have flex 1, so they share the width that the text and the gaps leave and keep the
 * text in the middle.
 */
function SocialDivider() {
  const styles = useStyles(loginStyles);
  return (
    <View style={styles.divider}>
      <View style={styles.line} />
      <Text style={styles.dividerText}>Entrar com:</Text>
      <View style={styles.line} />
    </View>
  );
}

function SocialButtons({ onGoogle, onApple }: { onGoogle: () => void; onApple: () => void }) {
  const styles = useStyles(loginStyles);
  // The icon is chosen by the same test as the button's background in loginStyles: the white icon
  // goes with the black button of the light theme, the other with the pale button of the dark one.
  // Change both together, or the icon may vanish into its background.
  const { type } = useTheme();
  return (
    <View style={styles.socialButtons}>
      <IconButton
        aria-label="Entrar com Google"
        image={auth.googleIcon}
        imageStyle={styles.googleIcon}
        onPress={onGoogle}
        style={styles.socialButton}
      />
      <IconButton
        aria-label="Entrar com Apple"
        image={type === 'light' ? auth.appleIconWhite : auth.appleIcon}
        imageStyle={styles.appleIcon}
        onPress={onApple}
        style={styles.socialButton}
      />
    </View>
  );
}

/**
 * Takes the theme as its argument, so each of the three components gets its styles for the current
 * theme through useStyles without passing them on as props.
 */
const loginStyles = ({ type, palette, typography }: Theme) =>
  StyleSheet.create({
    illustration: { width: pixelToDP(278), height: pixelToDP(333), alignSelf: 'center' },
    divider: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(16) },
    line: { flex: 1, height: 1, backgroundColor: palette.greyTextLabel },
    dividerText: typography.text2,
    socialButtons: { flexDirection: 'row', justifyContent: 'center', gap: pixelToDP(24) },
    socialButton: { backgroundColor: type === 'light' ? '#000000' : '#f2f2f2' },
    googleIcon: { width: pixelToDP(21), height: pixelToDP(21) },
    appleIcon: { width: pixelToDP(18), height: pixelToDP(21) },
    version: {
      ...typography.text3,
      color: palette.greyTextLabel,
      textAlign: 'center',
      marginVertical: pixelToDP(8),
    },
  });
