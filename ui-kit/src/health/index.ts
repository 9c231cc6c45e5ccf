// What the kit's health cards and charts, and the app's own, are built from. The start doesn't wait for any of it.
// Sizes are lengths of the design, unless they say "points"; colours are keys of the palette.

// A chart: `Chart` holds ticks and bars, and shows the tooltip of the bar that is picked. `Chart.gallery.tsx` has one
// of each kind to copy.

export { Ball } from './Ball';
export {
  DAY_AXIS,
  dayOfBar,
  fourTicks,
  hourOfBar,
  hourSpanOfBar,
  monthAxis,
  monthOfBar,
  startOfBar,
  type TimeAxis,
  timeOfBar,
  WEEK_AXIS,
  YEAR_AXIS,
} from './chart/axes';
export { Bars, Dot } from './chart/Bars';
export { BarsOverTime } from './chart/BarsOverTime';
export { Chart, ChartNote } from './chart/Chart';
export { type Bar, barsOf, type Frame, type Point, type Range, type RowBar } from './chart/geometry';
export { SimpleChartTooltip } from './chart/SimpleChartTooltip';
export { BaseLine, Labels, Lines, Ticks } from './chart/Ticks';
export { TooltipFigure, TooltipTime, telling } from './chart/telling';
export { usePlot } from './chart/usePlot';

// A metric's chart, for the kit's periods and for the app's own.

export { HeartRateChart } from './metricCharts/HeartRateChart';
export { DailySpo2Chart, WeeklySpo2Chart } from './metricCharts/Spo2Chart';
export { StepsChart } from './metricCharts/StepsChart';

// The cards around a history's chart, one for each shape. A new shape stands on `CardFrame`, which has the veil.

export { CardDivider, CardFrame, ORVALEN_ONLY, useIsRound } from './cards/CardFrame';
export { ComparisonCard, type ComparisonCardProps, type ComparisonLabels } from './cards/ComparisonCard';
export { type Figure, FigureText, hoursAndMinutes } from './cards/FigureText';
export { HighlightTile } from './cards/HighlightTile';
export { SentenceCard } from './cards/SentenceCard';
export { SleepAverageCard } from './cards/SleepAverageCard';
export { ValueBlock } from './cards/ValueBlock';
export { WeeklyMeanCard } from './cards/WeeklyMeanCard';

// A card of the home screen: `BaseHomeCard` around a figure and, beside it, a bar.

export { BarMarker } from './homeCards/BarMarker';
export { BaseHomeCard, TitleDrawing, TitleIcon } from './homeCards/BaseHomeCard';
export {
  HomeCardBar,
  HomeCardContent,
  HomeCardDuration,
  HomeCardFigure,
  HomeCardMean,
} from './homeCards/homeCardParts';

// Numbers as texts, and which day it is.

export { formatDecimalBr } from './formatDecimalBr';
export { formatKilometers } from './formatKilometers';
export { formatNumberBr } from './formatNumberBr';
export { spokenCount, spokenMinutes } from './spoken';
export { useTitleColor } from './useTitleColor';
export { useToday } from './useToday';
