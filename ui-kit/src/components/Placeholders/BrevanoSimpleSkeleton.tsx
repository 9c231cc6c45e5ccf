import { StyleSheet, View } from 'react-native';
import { pixelToDP } from '../../base';
import { Shimmer } from './Shimmer';

/** Stands where a text or a picture is still loading. */
export function BrevanoSimpleSkeleton({ width, height }: { width: number; height: number }) {
  const area = { width: pixelToDP(width), height: pixelToDP(height) };
  // The block is drawn in units of its area, hence scaled once more, and cut off at the area's edges.
  const block = { width: pixelToDP(area.width), height: pixelToDP(area.height) };
  return (
    <View testID="brevano-simple-skeleton" style={[styles.area, area]}>
      <Shimmer style={[styles.block, block]} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  block: { position: 'absolute', left: 0, top: pixelToDP(6) },
});
