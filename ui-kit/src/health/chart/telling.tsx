/*
 * Turns one function that tells a bar's figure and time into the two answers a `Chart` needs for
 * its touchable bars: a tooltip to see and a sentence to be read out. Both ask `tell` afresh, so
 * it has to give the same answer for the same bar. The two text parts are exported for tooltips
 * put together otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, useTheme } from '../../base';
import { type Figure, FigureText, figureAsText } from '../cards/FigureText';
import type { Bar, Point } from './geometry';
import { SimpleChartTooltip } from './SimpleChartTooltip';

type NamedFigure = { name?: string; figure: Figure };
type Told = NamedFigure & { when: string };

/** For a `Chart` whose tooltip tells a bar's figure over its time. */
export const telling = <Own extends Bar>(tell: (bar: Own) => Told, width = 120) => ({
  // `at` brings the anchor's `x` and `y` in points, while `width` and the height are design units
  // that the tooltip converts itself.
  tooltip(bar: Own, at: Point) {
    const { when, ...figure } = tell(bar);
    return (
      <SimpleChartTooltip {...at} width={width} height={52}>
        <TooltipFigure {...figure} />
        <TooltipTime>{when}</TooltipTime>
      </SimpleChartTooltip>
    );
  },
  // The time comes first here, though the tooltip shows it last; without a name its space goes
  // too.
  describe(bar: Own) {
    const { name, figure, when } = tell(bar);
    return `${when}: ${name ? `${name} ` : ''}${figureAsText(figure)}`;
  },
});

export function TooltipFigure({ name, figure }: NamedFigure) {
  const { typography } = useTheme();
  return (
    <View style={styles.line}>
      {name && <Text style={typography.label1}>{name}</Text>}
      <FigureText figure={figure} size="h4" />
    </View>
  );
}

export function TooltipTime({ children }: { children: string }) {
  const { palette, typography } = useTheme();
  return <Text style={[typography.label1, { color: palette.greyTextLabel }]}>{children}</Text>;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: pixelToDP(4) },
});
