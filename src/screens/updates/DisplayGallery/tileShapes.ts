import type { TileShape } from '@/components';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';

interface TileShapes {
  shape: TileShape;
  /** Of a tile without a picture; `null` leaves the bare icon. */
  emptyShape: TileShape | null;
  /** Of a place for a photo, where it is another one. */
  emptySlotShape?: TileShape;
}

const round = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });
const UPRIGHT = { width: 75, height: 88 };

const SHAPES: Partial<Record<string, TileShapes>> = {
  [DEVICE_MODEL.KOVA_VESK_PIRO]: { shape: round(92), emptyShape: round(88) },
  [DEVICE_MODEL.KOVA_VESK]: {
    shape: { ...UPRIGHT, borderRadius: 24 },
    emptyShape: { ...UPRIGHT, borderRadius: 20 },
  },
  [DEVICE_MODEL.KOVA_VESK_GPS]: {
    shape: { ...UPRIGHT, borderRadius: 24 },
    emptyShape: null,
    emptySlotShape: { ...UPRIGHT, borderRadius: 20 },
  },
  [DEVICE_MODEL.TARN]: { shape: { width: 70, height: 88, borderRadius: 12 }, emptyShape: null },
};

/** A face is drawn as the model's screen would show it. */
export const tileShapesOf = (model: string | null): TileShapes =>
  SHAPES[String(model)] ?? { shape: { width: 88, height: 88 }, emptyShape: null };
