/*
 * Sorts the videos of a section into rows and draws a ScrollCards for each row that has any. The
 * rows are worked out once, when the component mounts, so later `videos` props don't change them;
 * the parent gives it a new key to have them built again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text, useTheme } from 'ui-kit/base';
import { StyledScrollView } from '@/components';
import type { WorkoutVideo } from '@/core/backend/WorkoutVideos';
import { ScrollCards } from './ScrollCards';

/**
 * Takes the level first and gives back the test, in the shape that `holds` needs.
 */
const hasLevel = (level: WorkoutVideo['difficult']) => (video: WorkoutVideo) => video.difficult === level;

/**
 * The order here is the order on screen. The tests don't exclude each other: a beginner's video
 * watched for 120 seconds and not completed stands in the first row and in the second. The text is
 * also the row's React key, so it must differ from row to row.
 */
const ROWS: { text: string; holds: (video: WorkoutVideo) => boolean }[] = [
  {
    text: 'Continuar de onde parou',
    holds: ({ seconds_watched, training_completed }) => seconds_watched > 0 && !training_completed,
  },
  { text: 'Iniciante? Comece aqui', holds: hasLevel('BEGINNER') },
  { text: 'Intermediário? Comece aqui', holds: hasLevel('INTERMEDIATE') },
  { text: 'Avançado? Comece aqui', holds: hasLevel('ADVANCED') },
];

/** The videos of one kind of exercise. None changes its row while the user looks on. */
export function WorkoutVideos({ videos }: { videos: WorkoutVideo[] }) {
  const { typography } = useTheme();
  // The function runs on the first render only. A row whose first video is undefined is empty, and
  // is left out with its title.
  const [rows] = useState(() =>
    ROWS.map(({ text, holds }) => ({ text, videos: videos.filter(holds) })).filter((row) => row.videos[0]),
  );
  return (
    <StyledScrollView gap={16} paddingBottom={24} style={styles.rows}>
      <Text role="heading" style={typography.h3}>
        Aulas
      </Text>
      {rows.map((row) => (
        <ScrollCards key={row.text} {...row} />
      ))}
    </StyledScrollView>
  );
}

const styles = StyleSheet.create({ rows: { flex: 1 } });
