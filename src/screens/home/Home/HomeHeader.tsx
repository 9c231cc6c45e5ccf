/*
 * Draws the coloured band at the top of the home screen: the visible status bar, then one row with
 * the logo, the notification bell and the help icon. HomeHeader and NotificationBell each build
 * their styles from the same headerStyles, so a change of theme reaches both. Only the bell
 * follows the notification center, which keeps its news flag out of the rest of the band.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { BrevanoVisibleStatusBar } from 'ui-kit';
import { pixelToDP, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { ClickableIcon } from '@/components';
import { useNotificationCenterContext } from '@/container';

export function HomeHeader() {
  const styles = useStyles(headerStyles);
  // The palette is read beside the styles because the logo takes its colour as a value, while
  // ClickableIcon is given the name of a palette key.
  const { palette } = useTheme();
  const navigation = useNavigation();
  return (
    <View style={styles.band}>
      <BrevanoVisibleStatusBar />
      <View style={styles.row}>
        <View accessible role="heading" aria-label="Início" style={styles.logo}>
          <general.OrvalenLogoVector
            width={pixelToDP(100)}
            height={pixelToDP(60)}
            color={palette.fontIconBackgroundColor}
          />
        </View>
        <NotificationBell />
        <ClickableIcon
          aria-label="Ajuda"
          ImageSvg={general.HelpVector}
          imageColor="fontIconBackgroundColor"
          imageSize="medium"
          onPress={() => navigation.navigate('HelpStack', { screen: 'Help' })}
        />
      </View>
    </View>
  );
}

function NotificationBell() {
  const styles = useStyles(headerStyles);
  const navigation = useNavigation();
  // One flag decides both the dot and the label, so a screen reader hears the same news that the
  // dot shows.
  const hasNews = useNotificationCenterContext(({ data }) => data.newNotificationIndicator);
  return (
    <Touchable
      aria-label={hasNews ? 'Notificações, há novas' : 'Notificações'}
      hitSlop={6}
      onPress={() => navigation.navigate('ProfileStack', { screen: 'NotificationCenter' })}
    >
      <Image source={general.notificationBell} style={styles.bell} />
      {hasNews && <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.dot} />}
    </Touchable>
  );
}

/**
 * The logo's automatic right margin takes up the free width of the row and pushes the bell and the
 * help icon to its right end. The dot is placed absolutely over the bell's corner, so its coming
 * and going moves nothing, and its radius of 4 on a side of 8 makes it round.
 */
const headerStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    band: { backgroundColor: palette.primaryColor },
    row: {
      height: pixelToDP(64),
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(16),
      paddingHorizontal: pixelToDP(24),
    },
    logo: { marginRight: 'auto' },
    bell: { width: pixelToDP(32), height: pixelToDP(32) },
    dot: {
      position: 'absolute',
      top: pixelToDP(3),
      right: pixelToDP(3),
      width: pixelToDP(8),
      height: pixelToDP(8),
      borderRadius: pixelToDP(4),
      backgroundColor: palette.secondaryColor,
    },
  });
