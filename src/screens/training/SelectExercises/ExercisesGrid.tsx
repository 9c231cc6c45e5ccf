import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { ButtonCard } from '@/components';
import { Analytics } from '@/core/Analytics';
import type { ActivityListEntry } from '@/exercise/activityLists';
import { useAppExerciseList } from '@/exercise/useAppExerciseList';
import { breakLabel } from './breakLabel';

type Tile = { entry: ActivityListEntry; place: number };

type ExercisesGridProps = { above: ReactElement; below: ReactElement | null };

/** The exercises that can be started from the phone. Only what is seen of the many is drawn. */
export function ExercisesGrid({ above, below }: ExercisesGridProps) {
  const tiles = useAppExerciseList().map((entry, place) => ({ entry, place }));
  return (
    <FlatList
      data={tiles}
      numColumns={2}
      // Few at a time, so that no step is felt.
      initialNumToRender={6}
      maxToRenderPerBatch={4}
      windowSize={5}
      keyExtractor={({ entry }) => entry.NAME}
      renderItem={renderTile}
      ListHeaderComponent={above}
      ListFooterComponent={below}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.content}
      style={styles.list}
    />
  );
}

const renderTile = ({ item }: { item: Tile }) => <ExerciseTile {...item} />;

function ExerciseTile({ entry: { NAME, ICON }, place }: Tile) {
  const navigation = useNavigation();
  return (
    <View style={styles.tile}>
      <ButtonCard
        label={breakLabel(NAME)}
        iconSource={ICON}
        arrowSize="medium"
        onPress={() => {
          navigation.navigate('ExerciseStack', { screen: 'Goals', params: { activity: NAME } });
          Analytics.selectContent(NAME, place);
        }}
      />
    </View>
  );
}

const GAP = pixelToDP(16);

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The tab bar's round button covers the page's end.
  content: { paddingTop: pixelToDP(24), paddingBottom: pixelToDP(32) },
  row: { marginHorizontal: -GAP / 2, marginBottom: GAP },
  // Half the row: the last tile of an odd number leaves the place beside it empty.
  tile: { width: '50%', paddingHorizontal: GAP / 2 },
});
