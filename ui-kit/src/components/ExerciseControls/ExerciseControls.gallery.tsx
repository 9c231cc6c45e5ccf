/*
 * Shows the exercise controls in both states and two countdowns. The two sets of controls share
 * one set of callbacks and one paused flag, which the second set reads the other way round, so a
 * running and a paused exercise are in view together, also after the first is switched.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, useStyles } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoActivityActionButtons } from './BrevanoActivityActionButtons';
import { BrevanoCountdown, type CountdownHandle } from './BrevanoCountdown';

export default function ExerciseControlsGallery() {
  const styles = useStyles(galleryStyles);
  const [isPaused, setIsPaused] = useState(true);
  const [hasVoice, setHasVoice] = useState(true);
  // Appears in the title of the first example, as a hold to the end has no other effect in the
  // gallery. Nothing sets it back.
  const [isStopped, setIsStopped] = useState(false);
  // Bound to the countdown from 3 to 1 only. The button below restarts that one, while the count
  // to 10 runs once after mounting.
  const countdown = useRef<CountdownHandle>(null);
  // Without voiceEnableOrDisable, which only the first example adds; the second therefore has no
  // voice button, though enableVoice is passed to both.
  const controls = {
    pauseActivity: () => setIsPaused(true),
    resumeActivity: () => setIsPaused(false),
    stopAndSaveData: () => setIsStopped(true),
    enableVoice: hasVoice,
  };
  return (
    <>
      <Example name={`BrevanoActivityActionButtons: paused, ${isStopped ? 'stopped' : 'not stopped yet'}`}>
        <View style={styles.controls}>
          <BrevanoActivityActionButtons
            {...controls}
            activityPaused={isPaused}
            voiceEnableOrDisable={() => setHasVoice(!hasVoice)}
          />
        </View>
      </Example>
      <Example name="Going on, without a voice">
        <BrevanoActivityActionButtons {...controls} activityPaused={!isPaused} />
      </Example>
      <Example name="BrevanoCountdown: from 3 to 1, from 1 to 10 in two digits">
        <View style={styles.countdowns}>
          <BrevanoCountdown ref={countdown} initialValue={3} lastValue={1} style={styles.large} />
          <BrevanoCountdown
            initialValue={1}
            lastValue={10}
            formatCounterValue={(value) => String(value).padStart(2, '0')}
          />
        </View>
        <BrevanoMainButton label="De novo" buttonSize="small" onPress={() => countdown.current?.start()} />
      </Example>
    </>
  );
}

/**
 * The large style is laid over the countdown's own, so its 160 replaces the usual font size of 48.
 */
const galleryStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    controls: { paddingTop: pixelToDP(48) },
    countdowns: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-around',
      backgroundColor: palette.primaryColor,
    },
    large: { fontSize: pixelToDP(160) },
  });
