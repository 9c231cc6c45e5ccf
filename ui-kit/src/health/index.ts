// What the kit's health cards and charts, and the app's own, are built from. The start doesn't wait for any of it.

export { Ball } from './Ball';
export { CardDivider, CardFrame } from './cards/CardFrame';
export { SimpleChartTooltip } from './chart/SimpleChartTooltip';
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
