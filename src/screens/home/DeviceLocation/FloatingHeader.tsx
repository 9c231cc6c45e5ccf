/*
 * Draws the header that lies over the map and decides how the screen is left: back when there is a
 * screen below, and home otherwise. Its position and height are constants, so that the map can
 * keep clear of it without measuring.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { HelpVector } from '@/assetsV2/general/drawings';
import { BackArrowVector } from '@/assetsV2/navigation/drawings';
import { useCloseScreen, useGoHome } from '@/components';

const TOP = pixelToDP(52);
const HEIGHT = pixelToDP(48);
/**
 * The header's lower edge, 52 + 48 = 100 design pixels from the top. The map takes it as its top
 * padding, so moving the header by these constants moves the padding too.
 */
export const FLOATING_HEADER_BOTTOM = TOP + HEIGHT;

/** Back button, title and help, each on a ground of its own above the map. */
export function FloatingHeader() {
  const styles = useStyles(headerStyles);
  const icon = { width: pixelToDP(32), height: pixelToDP(32), color: useTheme().palette.fontIconColor };
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();
  const goHome = useGoHome();
  // A link may have opened the screen with nothing below it.
  const leave = () => (navigation.canGoBack() ? closeScreen() : goHome());
  return (
    <View style={styles.header}>
      <Touchable aria-label="Voltar" onPress={leave} style={styles.ground}>
        <BackArrowVector {...icon} />
      </Touchable>
      <View style={styles.ground}>
        <Text role="heading" style={styles.title}>
          Localização
        </Text>
      </View>
      <Touchable
        aria-label="Ajuda"
        onPress={() => navigation.navigate('HelpStack', { screen: 'Help' })}
        style={styles.ground}
      >
        <HelpVector {...icon} />
      </Touchable>
    </View>
  );
}

/**
 * The header spans nearly the full width, so `box-none` lets touches between its buttons through
 * to the map, while the buttons still take theirs.
 */
const headerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    header: {
      position: 'absolute',
      top: TOP,
      left: pixelToDP(16),
      right: pixelToDP(16),
      height: HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      pointerEvents: 'box-none',
    },
    ground: { padding: pixelToDP(8), borderRadius: pixelToDP(24), backgroundColor: palette.background },
    title: { ...typography.h4, marginHorizontal: pixelToDP(16) },
  });
