/*
 * Shows the time and one more value over the map, and unfolds to a header above them and the
 * remaining values below. The layout handler notes each height in a ref, but only the first height
 * and the one after each unfolding or folding go to `onCover`, so the map moves once instead of
 * along with the animation.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { ActivityHeader, LiveValues, useActivityData } from '@/components';
import { Unfolding } from '@/components/controls/Unfolding';
import { ACTIVITY_INFO_TYPE } from '@/exercise/metrics/infoTypes';
import { ButtonRow } from './ButtonRow';
import { useGoalLabel } from './useGoalLabel';
import { useMetrics } from './useMetrics';

const { TIME, DISTANCE } = ACTIVITY_INFO_TYPE;

/** Milliseconds after which the panel has surely come to rest. */
const TIME_TO_UNFOLD = 450;

type ValuePanelProps = {
  activityTypeName: string;
  stopAndSaveData: () => void;
  /** Told how much of the map it covers. */
  onCover: (height: number) => void;
};

/** The live values at the foot of the map: two of them, and all when it is unfolded. */
export function ValuePanel({ activityTypeName, stopAndSaveData, onCover }: ValuePanelProps) {
  const styles = useStyles(panelStyles);
  const [isUnfolded, setIsUnfolded] = useState(false);
  // A ref, because a new height must not draw the panel again. Zero means that it has not been
  // measured yet.
  const height = useRef(0);

  const metrics = useMetrics(activityTypeName);
  // Distance comes first wherever it stands in the list. A hike without it shows its first metric
  // instead, such as the active calories. If there are no metrics at all this is undefined, and
  // the time stands alone.
  const first = metrics.includes(DISTANCE) ? DISTANCE : metrics[0];
  // Leaves out the value already shown above, so that none appears twice when unfolded. The order
  // of the rest is kept.
  const others = metrics.filter((metric) => metric !== first);

  // If the panel is 200 high at first and passes 260 and 330 on its way to 400, the map is told
  // 200 now and 400 later, by `toggle`.
  function follow(newHeight: number) {
    // On its way it has a new height in each frame, for none of which the map is to move.
    if (height.current === 0) onCover(newHeight);
    height.current = newHeight;
  }

  function toggle() {
    setIsUnfolded(!isUnfolded);
    // The height is read when the timer fires, not at the press, when it would still be the old
    // one.
    setTimeout(() => onCover(height.current), TIME_TO_UNFOLD);
  }

  return (
    <View style={styles.panel} onLayout={({ nativeEvent }) => follow(nativeEvent.layout.height)}>
      <Touchable
        aria-label="Mais informações"
        aria-expanded={isUnfolded}
        onPress={toggle}
        style={styles.arrowArea}
      >
        <Image
          source={isUnfolded ? general.downModalArrow : general.upModalArrow}
          resizeMode="contain"
          style={styles.arrow}
        />
      </Touchable>
      <View style={styles.values}>
        <Unfolding isOpen={isUnfolded}>
          <View style={styles.header}>
            <ActivityHeader
              iconSource={useActivityData(activityTypeName)?.ICON}
              name={activityTypeName}
              label={useGoalLabel()}
            />
          </View>
        </Unfolding>
        <LiveValues metrics={first === undefined ? [TIME] : [TIME, first]} />
        <Unfolding isOpen={isUnfolded}>
          <View style={styles.others}>
            <LiveValues metrics={others} lastItemHasSpacing={false} />
          </View>
        </Unfolding>
      </View>
      <ButtonRow stopAndSaveData={stopAndSaveData} />
    </View>
  );
}

/**
 * Anchored at the bottom, the panel grows upwards over the map as it unfolds, and its buttons stay
 * where they are.
 */
const panelStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      borderTopLeftRadius: pixelToDP(24),
      borderTopRightRadius: pixelToDP(24),
      backgroundColor: palette.background,
    },
    arrowArea: { height: pixelToDP(48), alignItems: 'center', justifyContent: 'center' },
    arrow: { width: pixelToDP(24), height: pixelToDP(24) },
    values: { paddingHorizontal: pixelToDP(24) },
    header: { paddingBottom: pixelToDP(24) },
    others: { paddingBottom: pixelToDP(16) },
  });
