// The one door to the kit's components. Its ground (theme, texts, dates) has a door of its own, ui-kit/base.
import { APP, DAYS_OF_WEEK, Days, HISTORY_SETTINGS, HistoryType, MONTH_OF_YEAR, Months } from './base';

export {
  addOpacityToHexColor,
  BASE_WIDTH,
  BrevanoAppProvider,
  pixelToDP,
  pixelToDPCeil,
  pixelToDPFloor,
  pixelToDPRound,
  useBrevanoAppContext,
} from './base';

export { BrevanoToast } from './components/Toast/BrevanoToast';

export const constants = {
  APP,
  DAYS_OF_WEEK,
  MONTH_OF_YEAR,
  HistoryType,
  Days,
  Months,
  HISTORY_SETTINGS,
};
