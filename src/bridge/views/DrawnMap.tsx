/*
 * Draws a map as SVG without any map tiles: a repeating street pattern, the route with its
 * kilometre marks and end dots, and a pin for each watch on earth. Route and watches come from the
 * props, or the route from the running exercise when neither is given. `fitted` turns them into
 * one scale and one `pointOf`, which place all that is drawn, so line, marks and pins stay
 * aligned. The size comes from the layout, and no route is drawn before it is known.
 */
import { useId, useState } from 'react';
import { PixelRatio, View } from 'react-native';
import { Circle, Defs, G, Path, Pattern, Polyline, Rect, Svg, Text } from 'react-native-svg';
import { pixelToDP, system, useTheme } from 'ui-kit/base';
import type { BrevanoNativeMapProps } from './BrevanoNativeMap';
import { fitted, isOnEarth, kilometreMarks, withoutNeighbours } from './mapGeometry';
import { useRunningRoute } from './runningExercise';

const MARGIN = pixelToDP(40);
/** A small map has a smaller one. */
const LARGEST_MARGIN = 1 / 6;

/** A pin whose point lies at 0, 0. */
const PIN = 'M0 0C-3-9-11-13-11-22a11 11 0 1 1 22 0C11-13 3-9 0 0z';

/** The size of a block of houses, in degrees; a map of a larger land shows larger ones. */
const BLOCK = 0.0016;
/**
 * In the drawing's own units, while BLOCK is in degrees.
 */
const SMALLEST_BLOCK = 56;

function blockSize(scale: number) {
  // Doubles the block until it is no smaller than SMALLEST_BLOCK. At a scale of 10000 a block is
  // 16 wide; 56 / 16 is 3.5, whose logarithm rounds up to 2 doublings, so 64 is drawn. At 50000 it
  // is 80 already, and the maximum with 0 keeps it from being halved. `fitted` returns a scale of
  // at least 1, so this never divides by 0.
  const doublings = Math.ceil(Math.log2(SMALLEST_BLOCK / (BLOCK * scale)));
  return BLOCK * scale * 2 ** Math.max(0, doublings);
}

/** The route, the kilometres and the watches of the native map, over streets that are nobody's. */
export function DrawnMap({
  locationData,
  foundDeviceList,
  selectedFoundDevice,
  mapPadding = [],
  style,
}: BrevanoNativeMapProps) {
  const { palette, typography } = useTheme();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  // Called on every render, as hooks must be; the flag switches it off by making its result
  // undefined, and `??` below then falls back to `locationData`.
  const runningRoute = useRunningRoute(!locationData && !foundDeviceList);

  const isMeasured = width > 0;
  // `||` turns both the false of an unmeasured map and a missing route into an empty list.
  const route = (isMeasured && (runningRoute ?? locationData?.locations)) || [];
  // One coordinate that is NaN would spread through the minimum and maximum in `fitted` to the
  // scale, and so to every point of the map.
  const watches = foundDeviceList?.filter(isOnEarth) ?? [];

  // The cap leaves at least two thirds of the height between the top and bottom margins, before
  // any padding: a map 120 high gets margins of 20 at most.
  const margin = Math.min(MARGIN, LARGEST_MARGIN * height);
  // On Android a padding of 300 at a pixel ratio of 3 becomes 100. Sides that aren't given count
  // as 0.
  const covered = (side: number) => margin + (mapPadding[side] ?? 0) / (system.isIos ? 1 : PixelRatio.get());
  // A selected watch is fitted alone, so the map centres on it at the closest zoom. The other
  // watches are still drawn with the same `pointOf` and may fall outside the view.
  const { scale, pointOf } = fitted(
    selectedFoundDevice && isOnEarth(selectedFoundDevice) ? [selectedFoundDevice] : [...route, ...watches],
    { width, height },
    [covered(0), covered(1), covered(2), covered(3)],
  );
  // Thinned for the line only. The kilometre marks below take the full route, because their
  // distances add up from place to place.
  const points = withoutNeighbours(route.map(pointOf));
  // Both are undefined for an empty route, which draws no dots. With a single point they are the
  // same, and the end covers the start.
  const [start, end] = [points[0], points.at(-1)];

  // Each map needs its own pattern id, or two maps on one page would refer to the same one.
  const streets = useId();
  const block = blockSize(scale);
  const corner = pointOf({ latitude: 0, longitude: 0 });

  return (
    <View
      role="img"
      aria-label="Mapa"
      style={[{ overflow: 'hidden', backgroundColor: palette.surface2 }, style]}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      <Svg width={width} height={height}>
        <Defs>
          <Pattern
            id={streets}
            width={block}
            height={block}
            patternUnits="userSpaceOnUse"
            patternTransform={`translate(${corner.x % block} ${corner.y % block}) rotate(-14)`}
          >
            <Path d={`M0 0H${block}M0 0V${block}`} stroke={palette.background} strokeWidth={8} />
            <Path d={`M0 ${block / 2}H${block}`} stroke={palette.background} strokeWidth={3} />
          </Pattern>
        </Defs>
        <Rect width={width} height={height} fill={`url(#${streets})`} />

        <Polyline
          points={points.map(({ x, y }) => `${x},${y}`).join(' ')}
          stroke={palette.primaryColor}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
        {kilometreMarks(route, locationData?.showPinsWithKmDistance ?? 1).map(({ place, kilometres }) => (
          <G key={kilometres} {...pointOf(place)}>
            <Circle r={10} fill={palette.background} stroke={palette.primaryColor} strokeWidth={2} />
            <Text
              y={4}
              fill={palette.fontIconColor}
              fontFamily={typography.h1.fontFamily}
              fontSize={11}
              textAnchor="middle"
            >
              {kilometres}
            </Text>
          </G>
        ))}
        {start && (
          <Circle
            cx={start.x}
            cy={start.y}
            r={7}
            fill={palette.white}
            stroke={palette.primaryColor}
            strokeWidth={4}
          />
        )}
        {end && (
          <Circle
            cx={end.x}
            cy={end.y}
            r={8}
            fill={palette.secondaryColor}
            stroke={palette.white}
            strokeWidth={3}
          />
        )}

        {watches.map((watch, place) => {
          // Compared by address, so a watch that is listed twice grows at both places. The pin's
          // tip is its origin, which keeps it on the place when the pin is scaled.
          const isSelected = watch.macAddress === selectedFoundDevice?.macAddress;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a link may name a watch twice
            <G key={place} {...pointOf(watch)} scale={isSelected ? 1.5 : 1}>
              <Path d={PIN} fill={isSelected ? palette.secondaryColor : palette.primaryColor} />
              <Circle cy={-22} r={5} fill={palette.white} />
            </G>
          );
        })}
      </Svg>
    </View>
  );
}
