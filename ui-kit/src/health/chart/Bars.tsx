import { Circle, Path } from 'react-native-svg';
import { APP, type AppBrand, type PaletteKey, pixelToDP, useBrevanoAppContext, useTheme } from '../../base';
import { type Bar, barsWithin, outlineOf, type Point } from './geometry';
import { usePlot } from './usePlot';

export const getChartBarRadiusByApp = (app: AppBrand) =>
  pixelToDP(app === APP.ORVALEN || app === APP.QUENDA ? 4 : 2);

type BarsProps<Own extends Bar> = {
  of: readonly Own[];
  color: PaletteKey | ((bar: Own) => PaletteKey);
  thickness?: number;
  /** The brand's, unless given. */
  corner?: number;
};

export function Bars<Own extends Bar>({ of, color, thickness = 8, corner }: BarsProps<Own>) {
  const plot = usePlot();
  const bars = barsWithin(of, plot);
  const { palette } = useTheme();
  const app = useBrevanoAppContext();
  const radius = corner === undefined ? getChartBarRadiusByApp(app) : pixelToDP(corner);
  const colorOf = typeof color === 'function' ? color : () => color;
  // One shape for all bars of a colour: to a phone each shape is a view of its own.
  return [...new Set(bars.map(colorOf))].map((fill) => (
    <Path
      key={fill}
      testID={`chart-bars-${fill}`}
      fill={palette[fill]}
      d={bars
        .filter((bar) => colorOf(bar) === fill)
        .map((bar) => outlineOf(bar, plot, pixelToDP(thickness), radius))
        .join('')}
    />
  ));
}

/** Marks one point, such as the highest value. */
export function Dot({ x, y, color, radius = 4 }: Point & { color: PaletteKey; radius?: number }) {
  const plot = usePlot();
  return <Circle cx={plot.x(x)} cy={plot.y(y)} r={pixelToDP(radius)} fill={useTheme().palette[color]} />;
}
