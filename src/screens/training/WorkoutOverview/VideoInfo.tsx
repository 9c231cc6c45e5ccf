/*
 * Shows a video's episode, length and level in a line, next to a button that switches its
 * completion on and off. It keeps no state: the press goes to the context's `updateVideoStatus`,
 * and the button changes when the parent passes a `video` with the new status.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { useTrainingVideosContext } from '@/container';
import type { WorkoutVideo } from '@/core/backend/WorkoutVideos';
import { actionsOf } from '@/core/store';
import { twoDigits } from '@/core/time';

/**
 * Looked up with the video's `difficult`, so the keys must be spelled as in the record; a level
 * without an entry would leave its place empty.
 */
const LEVELS = { BEGINNER: 'Iniciante', INTERMEDIATE: 'Intermediário', ADVANCED: 'Avançado' };

/** What kind of lesson it is, and the button that marks it as done. */
export function VideoInfo({ video }: { video: WorkoutVideo }) {
  const styles = useStyles(infoStyles);
  // The press sends the opposite of the present status, so a second one takes the mark back. The
  // watched seconds are passed as they are, and marking a video as done doesn't raise them to its
  // full length.
  const { updateVideoStatus } = useTrainingVideosContext(actionsOf);
  // The length is in seconds and is shown in rounded minutes: 570 seconds is 9.5 minutes, shown as
  // 10.
  const { id, episode, seconds_duration, seconds_watched, training_completed, difficult } = video;
  return (
    <View style={styles.row}>
      <Text style={styles.text}>Aula {twoDigits(episode)}</Text>
      <Text style={styles.text}>{Math.round(seconds_duration / 60)} min</Text>
      <Text style={styles.text}>{LEVELS[difficult]}</Text>
      <Touchable
        aria-pressed={training_completed}
        onPress={() => updateVideoStatus(id, seconds_watched, !training_completed)}
        style={[styles.button, training_completed && styles.done]}
      >
        <Text style={[styles.label, training_completed && styles.doneLabel]}>
          {training_completed ? 'Concluído' : 'Concluir'}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The label stands on a plain surface until the video is done and on the primary colour after
 * that. `doneLabel` comes later in the style list, so its colour wins over the one chosen here by
 * theme.
 */
const infoStyles = ({ type, palette, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: pixelToDP(8) },
    text: typography.text3,
    button: {
      paddingVertical: pixelToDP(8),
      paddingHorizontal: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    done: { backgroundColor: palette.primaryColor },
    label: {
      ...typography.text3,
      color: type === 'light' ? palette.primaryColorDark : palette.fontIconColor,
    },
    doneLabel: { color: palette.fontIconBackgroundColor },
  });
