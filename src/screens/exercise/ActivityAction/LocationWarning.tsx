/*
 * Checks whether the route can be followed in the background and, if not, shows a pill that opens
 * a dialog about it. The check runs when the component appears and whenever the app becomes
 * visible again, so a permission granted in the settings removes the pill.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { GpsErrorModal } from '@/components';
import { canFollowRoute } from '@/components/exercise/canFollowRoute';
import { useAppStateVisible } from '@/platform/window/useAppStateVisible';

/** Tells that the route will have gaps, until the user has permitted the location in the background. */
export function LocationWarning() {
  const styles = useStyles(warningStyles);
  const { appStateVisible } = useAppStateVisible();
  // False until the first answer, so that the pill does not flash up for a user who has given the
  // permission.
  const [isShown, setIsShown] = useState(false);
  // Kept apart from `isShown`: when the pill goes, the dialog still waits for its own
  // `closeCallback`.
  const [isDialogOpen, setIsDialogOpen] = useState(false);

  // The settings that the dialog leads to lie outside the app.
  useEffect(() => {
    // Nothing happens when the app is left, and the last answer stays until the next one arrives.
    if (appStateVisible) void canFollowRoute().then((can) => setIsShown(!can));
  }, [appStateVisible]);

  return (
    <>
      {isShown && (
        <Touchable onPress={() => setIsDialogOpen(true)} style={styles.pill}>
          <Image source={general.alert} resizeMode="contain" style={styles.icon} />
          <Text style={styles.text}>Toque para verificar a permissão de localização</Text>
        </Touchable>
      )}
      <GpsErrorModal isVisible={isDialogOpen} closeCallback={() => setIsDialogOpen(false)} />
    </>
  );
}

const warningStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    pill: {
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(8),
      marginTop: pixelToDP(32),
      marginHorizontal: pixelToDP(24),
      paddingHorizontal: pixelToDP(16),
      paddingVertical: pixelToDP(8),
      borderRadius: pixelToDP(20),
      backgroundColor: palette.heartRate,
    },
    icon: { width: pixelToDP(20), height: pixelToDP(20) },
    text: { ...typography.label1, flexShrink: 1, color: palette.white },
  });
