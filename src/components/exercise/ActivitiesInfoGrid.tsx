/*
 * Lays out an exercise's values two to a row, or grey placeholders of similar shape while they
 * load. Missing entries are removed first, and the rest wrap in the order given.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BrevanoSimpleSkeleton } from 'ui-kit';
import { pixelToDP } from 'ui-kit/base';
import { ActivityInfo, type ActivityInfoProps } from './ActivityInfo';

/**
 * Each entry's `name` is used as its React key, so names must not repeat within a list.
 */
export type ActivitiesInfoGridProps = {
  /** Empty entries leave no gap. */
  infoList: readonly (ActivityInfoProps | undefined)[];
  lastItemHasSpacing?: boolean;
  /**
   * Placeholders are drawn one per entry, so the list must already have its entries while their
   * values are loading.
   */
  loadingData?: boolean;
};

/** An exercise's values in two columns. */
export function ActivitiesInfoGrid({
  infoList,
  lastItemHasSpacing = true,
  loadingData,
}: ActivitiesInfoGridProps) {
  // A window exactly 400 wide still gets the normal size.
  const fontSize = useWindowDimensions().width > 400 ? 'big' : 'normal';
  // Filtering before the layout closes the gaps: of three entries with the middle one undefined,
  // the other two share a row.
  const cells = infoList.filter((info) => info !== undefined);
  return (
    <View style={[styles.grid, lastItemHasSpacing && styles.spaceBelow]}>
      {cells.map((info) => (
        <View key={info.name} style={styles.cell}>
          {loadingData ? <CellPlaceholder /> : <ActivityInfo {...info} fontSize={fontSize} />}
        </View>
      ))}
    </View>
  );
}

const CellPlaceholder = () => (
  <View style={styles.placeholder}>
    <BrevanoSimpleSkeleton width={24} height={28} />
    <View>
      <BrevanoSimpleSkeleton width={108} height={24} />
      <BrevanoSimpleSkeleton width={52} height={14} />
    </View>
  </View>
);

const GAP = pixelToDP(16);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP },
  spaceBelow: { marginBottom: GAP },
  cell: { width: '50%', paddingRight: pixelToDP(4) },
  placeholder: { flexDirection: 'row', gap: pixelToDP(8) },
});
