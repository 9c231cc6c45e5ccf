/*
 * Draws the card of text that goes with one step of a tour, with a button to close the tour and
 * one to go on. It keeps no state of its own: what it shows comes in through the props, and
 * presses go back out through `stopTour` and `moveNext`. Its height on the screen follows from the
 * step's hole, worked out anew at each render. The two numbers of the progress bar pass through
 * untouched as the rest of the props.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from '../../base';
import { BrevanoIconButton } from '../Buttons/BrevanoIconButton';
import { BrevanoPressableOpacity } from '../Buttons/BrevanoPressableOpacity';
import { getHole, getTourInfoY, type TourStepInfo } from './placement';

const { CloseVector, forwardArrowBold } = kitAssets.navigation;

/**
 * `stepsCounter` counts from 0, so it is 4 at the last of five steps.
 */
type ProgressBarProps = { totalSteps: number; stepsCounter: number };

type TourInfoProps = ProgressBarProps & {
  currentStep: TourStepInfo;
  moveNext: () => void;
  stopTour: () => void;
};

/** What the tour says of the control in its hole. */
export function TourInfo({ currentStep, moveNext, stopTour, ...progress }: TourInfoProps) {
  const styles = useStyles(tourInfoStyles);
  const { palette } = useTheme();
  // Read by a hook, so that a turned or resized window moves the card. `getTourInfoY` answers with
  // either `top` or `bottom`, so a longer text makes the card grow away from the hole, not over
  // it.
  const { height } = useWindowDimensions();
  return (
    <Animated.View
      role="dialog"
      aria-label={currentStep.title}
      entering={FadeIn.duration(300)}
      exiting={FadeOut.duration(300)}
      style={[styles.card, getTourInfoY(height, getHole(currentStep))]}
    >
      <View style={styles.header}>
        <BrevanoPressableOpacity aria-label="Fechar" hitSlop={14} onPress={stopTour}>
          <CloseVector width={pixelToDP(16)} height={pixelToDP(16)} color={palette.greyTextLabel} />
        </BrevanoPressableOpacity>
      </View>
      <Text role="heading" style={styles.title}>
        {currentStep.title}
      </Text>
      <Text style={styles.content}>{currentStep.content}</Text>
      <View style={styles.footer}>
        <ProgressBar {...progress} />
        <BrevanoIconButton aria-label="Avançar" size="small" image={forwardArrowBold} onPress={moveNext} />
      </View>
    </Animated.View>
  );
}

/**
 * The spoken value counts from 1: at the second of four steps `stepsCounter` is 1 and the bar says
 * 2 of 4. `accessible` makes the row one element, so that its marks aren't met one by one.
 */
function ProgressBar({ totalSteps, stepsCounter }: ProgressBarProps) {
  const styles = useStyles(tourInfoStyles);
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Passos"
      aria-valuemax={totalSteps}
      aria-valuenow={stepsCounter + 1}
      style={styles.progressBar}
    >
      {Array.from({ length: totalSteps }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place
        <View key={index} style={index === stepsCounter ? styles.currentStep : styles.otherStep} />
      ))}
    </View>
  );
}

/**
 * The card's `zIndex` is one above the veil's. The marks share what the gaps leave of the bar:
 * with 3 steps, 200 less two gaps of 6 is 188, of which the current mark takes 35 parts in 71,
 * about 93, and each other one about 48, before `pixelToDP`.
 */
const tourInfoStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      left: pixelToDP(16),
      right: pixelToDP(16),
      zIndex: 100001,
      minHeight: pixelToDP(40),
      padding: pixelToDP(16),
      paddingBottom: pixelToDP(19),
      borderRadius: pixelToDP(24),
      backgroundColor: palette.surface3,
    },
    header: { flexDirection: 'row', justifyContent: 'flex-end' },
    title: { ...typography.h2, marginBottom: pixelToDP(8) },
    content: { ...typography.text2, color: palette.greyTextLabel, marginBottom: pixelToDP(8) },
    footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    progressBar: { width: pixelToDP(200), flexDirection: 'row', alignItems: 'center', gap: pixelToDP(6) },
    currentStep: {
      flex: 35,
      height: pixelToDP(6),
      borderRadius: pixelToDP(2),
      backgroundColor: palette.primaryColor,
    },
    otherStep: {
      flex: 18,
      height: pixelToDP(2),
      borderRadius: pixelToDP(2),
      backgroundColor: palette.surface1,
    },
  });
