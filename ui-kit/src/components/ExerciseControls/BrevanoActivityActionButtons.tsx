/*
 * Lays out one button that pauses or resumes, a hold-to-stop button and, if the caller handles it,
 * a voice switch. Whether the exercise is paused is the caller's to know: activityPaused picks
 * icon, label, colour and action of the first button, and opens or closes the area of the second.
 * Only the stop is remembered here: a full hold sets isStopped, and an effect then reports it to
 * the caller.
 */
import { isValidElement, type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { kitAssets } from '../../assets';
import { APP, type AppBrand, type PaletteKey, pixelToDP, useBrevanoAppContext, useTheme } from '../../base';
import { HoldToStopButton, RING_DIAMETER } from './HoldToStopButton';
import { RoundControl } from './RoundControl';

const { AudioOff, AudioOn, pause, play, stop } = kitAssets.control;

/**
 * Palette keys, not colours, so the theme settles the actual shade. The Record type makes a new
 * brand fail to compile until it has its row.
 */
const COLORS: Record<AppBrand, { pause: PaletteKey; resume: PaletteKey; stop: PaletteKey }> = {
  [APP.BREVANO]: { pause: 'primaryColor', resume: 'green', stop: 'primaryColor' },
  [APP.ORVALEN]: { pause: 'primaryColor', resume: 'primaryColor', stop: 'heartRate' },
  [APP.QUENDA]: { pause: 'sleepRespirationRate1', resume: 'sleepRespirationRate1', stop: 'heartRate' },
  [APP.LUMEO]: { pause: 'primaryColor', resume: 'primaryColor', stop: 'primaryColor' },
};

/** The area opens before the button in it appears, and closes after it has gone. */
const STOP_AREA_MOTION = {
  transitionProperty: ['width', 'marginLeft', 'opacity'],
  transitionDuration: 300,
} satisfies CSSTransitionProperties;

/**
 * The delays follow the order of transitionProperty. On opening, width and margin run from 0 to
 * 300 ms and the opacity from 200 to 500; on closing, the opacity goes first and the space shrinks
 * from 200 to 500. Reordering one list without the other would break this.
 */
const STOP_AREA = {
  open: {
    ...STOP_AREA_MOTION,
    width: pixelToDP(RING_DIAMETER),
    marginLeft: pixelToDP(16),
    opacity: 1,
    transitionDelay: [0, 0, 200],
  },
  closed: {
    ...STOP_AREA_MOTION,
    width: 0,
    marginLeft: 0,
    opacity: 0,
    overflow: 'hidden',
    transitionDelay: [200, 200, 0],
  },
} as const;

/** A picture, or something that is drawn as it is. */
type Icon = ImageSourcePropType | ReactElement;

type BrevanoActivityActionButtonsProps = {
  activityPaused: boolean;
  pauseActivity: () => void;
  resumeActivity: () => void;
  /**
   * Called at most once in the life of the mounted component.
   */
  stopAndSaveData: () => void;
  /**
   * Sets the icon and the checked state of the switch, so it shows nothing without
   * voiceEnableOrDisable.
   */
  enableVoice: boolean;
  /** Without it there is no button for the voice. */
  voiceEnableOrDisable?: () => void;
  pauseIcon?: Icon;
  resumeIcon?: Icon;
  stopIcon?: Icon;
  /** Only for the button that pauses and resumes. */
  disabled?: boolean;
};

/** What a live exercise is controlled with. */
export function BrevanoActivityActionButtons({
  activityPaused,
  pauseActivity,
  resumeActivity,
  stopAndSaveData,
  enableVoice,
  voiceEnableOrDisable,
  pauseIcon = pause,
  resumeIcon = play,
  stopIcon = stop,
  disabled = false,
}: BrevanoActivityActionButtonsProps) {
  const { palette } = useTheme();
  const colors = COLORS[useBrevanoAppContext()];
  const VoiceIcon = enableVoice ? AudioOn : AudioOff;

  // Never set back to false. It lives here and not in the hold button, because that one is
  // remounted at each pause and would forget it.
  const [isStopped, setIsStopped] = useState(false);
  // Lets the effect call the newest stopAndSaveData without depending on it. As a dependency, a
  // callback made anew at each render would report the stop again and again.
  const reportStop = useEffectEvent(stopAndSaveData);
  // Reporting on the change of state, not in onDone itself, makes repeated calls of onDone
  // harmless: setting true over true doesn't run the effect again.
  useEffect(() => {
    if (isStopped) reportStop();
  }, [isStopped]);

  return (
    <View testID="brevano-activity-action-buttons" style={styles.row}>
      <RoundControl
        aria-label={activityPaused ? 'Continuar' : 'Pausar'}
        diameter={72}
        color={colors[activityPaused ? 'resume' : 'pause']}
        disabled={disabled}
        onPress={activityPaused ? resumeActivity : pauseActivity}
      >
        {drawIcon(activityPaused ? resumeIcon : pauseIcon)}
      </RoundControl>
      <Animated.View aria-hidden={!activityPaused} style={activityPaused ? STOP_AREA.open : STOP_AREA.closed}>
        <HoldToStopButton
          // Made anew, so that its hint is placed by where the button has come to rest.
          key={String(activityPaused)}
          color={colors.stop}
          disabled={!activityPaused}
          isDone={isStopped}
          onDone={() => setIsStopped(true)}
        >
          {drawIcon(stopIcon)}
        </HoldToStopButton>
      </Animated.View>
      {voiceEnableOrDisable && (
        <RoundControl
          role="switch"
          aria-label="Orientação por voz"
          aria-checked={enableVoice}
          diameter={48}
          color="surface2"
          onPress={voiceEnableOrDisable}
          style={styles.voice}
        >
          <VoiceIcon width={pixelToDP(32)} height={pixelToDP(32)} color={palette.fontIconColor} />
        </RoundControl>
      )}
    </View>
  );
}

/**
 * A React element is rendered untouched and keeps its own size; anything else is taken for an
 * image source and fitted into the common icon size.
 */
const drawIcon = (icon: Icon) =>
  isValidElement(icon) ? icon : <Image source={icon} resizeMode="contain" style={styles.icon} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: pixelToDP(32), height: pixelToDP(32) },
  voice: { marginLeft: pixelToDP(10) },
});
