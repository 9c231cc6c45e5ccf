import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { APP, pixelToDP, useBrevanoAppContext, useTheme } from '../../base';

/** The box keeps inside the chart, and this far from its right end. */
const CHART_WIDTH = 360;
const RIGHT_MARGIN = 24;
/** Between the box and the touched point; the arrow has its place there. */
const LIFT = 16;

type SimpleChartTooltipProps = {
  /** The touched point, in points of this screen from the chart's top left corner. */
  x?: number;
  y?: number;
  width: number;
  height: number;
  /** Where the tooltip begins, in place of the chart's left edge and of the height above the point. */
  getCustomX?: (x: number) => number;
  getCustomY?: (y: number) => number;
  children?: ReactNode;
};

/** How far the box moves aside so as not to leave the chart. */
function shiftInside(x: number, width: number) {
  const half = pixelToDP(width / 2);
  const beyondLeft = half - x;
  if (beyondLeft > 0) return beyondLeft;
  const beyondRight = x + half + pixelToDP(RIGHT_MARGIN) - pixelToDP(CHART_WIDTH);
  return beyondRight > 0 ? -beyondRight : 0;
}

/** Lies over a chart and points at what was touched. */
export function SimpleChartTooltip({
  x,
  y,
  width,
  height,
  getCustomX = () => 0,
  getCustomY = (touched) => touched - pixelToDP(height + LIFT),
  children,
}: SimpleChartTooltipProps) {
  if (x === undefined || y === undefined) return null;
  const place = { left: getCustomX(x) + x - pixelToDP(width / 2), top: getCustomY(y) };
  return (
    <View style={[styles.tooltip, place, { width: pixelToDP(width) }]}>
      <ChartTooltipContent x={x} width={width} height={height}>
        {children}
      </ChartTooltipContent>
    </View>
  );
}

type ChartTooltipContentProps = { x: number; width: number; height: number; children?: ReactNode };

/** The box and its arrow, which stays over the bar when the box moves aside. */
function ChartTooltipContent({ x, width, height, children }: ChartTooltipContentProps) {
  const { palette } = useTheme();
  const isBrevano = useBrevanoAppContext() === APP.BREVANO;
  const color = isBrevano ? palette.surface1 : palette.surface3;
  const look = { borderRadius: pixelToDP(isBrevano ? 4 : 8), backgroundColor: color };
  return (
    <>
      <View
        testID="simple-chart-tooltip-box"
        style={[styles.box, look, { height: pixelToDP(height), left: shiftInside(x, width) }]}
      >
        {children}
      </View>
      <View style={[styles.arrow, { borderTopColor: color }]} />
    </>
  );
}

const styles = StyleSheet.create({
  tooltip: { position: 'absolute', alignItems: 'center', pointerEvents: 'none' },
  box: {
    width: '100%',
    paddingVertical: pixelToDP(6),
    paddingHorizontal: pixelToDP(8),
  },
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: pixelToDP(8),
    borderRightWidth: pixelToDP(8),
    borderTopWidth: pixelToDP(10),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
