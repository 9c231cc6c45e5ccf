import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import type { ScreenArea } from '../WatchPicture';

interface PhotoLayout {
  screen: ScreenArea;
  /** What the clock keeps within, from the screen's top left corner. A round screen has a clock of its own. */
  clockBox?: { width: number; height: number };
  /** Where the clock can stand. */
  positions: string[];
}

const CORNERS = ['top-left', 'bottom-left', 'top-right', 'bottom-right'];

/** How the models that take photos show them. */
export const PHOTO_LAYOUTS: Partial<Record<string, PhotoLayout>> = {
  [DEVICE_MODEL.KOVA_VESK]: {
    screen: { left: 26, top: 58, width: 120, height: 140, borderRadius: 24 },
    clockBox: { width: 120, height: 145 },
    positions: CORNERS,
  },
  [DEVICE_MODEL.KOVA_VESK_GPS]: {
    screen: { left: 40, top: 75, width: 90, height: 105, borderRadius: 16 },
    clockBox: { width: 91, height: 114 },
    positions: CORNERS,
  },
  [DEVICE_MODEL.KOVA_VESK_PIRO]: {
    screen: { left: 23, top: 64, width: 126, height: 124, borderRadius: 1000 },
    positions: ['top', 'center', 'bottom'],
  },
};
