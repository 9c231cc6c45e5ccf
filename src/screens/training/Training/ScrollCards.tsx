/*
 * Draws one titled row of videos that scrolls sideways, and leads to the lesson that is pressed.
 * Each record goes whole to a VideoCard, which leaves the navigation to this row. A press passes
 * the same record on as the `video` param of WorkoutOverview, inside the ExerciseStack navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import type { WorkoutVideo } from '@/core/backend/WorkoutVideos';
import { VideoCard } from './VideoCard';

/** A row of videos under its title. */
export function ScrollCards({ text, videos }: { text: string; videos: WorkoutVideo[] }) {
  const styles = useStyles(rowStyles);
  const navigation = useNavigation();
  return (
    <View style={styles.panel}>
      <Text role="heading" style={styles.title}>
        {text}
      </Text>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={videos}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <VideoCard
            video={item}
            onPress={() =>
              navigation.navigate('ExerciseStack', { screen: 'WorkoutOverview', params: { video: item } })
            }
          />
        )}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

/**
 * The panel clips the cards at its rounded corners. The side padding belongs to the list's content
 * and not to the panel, so the first card lines up with the title while the others still scroll up
 * to the panel's edge.
 */
const rowStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    panel: {
      paddingVertical: pixelToDP(8),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
      overflow: 'hidden',
    },
    title: {
      ...typography.text2,
      color: palette.primaryColor,
      marginHorizontal: pixelToDP(12),
      marginBottom: pixelToDP(8),
    },
    cards: { gap: pixelToDP(8), paddingHorizontal: pixelToDP(12) },
  });
