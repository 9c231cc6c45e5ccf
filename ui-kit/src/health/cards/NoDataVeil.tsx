import { BlurTargetView, BlurView } from 'expo-blur';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { pixelToDP, system, Text, type Theme, useStyles, useTheme } from '../../base';

/** Of 100; it blurs by 6 points. */
const INTENSITY = 30;

/** A browser's keys pass over what lies in it. */
const OUT_OF_REACH = { 'aria-hidden': true, inert: true };

/** Only iPhones have this setting. */
function useReducesTransparency() {
  const [reduces, setReduces] = useState(false);
  useEffect(() => {
    if (!system.isIos) return;
    void AccessibilityInfo.isReduceTransparencyEnabled().then((isOn) => isOn && setReduces(true));
    const listener = AccessibilityInfo.addEventListener('reduceTransparencyChanged', setReduces);
    return () => listener.remove();
  }, []);
  return reduces;
}

/** Blurs figures that mean nothing, keeps them from screen readers, and says why. */
export function NoDataVeil({ message, children }: { message: string; children: ReactNode }) {
  const styles = useStyles(veilStyles);
  const { type } = useTheme();
  const veiled = useRef<View>(null);
  const isPlain = useReducesTransparency();
  return (
    <View testID="no-data-veil" style={styles.veil}>
      <BlurTargetView ref={veiled} {...OUT_OF_REACH} style={styles.veiled}>
        {children}
      </BlurTargetView>
      <BlurView
        blurTarget={veiled}
        blurMethod="dimezisBlurViewSdk31Plus"
        tint={type}
        intensity={INTENSITY}
        style={StyleSheet.absoluteFill}
      />
      <View style={isPlain ? styles.plain : styles.haze} />
      <View style={styles.middle}>
        <Text style={styles.message}>{message}</Text>
      </View>
    </View>
  );
}

const veilStyles = ({ type, palette, typography }: Theme) =>
  StyleSheet.create({
    veil: { flexGrow: 1, flexDirection: 'row' },
    veiled: { width: '100%', backgroundColor: palette.surface1 },
    // Keeps the message legible over a bright bar, and on phones too old to blur.
    haze: { ...StyleSheet.absoluteFill, backgroundColor: palette.surface1, opacity: 0.6 },
    plain: { ...StyleSheet.absoluteFill, backgroundColor: type === 'dark' ? 'black' : 'white' },
    // Over the content, yet in the flow: a long message makes the card higher and isn't cut.
    middle: {
      width: '100%',
      marginLeft: '-100%',
      paddingVertical: pixelToDP(12),
      alignItems: 'center',
      justifyContent: 'center',
    },
    message: { ...typography.text2, width: pixelToDP(276) },
  });
