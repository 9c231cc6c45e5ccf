/*
 * Draws a video as a card of fixed size: the picture at the back, a gradient that darkens it
 * towards the bottom, and the texts over that. Above the texts stands a check for a completed
 * video, a progress bar for one that was begun, or nothing. What is shown comes from
 * useTrainingVideo and not straight from the prop. The card doesn't navigate by itself; whoever
 * draws it decides what a press does.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { iconCheck } from '@/assets';
import { ProgressBar } from '@/components';
import type { WorkoutVideo } from '@/core/backend/WorkoutVideos';
import { useTrainingVideo } from '@/exercise/trainingVideos';

type VideoCardProps = { video: WorkoutVideo; onPress: () => void };

/** A lesson, with how far it was watched. */
export function VideoCard({ video, onPress }: VideoCardProps) {
  const styles = useStyles(cardStyles);
  // Completion is looked at before the share, so a completed video has the check and no bar,
  // however much of it was watched.
  const { name, episode, thumbnail, training_completed, seconds_watched, seconds_duration } =
    useTrainingVideo(video);
  // A fraction and not a number up to 100: 150 of 600 seconds gives 0.25. With 0 of 0 seconds it
  // is NaN, which isn't above 0, so no bar is drawn.
  const share = seconds_watched / seconds_duration;
  return (
    <Touchable onPress={onPress} aria-label={`${name}, aula ${episode}`} style={styles.card}>
      <Image source={{ uri: thumbnail }} style={styles.picture} />
      <LinearGradient colors={['transparent', '#000000CC']} style={styles.picture} />
      {training_completed ? (
        <Image aria-label="Concluído" source={iconCheck} style={styles.check} />
      ) : (
        share > 0 && (
          <ProgressBar
            backgroundBarColor="primaryColorDark"
            internalBars={[{ barColor: 'primaryColor', percentage: share }]}
            barHeight={pixelToDP(4)}
          />
        )
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.text, styles.name]}>
            {name}
          </Text>
          <View style={styles.dot} />
          <Text style={[styles.text, styles.episode]}>Aula {episode}</Text>
        </View>
        <Text style={styles.minutes}>{Math.round(seconds_duration / 60)} min</Text>
      </View>
    </Touchable>
  );
}

/**
 * Picture and gradient fill the card absolutely and add nothing to its height, so the card has to
 * set its own size. The automatic top margin keeps the texts at the bottom whether or not a check
 * or a bar stands above them. In a narrow line the name gives way and is cut, while the episode
 * stays whole.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      width: pixelToDP(141),
      height: pixelToDP(136),
      padding: pixelToDP(8),
      borderRadius: pixelToDP(16),
      overflow: 'hidden',
    },
    picture: StyleSheet.absoluteFill,
    check: { width: pixelToDP(24), height: pixelToDP(24), alignSelf: 'flex-end' },
    texts: { marginTop: 'auto' },
    line: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(4) },
    // White, since it stands on a dark picture in either theme.
    text: { ...typography.label1, color: '#FFFFFF' },
    name: { flexShrink: 1 },
    episode: { flexShrink: 0 },
    dot: {
      width: pixelToDP(4),
      height: pixelToDP(4),
      borderRadius: pixelToDP(2),
      backgroundColor: palette.primaryColor,
    },
    minutes: { ...typography.label1, color: '#C4C4C4' },
  });
