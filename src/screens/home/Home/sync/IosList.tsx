/*
 * Lays the panel over the top of a scroll view and moves it with the scroll offset. That offset is
 * a shared value which drives the panel and the arrow, and it is also reported to
 * useSyncOnRelease, which decides about the arrow and the sync. The refresh control only tells
 * that hook of a pull.
 */
import { type ReactNode, useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { pixelToDP } from 'ui-kit/base';
import { SyncArrow } from './SyncArrow';
import type { FollowedSync } from './useFollowedSync';
import { useSyncOnRelease } from './useSyncOnRelease';

/** The pull after which the arrow is fully seen, in points. */
const ARROW_SHOWN_AT = 100;

type IosListProps = { sync: FollowedSync; panel: ReactNode; children: ReactNode };

/** An iPhone's list can be pulled past its top: the panel stays, and an arrow slides out from under it. */
export function IosList({ sync, panel, children }: IosListProps) {
  // A first guess until onLayout measures the panel. The height pads the list's content and places
  // the arrow, so both follow when the panel grows or shrinks.
  const [panelHeight, setPanelHeight] = useState(pixelToDP(100));
  const { shouldSyncOnRelease, isArrowShown, onPulled, onScrolled } = useSyncOnRelease(sync);

  const offset = useSharedValue(0);
  // This handler runs on the UI thread, so the shared value is set at once, while the hook's plain
  // callback must be scheduled on the React Native thread.
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
    scheduleOnRN(onScrolled, contentOffset.y);
  });
  // At offset 30 the panel moves up by 30 with the content. At -30 the maximum is 0, so it stays
  // in place during a pull.
  const panelPlace = useAnimatedStyle(() => ({ transform: [{ translateY: -Math.max(0, offset.get()) }] }));
  // At offset -50 the arrow is half opaque and 50 points lower. From -100 on it is fully opaque
  // but still moves, and at 0 or above it can't be seen.
  const arrowPlace = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, -offset.get() / ARROW_SHOWN_AT)),
    transform: [{ translateY: -offset.get() }],
  }));

  return (
    <View style={styles.container}>
      <Animated.View
        onLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}
        style={[styles.panel, panelPlace]}
      >
        {panel}
      </Animated.View>
      {isArrowShown && (
        <Animated.View style={[styles.arrow, { top: panelHeight - pixelToDP(50) }, arrowPlace]}>
          <SyncArrow shouldSyncOnRelease={shouldSyncOnRelease} />
        </Animated.View>
      )}
      <Animated.ScrollView
        testID="home-list"
        onScroll={followScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingTop: panelHeight }}
        refreshControl={<RefreshControl refreshing={false} tintColor="transparent" onRefresh={onPulled} />}
      >
        {children}
      </Animated.ScrollView>
    </View>
  );
}

/**
 * The panel comes before the arrow and the list, so without its zIndex both would be drawn over
 * it.
 */
const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  panel: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  arrow: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
