import { Text, useTheme } from '../../base';
import { type Figure, FigureText, figureAsText } from '../cards/FigureText';
import type { Bar, Point } from './geometry';
import { SimpleChartTooltip } from './SimpleChartTooltip';

type Told = { figure: Figure; when: string };

/** For a `Chart` whose tooltip tells a bar's figure over its time. */
export const telling = <Own extends Bar>(tell: (bar: Own) => Told) => ({
  tooltip: (bar: Own, at: Point) => <FigureTooltip {...at} {...tell(bar)} />,
  describe(bar: Own) {
    const { figure, when } = tell(bar);
    return `${when}: ${figureAsText(figure)}`;
  },
});

function FigureTooltip({ figure, when, ...at }: Point & Told) {
  const { palette, typography } = useTheme();
  return (
    <SimpleChartTooltip {...at} width={120} height={52}>
      <FigureText figure={figure} size="h4" />
      <Text style={[typography.label1, { color: palette.greyTextLabel }]}>{when}</Text>
    </SimpleChartTooltip>
  );
}
