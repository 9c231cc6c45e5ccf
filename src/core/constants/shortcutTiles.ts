/*
 * Builds the lookup from a model to the shortcut tiles it can show. `TILES` has a row for every
 * model, with null where there are no tiles, and those rows are dropped before the map is made, so
 * it has entries for `KOVA_VESK` and `KOVA_VESK_GPS` alone.
 */
import { BrevanoTileType } from '@/bridge/codes';
import { GenericMapWithDefault } from '../GenericMapWithDefault';
import { DEVICE_MODEL, DEVICE_MODELS, type DeviceModel } from './deviceModels';

/** An entry of the user's list. Only its code tells it from the others: two tiles share a label. */
export interface ShortcutTile {
  label: string;
  tileId: BrevanoTileType;
  /**
   * Left out of `TILES`, which says only what a model offers; whether a tile is on belongs to the
   * user's list.
   */
  isEnabled: boolean;
}

const ACTIVITIES = { label: 'Atividades', tileId: BrevanoTileType.HealthData };
/**
 * Has the same label as `ACTIVITIES` but another code. No model lists both, so the label stays
 * unambiguous within one watch.
 */
const DATA_RING = { label: 'Atividades', tileId: BrevanoTileType.DataRing };
const HEART_RATE = { label: 'Batimentos', tileId: BrevanoTileType.HeartRate };
const LAST_EXERCISE = { label: 'Último treino', tileId: BrevanoTileType.LastActivity };
const EXERCISE_MODE = { label: 'Modo de Exercício', tileId: BrevanoTileType.ExerciseMode };
const STRESS = { label: 'Estresse', tileId: BrevanoTileType.Pressure };
const SLEEP = { label: 'Sono', tileId: BrevanoTileType.Sleep };
const WEATHER = { label: 'Clima', tileId: BrevanoTileType.Weather };
const MUSIC = { label: 'Música', tileId: BrevanoTileType.Music };
const STEPS = { label: 'Passos', tileId: BrevanoTileType.Steps };

/** The tiles of each model, in their first order. */
const TILES: Readonly<Record<DeviceModel, readonly Omit<ShortcutTile, 'isEnabled'>[] | null>> = {
  [DEVICE_MODEL.SELA_GPS]: null,
  [DEVICE_MODEL.SELA_SPORT]: null,
  [DEVICE_MODEL.KOVA]: null,
  [DEVICE_MODEL.KOVA_VESK]: [ACTIVITIES, HEART_RATE, LAST_EXERCISE, STRESS, SLEEP, WEATHER, MUSIC],
  [DEVICE_MODEL.KOVA_VESK_GPS]: [DATA_RING, HEART_RATE, STRESS, SLEEP, WEATHER, MUSIC, STEPS, EXERCISE_MODE],
  [DEVICE_MODEL.KOVA_GPS]: null,
  [DEVICE_MODEL.TARN]: null,
  [DEVICE_MODEL.KOVA_VESK_PIRO]: null,
};

export const AVAILABLE_HIGHLIGHTS_BY_DEVICE = new GenericMapWithDefault({
  values: DEVICE_MODELS.flatMap((watch) => {
    // Null becomes an empty array, which `flatMap` flattens to nothing, so such a model gets no
    // entry instead of an entry without tiles.
    const highlights = TILES[watch];
    return highlights ? { watch, highlights } : [];
  }),
  extractKey: ({ watch }) => watch,
});
