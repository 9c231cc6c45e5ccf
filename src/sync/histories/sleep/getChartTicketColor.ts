import { SLEEP_TYPE } from '@/core/constants/health';
import { SLEEP_COLOR } from '@/core/constants/history';

const STAGE_COLORS: Record<number, string> = {
  [SLEEP_TYPE.WAKE_UP]: SLEEP_COLOR.WAKE_UP,
  [SLEEP_TYPE.LIGHT]: SLEEP_COLOR.LIGHT,
  [SLEEP_TYPE.DEEP]: SLEEP_COLOR.DEEP,
  [SLEEP_TYPE.REM]: SLEEP_COLOR.REM,
};

/** The colour in which a stage of sleep is drawn. */
export const getChartTicketColor = (stage: number) => STAGE_COLORS[stage] ?? SLEEP_COLOR.TOTAL;
