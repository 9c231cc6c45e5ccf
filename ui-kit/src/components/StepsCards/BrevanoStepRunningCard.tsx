/*
 * Lays out a row with a round picture, the texts of the present step and, if asked for, a share
 * button. The picture follows from the kind of exercise and the distance, and the texts from
 * whether step numbers are given. The component keeps no state: the time is whatever the caller
 * passes as children.
 */
import type { ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { kitGeneralAssets } from '../../assets/general';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from '../../base';

type BrevanoStepRunningCardProps = {
  /** "running"; anything else shows a walker. */
  iconType?: string;
  /** "3k", "5k" and "10k" have runners of their own. */
  km?: string;
  /**
   * Applied after the card's own icon style, so it can override the size of 36.
   */
  iconStyle?: StyleProp<ImageStyle>;
  step?: number;
  totalStep?: number;
  /** What is to be done in this step. */
  text?: string;
  /** Shown where there are no steps. */
  title?: string;
  isShare?: boolean;
  /**
   * May be missing even when isShare is set; a press then does nothing.
   */
  onPressShare?: () => void;
  /** The chronometer. */
  children?: ReactNode;
};

/**
 * The literal types let the compiler check that each name built in iconOf is a key of the assets.
 * A new distance therefore needs a picture called "running" plus that distance.
 */
const DISTANCES = ['3k', '5k', '10k'] as const;

/**
 * The kind is tested first, so a distance alone never gives a runner: no iconType with "5k" is
 * walking. For "running", "5k" gives running5k, while "21k" isn't in the list, adds nothing and
 * gives the plain running picture.
 */
function iconOf(iconType?: string, km?: string) {
  if (iconType !== 'running') return kitGeneralAssets.walking;
  return kitGeneralAssets[`running${DISTANCES.find((distance) => distance === km) ?? ''}`];
}

/** The heading of the step that a running plan has come to. */
export function BrevanoStepRunningCard({
  iconType,
  km,
  iconStyle,
  step,
  totalStep,
  text,
  title,
  isShare,
  onPressShare,
  children,
}: BrevanoStepRunningCardProps) {
  const styles = useStyles(cardStyles);
  // The two conditions on the texts aren't opposites. The step line needs both numbers to be
  // defined, so 0 of 0 is written out, while the title needs both to be missing or zero. With 0
  // and 0 both lines show, and with only step 2 and no total neither does.
  return (
    <View style={styles.card}>
      <View style={styles.circle}>
        <Image
          testID="brevano-step-running-icon"
          source={iconOf(iconType, km)}
          resizeMode="contain"
          style={[styles.icon, iconStyle]}
        />
      </View>
      <View style={styles.texts}>
        {step !== undefined && totalStep !== undefined && (
          <Text style={styles.step}>
            Etapa {step}/{totalStep}: {text}
          </Text>
        )}
        {!step && !totalStep && title ? <Text style={styles.title}>{title}</Text> : null}
        <View style={styles.chronometer}>{children}</View>
      </View>
      {isShare && (
        <Touchable
          testID="brevano-step-running-button"
          aria-label="Compartilhar"
          hitSlop={10}
          onPress={() => onPressShare?.()}
          style={styles.share}
        >
          <Image source={kitGeneralAssets.share} resizeMode="contain" style={styles.shareIcon} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The radius of the circle is half its width. The texts take the width that is left, which keeps
 * the share button at the right edge, and alignSelf lifts that button to the top of the centred
 * row.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(12) },
    circle: {
      width: pixelToDP(56),
      height: pixelToDP(56),
      borderRadius: pixelToDP(28),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.iconCircle,
    },
    icon: { width: pixelToDP(36), height: pixelToDP(36) },
    texts: { flex: 1 },
    step: typography.text3,
    title: typography.h3,
    chronometer: { flexDirection: 'row', alignItems: 'flex-end' },
    share: { alignSelf: 'flex-start', marginTop: pixelToDP(6) },
    shareIcon: { width: pixelToDP(32), height: pixelToDP(32) },
  });
