/*
 * Plays a workout video behind the live figures and a set of controls that a tap shows or hides.
 * useVideoExercise owns playing, position and the end of the exercise, while this component
 * decides when the loader goes and how long the controls stay. The player's onReady sets off two
 * timers, one to lift the loader and one to begin playing. The end of the video and the stop
 * button both call stopAndSaveData, which is told whether the video was seen to its end.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Pressable, pixelToDP } from 'ui-kit/base';
import {
  ActionButtons,
  Loader,
  NoSafeAreaBackgroundContainer,
  useBlockBackButtonOnFocus,
} from '@/components';
import { useHasLasted } from '@/core/timers';
import type { ExerciseStackParams } from '@/navigation/params';
import { OnlineVideo } from '@/platform/pages/OnlineVideo';
import { getVideoId } from './getVideoId';
import { LiveFigures } from './LiveFigures';
import { PositionRow } from './PositionRow';
import { useVideoExercise } from './useVideoExercise';

/** Milliseconds: the player still draws its own controls at first. */
const TIME_TO_SETTLE = 2000;
/**
 * Counted from the same moment as TIME_TO_SETTLE, so playing is asked for one second after the
 * loader has gone.
 */
const TIME_TO_PLAY = 3000;
/** Without a net it is never ready, and the exercise must be stopped all the same. */
const LONGEST_LOADING = 15000;
/**
 * Milliseconds that the controls stay after they appear or are last touched.
 */
const CONTROLS_TIME = 5000;

/** A workout that is done after a video, while the watch records it. */
export function ActivityActionVideo() {
  const { video } = useRoute<RouteProp<ExerciseStackParams, 'ActivityActionVideo'>>().params;
  const { player, isPlaying, play, isWatchAway, position, seekTo, stopAndSaveData } = useVideoExercise(video);
  const [hasPlayer, setHasPlayer] = useState(false);
  const hasSettled = useHasLasted(hasPlayer, TIME_TO_SETTLE);
  const hasWaited = useHasLasted(true, LONGEST_LOADING);
  // Whichever comes first: a player that is ready after 1 second lifts the loader at 3 seconds,
  // one that never is leaves it until 15.
  const isReady = hasSettled || hasWaited;
  const [hasControls, setHasControls] = useState(false);
  // The number itself is never shown. It changes with each touch, which makes the effect below
  // start its timer again.
  const [touches, countTouch] = useReducer((count: number) => count + 1, 0);
  // Without an id no player is mounted, so onReady can't come and only LONGEST_LOADING lifts the
  // loader.
  const videoId = getVideoId(video.link);
  useBlockBackButtonOnFocus();

  // Calls the play of the latest render, so a watch that went away during the three seconds is
  // taken into account without starting the timer anew.
  const begin = useEffectEvent(play);
  useEffect(() => {
    if (!hasPlayer) return;
    const timer = setTimeout(() => begin(), TIME_TO_PLAY);
    return () => clearTimeout(timer);
  }, [hasPlayer]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: they stay while one of them is used
  useEffect(() => {
    // Controls shown at 0 seconds and touched at 4 go at 9, since the touch clears the first
    // timer.
    if (!hasControls) return;
    const timer = setTimeout(() => setHasControls(false), CONTROLS_TIME);
    return () => clearTimeout(timer);
  }, [hasControls, touches]);

  return (
    <NoSafeAreaBackgroundContainer style={styles.screen}>
      <StatusBar hidden />
      {videoId && (
        <OnlineVideo
          ref={player}
          videoId={videoId}
          isPlaying={isPlaying}
          parameters={{
            start: video.seconds_watched,
            modestbranding: 1,
            fs: 0,
            controls: 0,
            iv_load_policy: 3,
          }}
          onReady={() => setHasPlayer(true)}
          onEnd={() => stopAndSaveData(true)}
          style={styles.video}
        />
      )}
      <Pressable
        role="button"
        aria-label={hasControls ? 'Ocultar controles' : 'Mostrar controles'}
        onPress={() => setHasControls(!hasControls)}
        style={StyleSheet.absoluteFill}
      />
      {isReady && <LiveFigures />}
      {hasControls && (
        <View
          onStartShouldSetResponderCapture={() => {
            // The capture phase comes before the buttons and the slider get the touch. Returning
            // false leaves the touch to them; true would take it away and make them useless.
            countTouch();
            return false;
          }}
          style={styles.controls}
        >
          <ActionButtons isWatchAway={isWatchAway} stopAndSaveData={() => stopAndSaveData(false)} />
          <PositionRow position={position} duration={video.seconds_duration} onSeek={seekTo} />
        </View>
      )}
      <Loader isVisible={!isReady} />
    </NoSafeAreaBackgroundContainer>
  );
}

/**
 * The controls' layer covers the whole screen but is "box-none", so a tap beside its buttons
 * reaches the Pressable beneath and hides them.
 */
const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
  video: {
    width: pixelToDP(390),
    height: pixelToDP(695),
    maxHeight: '100%',
    borderRadius: pixelToDP(16),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  controls: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
