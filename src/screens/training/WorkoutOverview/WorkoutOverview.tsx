/*
 * Presents one video with its picture, facts and description, and starts its practice. The video
 * comes in the route's params and is read through useTrainingVideo; that result feeds the title,
 * the button's label and the practice itself. useExerciseStart decides when to leave for the next
 * screen, and the callback given to it adds the video to that screen's params. An error from the
 * params opens a modal, and a video with an `exercise_id` also shows its last exercise.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import {
  ActivityErrorModal,
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  StyledScrollView,
  useExerciseStart,
  useGiveWay,
  WatchDisconnectedModal,
} from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import type { WorkoutVideo } from '@/core/backend/WorkoutVideos';
import { useTrainingVideo } from '@/exercise/trainingVideos';
import type { ExerciseStackParams } from '@/navigation/params';
import { LastExercise } from './LastExercise';
import { VideoInfo } from './VideoInfo';

/**
 * Completion is asked first, since a completed video can have watched seconds too. Without it, 300
 * seconds give "Continuar Prática" and 0 give "Iniciar Prática".
 */
function startLabelOf({ training_completed, seconds_watched }: WorkoutVideo) {
  if (training_completed) return 'Praticar Novamente';
  return seconds_watched > 0 ? 'Continuar Prática' : 'Iniciar Prática';
}

/** A training video, before and after it is practised. */
export function WorkoutOverview() {
  const params = useRoute<RouteProp<ExerciseStackParams, 'WorkoutOverview'>>().params;
  const video = useTrainingVideo(params.video);
  // The param only sets the first value; afterwards the modal clears the state, and the params
  // stay as they are.
  const [error, setError] = useState(params.errorCode);
  const giveWay = useGiveWay();
  // The `params` here are those of the screen to open and hide the route's. The video is spread in
  // last, so it wins over a `trainingVideo` already among them.
  const { start, disconnectedModal } = useExerciseStart((screen, params) =>
    giveWay(screen, { ...params, trainingVideo: video }),
  );

  return (
    <MainBackgroundContainer containerPadding={false}>
      <MainHeader title={video.name} showBackButton showHelpButton horizontalPadding />
      <StyledScrollView paddingBottom={24}>
        <View style={styles.picture}>
          <Image source={{ uri: video.thumbnail }} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={['#00000066', 'transparent']} style={StyleSheet.absoluteFill} />
        </View>
        <View style={styles.content}>
          <VideoInfo video={video} />
          <GreyText2>{video.description}</GreyText2>
          <MainButton label={startLabelOf(video)} onPress={() => start(video.name)} />
          {video.exercise_id && <LastExercise id={video.exercise_id} />}
        </View>
      </StyledScrollView>
      <ActivityErrorModal activityErrorType={error} setActivityErrorType={setError} />
      <WatchDisconnectedModal {...disconnectedModal} />
    </MainBackgroundContainer>
  );
}

/**
 * The picture needs a height of its own, because the image and gradient in it are laid out
 * absolutely and give it none. The container has no padding, so the picture reaches the edges and
 * the content brings its own.
 */
const styles = StyleSheet.create({
  picture: { height: pixelToDP(346) },
  content: { gap: pixelToDP(24), padding: pixelToDP(24) },
});
