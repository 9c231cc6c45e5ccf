/*
 * Draws the veil as one path and cuts the current step's hole out of it by the even-odd rule.
 * `getHole` gives the place, `outline` turns it into path commands, and `Lid` covers the new hole
 * in the veil's own colour while it fades.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { addOpacityToHexColor, useTheme } from '../../base';
import { getHole, getStatusBarHeight, type Hole, type TourStepInfo } from './placement';

const OVERLAY_TRANSITION_DURATION = 300;

/** Dims the screen but for the control that the tour is at, and takes every press on it. */
export function TourVeil({ currentStep }: { currentStep?: TourStepInfo }) {
  const window = useWindowDimensions();
  // The veil starts at the top of the screen: a window of 800 below a status bar of 24 needs 824.
  const height = window.height + getStatusBarHeight();
  const color = addOpacityToHexColor(useTheme().palette.surface2, 0.7);

  const [areHolesShown, setAreHolesShown] = useState(false);
  // Runs once per mount, so only the first hole waits, for 300 + 200 = 500 ms, until the veil has
  // faded in.
  useEffect(() => {
    const timer = setTimeout(() => setAreHolesShown(true), OVERLAY_TRANSITION_DURATION + 200);
    return () => clearTimeout(timer);
  }, []);
  const hole = areHolesShown && currentStep ? getHole(currentStep) : undefined;

  return (
    <Animated.View
      entering={FadeIn.duration(OVERLAY_TRANSITION_DURATION)}
      exiting={FadeOut.duration(OVERLAY_TRANSITION_DURATION)}
      style={styles.veil}
    >
      <Svg width={window.width} height={height}>
        <Path
          d={`M0 0H${window.width}V${height}H0Z${hole ? outline(hole) : ''}`}
          fill={color}
          fillRule="evenodd"
        />
      </Svg>
      {hole && <Lid hole={hole} color={color} />}
    </Animated.View>
  );
}

/** Lies over a new hole and fades, so that the hole opens gradually. */
const Lid = ({ hole: { corner, ...place }, color }: { hole: Hole; color: string }) => (
  <Animated.View style={[styles.lid, place, { borderRadius: corner, backgroundColor: color }, OPENING]} />
);

/**
 * `forwards` keeps the lid transparent at the end; without it the lid would be opaque again and
 * shut the hole.
 */
const OPENING = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 500,
  animationFillMode: 'forwards',
} as const;

/**
 * Goes clockwise from the top edge, with relative lines and quarter arcs. A circle of radius 20
 * with a margin of 8 has width 56 and corner 28, so the straight parts are 0 long and the arcs
 * alone make the circle.
 */
function outline({ left, top, width, height, corner }: Hole) {
  const arc = (x: number, y: number) => `a${corner} ${corner} 0 0 1 ${x} ${y}`;
  const [straightX, straightY] = [width - 2 * corner, height - 2 * corner];
  return (
    `M${left + corner} ${top}h${straightX}${arc(corner, corner)}v${straightY}${arc(-corner, corner)}` +
    `h${-straightX}${arc(-corner, -corner)}v${-straightY}${arc(corner, -corner)}Z`
  );
}

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, zIndex: 100000 },
  lid: { position: 'absolute' },
});
