import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { pixelToDP } from '../../base';
import { BAR_HEIGHT, PaginationItem } from './PaginationItem';

const MOVE_TIME = 400;
/** Points that a finger moves before the carousel takes it for a swipe, or leaves it to a list around. */
const SWIPE_START = 20;
/** How far ahead, in seconds of its last speed, a swipe that is let go aims. */
const SWIPE_REACH = 0.2;
/** The part of a page that a swipe must aim at to turn it. */
const TURNING_POINT = 0.25;

type BrevanoTimedCarouselProps<Item> = {
  width: number;
  height: number;
  data: Item[];
  renderItem: (page: { item: Item; index: number }) => ReactNode;
  style?: StyleProp<ViewStyle>;
  autoPlay?: boolean;
  /** Milliseconds that it rests at a page. */
  autoPlayInterval?: number;
  loop?: boolean;
};

/** Pages to swipe through, which go on by themselves if asked to. */
export function BrevanoTimedCarousel<Item>({
  width,
  height,
  data,
  renderItem,
  style,
  autoPlay = false,
  autoPlayInterval = 5000,
  loop = true,
}: BrevanoTimedCarouselProps<Item>) {
  const length = data.length;
  const isLooping = loop && length > 1;
  /** In pages; when it loops, the first page comes again at every multiple of their number. */
  const position = useSharedValue(0);
  const dragStart = useSharedValue(0);
  const progress = useDerivedValue(() => modulo(position.get(), length));
  /** How much of the time at the current page is over. */
  const elapsed = useSharedValue(0);
  const [restingAt, setRestingAt] = useState<number | undefined>(0);

  function moveTo(page: number) {
    'worklet';
    const target = isLooping ? page : clamp(page, 0, length - 1);
    const timing = { duration: MOVE_TIME, easing: Easing.out(Easing.cubic) };
    position.set(
      withTiming(target, timing, (isThere) => {
        if (isThere) scheduleOnRN(setRestingAt, target);
      }),
    );
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page's time begins when the carousel comes to rest at it
  useEffect(() => {
    if (!autoPlay || restingAt === undefined) return;
    elapsed.set(withTiming(1, { duration: 0.9 * autoPlayInterval, easing: Easing.linear }));
    const hasNextPage = isLooping || restingAt < length - 1;
    const goOn = () => {
      setRestingAt(undefined);
      moveTo(restingAt + 1);
    };
    const timer = hasNextPage ? setTimeout(goOn, autoPlayInterval) : undefined;
    return () => {
      clearTimeout(timer);
      elapsed.set(0);
    };
  }, [autoPlay, autoPlayInterval, restingAt]);

  const swipe = Gesture.Pan()
    .activeOffsetX([-SWIPE_START, SWIPE_START])
    .failOffsetY([-SWIPE_START, SWIPE_START])
    .onStart(() => {
      dragStart.set(position.get());
      scheduleOnRN(setRestingAt, undefined);
    })
    .onUpdate(({ translationX }) => {
      const page = dragStart.get() - translationX / width;
      position.set(isLooping ? page : clamp(page, 0, length - 1));
    })
    .onEnd(({ translationX, velocityX }) => {
      const pages = -(translationX + velocityX * SWIPE_REACH) / width;
      moveTo(Math.round(dragStart.get()) + (Math.abs(pages) > TURNING_POINT ? Math.sign(pages) : 0));
    });

  return (
    <View testID="brevano-timed-carousel" style={[styles.carousel, { width }, style]}>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View style={[styles.window, { width, height }]}>
          {data.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place only
            <Page key={index} {...{ index, length, width, progress }}>
              {renderItem({ item, index })}
            </Page>
          ))}
        </View>
      </GestureDetector>
      <View style={styles.pagination}>
        {data.map((_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place only
          <PaginationItem key={index} {...{ index, length, progress, elapsed }} />
        ))}
      </View>
    </View>
  );
}

type PageProps = {
  index: number;
  length: number;
  width: number;
  progress: SharedValue<number>;
  children: ReactNode;
};

function Page({ index, length, width, progress, children }: PageProps) {
  // Every page lies after the current one, but for the one that is just leaving.
  const place = useAnimatedStyle(() => {
    const pagesAhead = modulo(index - progress.get(), length);
    return {
      transform: [{ translateX: width * (pagesAhead > length - 1 ? pagesAhead - length : pagesAhead) }],
    };
  });
  return <Animated.View style={[styles.page, place]}>{children}</Animated.View>;
}

function modulo(value: number, length: number) {
  'worklet';
  return ((value % length) + length) % length;
}

const styles = StyleSheet.create({
  carousel: { alignItems: 'center' },
  window: { overflow: 'hidden' },
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  pagination: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: pixelToDP(8),
    height: 2 * BAR_HEIGHT,
    marginTop: pixelToDP(8),
  },
});
