// What the kit's health cards and charts, and the app's own, are built from. The start doesn't wait for any of it.

export { Ball } from './Ball';
export { CardDivider, CardFrame } from './cards/CardFrame';
export { ComparisonCard, type ComparisonLabels } from './cards/ComparisonCard';
export { type Figure, FigureText, hoursAndMinutes } from './cards/FigureText';
export { HighlightTile } from './cards/HighlightTile';
export { SleepAverageCard } from './cards/SleepAverageCard';
export { ValueBlock } from './cards/ValueBlock';
export { WeeklyMeanCard } from './cards/WeeklyMeanCard';
export { Bars, Dot } from './chart/Bars';
export { Chart, ChartNote } from './chart/Chart';
export { type Bar, barsOf, type Frame, type Point, type Range, type RowBar } from './chart/geometry';
export { SimpleChartTooltip } from './chart/SimpleChartTooltip';
export { BaseLine, Labels, Lines, Ticks } from './chart/Ticks';
export { usePlot } from './chart/usePlot';
export { formatKilometers } from './formatKilometers';
export { formatNumberBr } from './formatNumberBr';
export { BarMarker } from './homeCards/BarMarker';
export { BaseHomeCard, TitleDrawing, TitleIcon } from './homeCards/BaseHomeCard';
export {
  HomeCardBar,
  HomeCardContent,
  HomeCardDuration,
  HomeCardFigure,
  HomeCardMean,
} from './homeCards/homeCardParts';
export { spokenMinutes } from './spoken';
export {
  convertFloatPercentageToInteger,
  getStressLevel,
  STRESS_COLOR,
  STRESS_LABEL,
  STRESS_LEVEL,
  STRESS_LEVELS,
  STRESS_RANGE_LABEL,
  STRESS_SHARE,
} from './stress';
export { useToday } from './useToday';
