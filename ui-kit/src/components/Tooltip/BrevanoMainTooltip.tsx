/*
 * Draws a bubble with an arrow over a control without moving the layout around it. Once the
 * control has a width on screen, a delayed measurement gives its place in the window and the width
 * of the bubble; `placeBubble` turns these into the bubble's position. The bubble stays
 * transparent until it has been measured, then fades with `isVisible`. It remains mounted while
 * hidden, so that it can be measured at all.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  APP,
  BASE_WIDTH,
  type PaletteKey,
  Pressable,
  pixelToDP,
  Text,
  type Theme,
  useBrevanoAppContext,
  useStyles,
  useTheme,
} from '../../base';
import { placeBubble } from './placeBubble';

/** The screen that holds the tooltip has come to rest by then. */
const MEASURING_DELAY = 500;

type BrevanoMainTooltipProps = {
  isVisible: boolean;
  /** The control that the bubble belongs to. */
  children: ReactNode;
  /**
   * A string gets the tooltip's text style; anything else is drawn as it is.
   */
  popoverContent: ReactNode;
  alignment?: 'top' | 'bottom';
  /**
   * Without it the bubble can't be reached by the Tab key.
   */
  onPress?: () => void;
  backgroundColor?: PaletteKey;
};

/**
 * In coordinates of the window, not of the parent.
 */
type Layout = { x: number; width: number };

/** A speech bubble above or below a control. */
export function BrevanoMainTooltip({
  isVisible,
  children,
  popoverContent,
  alignment = 'top',
  onPress,
  backgroundColor,
}: BrevanoMainTooltipProps) {
  const styles = useStyles(tooltipStyles);
  const ownColor = useBrevanoAppContext() === APP.ORVALEN ? 'surface2' : 'surface1';
  const color = useTheme().palette[backgroundColor ?? ownColor];
  const window = useWindowDimensions();
  const below = alignment === 'bottom';

  const anchorView = useRef<View>(null);
  const bubbleView = useRef<View>(null);
  // Moves the strip back to the window's left edge and gives the arrow's centre. With x 20 and
  // width 24 the strip starts at −20 and the centre is 32; where the reach of 16 stays 16, a
  // bubble 200 wide in a window of 390 then begins at 16.
  const [anchor, setAnchor] = useState<Layout>({ x: 0, width: 0 });
  // Zero stands for "not measured yet" and keeps the bubble transparent.
  const [bubbleWidth, setBubbleWidth] = useState(0);
  const [isOnScreen, setIsOnScreen] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: measures anew whenever the bubble comes or goes
  useEffect(() => {
    // A control without a width would give a useless measurement; the effect runs again when
    // `onLayout` reports one.
    if (!isOnScreen) return;
    const timer = setTimeout(() => {
      anchorView.current?.measureInWindow((x, _, width) => setAnchor({ x, width }));
      bubbleView.current?.measureInWindow((_x, _y, width) => setBubbleWidth(width));
    }, MEASURING_DELAY);
    // Drops a pending measurement when the bubble comes or goes again within the delay, or the
    // component unmounts.
    return () => clearTimeout(timer);
  }, [isOnScreen, isVisible]);

  const opacity = useSharedValue(0);
  const isMeasured = bubbleWidth > 0;
  useEffect(() => {
    // If `isVisible` changes before the measurement, nothing fades; the effect runs again once
    // there is a width and goes by the value of that moment. Later changes fade at once, from the
    // last known position.
    if (isMeasured) opacity.set(withTiming(isVisible ? 1 : 0, { duration: 300 }));
  }, [isMeasured, isVisible, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <View
      ref={anchorView}
      testID="brevano-main-tooltip"
      // In a browser what lies on a hidden screen has neither size nor place.
      onLayout={({ nativeEvent }) => setIsOnScreen(nativeEvent.layout.width > 0)}
      style={styles.stacked}
    >
      <Animated.View
        aria-hidden={!isVisible}
        style={[styles.layer, below ? styles.layerBelow : styles.layerAbove, fade]}
      >
        <View
          style={[
            styles.strip,
            below ? styles.stripBelow : styles.stripAbove,
            { left: -anchor.x, width: window.width },
          ]}
        >
          <Pressable
            ref={bubbleView}
            tabIndex={isVisible && onPress ? 0 : -1}
            onPress={onPress}
            style={[
              styles.bubble,
              // On the bubble itself: a browser doesn't hand "none" down past the strip.
              { backgroundColor: color, pointerEvents: isVisible ? 'auto' : 'none' },
              placeBubble(window.width, bubbleWidth, anchor.x + anchor.width / 2),
            ]}
          >
            {typeof popoverContent === 'string' ? (
              <Text style={styles.text}>{popoverContent}</Text>
            ) : (
              popoverContent
            )}
          </Pressable>
        </View>
        <View
          style={[
            styles.arrow,
            below ? styles.arrowUp : styles.arrowDown,
            { borderTopColor: color, borderBottomColor: color },
          ]}
        />
      </Animated.View>
      {children}
    </View>
  );
}

/**
 * The layer has no height and lies on the control's edge, with arrow and strip growing away from
 * it. The arrow is 10 high and the strip starts at 9, so the two overlap by 1 and show no gap. The
 * arrow is an empty box drawn by its borders: 8 on either side make it 16 wide, and the margin of
 * −8 centres it.
 */
const tooltipStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    stacked: { zIndex: 100 },
    layer: { position: 'absolute', left: 0, right: 0, height: 0, zIndex: 100, pointerEvents: 'box-none' },
    layerAbove: { top: 0 },
    layerBelow: { bottom: 0 },
    // As wide as the window, so that the bubble can be placed on it.
    strip: { position: 'absolute', alignItems: 'center', pointerEvents: 'box-none' },
    stripAbove: { bottom: pixelToDP(9) },
    stripBelow: { top: pixelToDP(9) },
    bubble: {
      minWidth: pixelToDP(40),
      maxWidth: pixelToDP(0.8 * BASE_WIDTH),
      padding: pixelToDP(8),
      borderRadius: pixelToDP(8),
    },
    text: { ...typography.text3, color: palette.greyTextLabel, textAlign: 'center' },
    arrow: {
      position: 'absolute',
      left: '50%',
      marginLeft: -pixelToDP(8),
      borderLeftWidth: pixelToDP(8),
      borderRightWidth: pixelToDP(8),
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
      pointerEvents: 'none',
    },
    arrowDown: { bottom: 0, borderTopWidth: pixelToDP(10) },
    arrowUp: { top: 0, borderBottomWidth: pixelToDP(10) },
  });
