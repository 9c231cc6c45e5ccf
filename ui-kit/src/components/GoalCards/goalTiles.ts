import { kitGeneralAssets } from '../../assets/general';
import { APP, type AppBrand, type PaletteKey, type VectorDrawing } from '../../base';
import { formatKilometers } from '../../health/formatKilometers';

type Amount = number | null;

/** What a live exercise has measured so far. */
export type GoalValues = {
  averageBpm?: Amount;
  gpsDistanceInMeters?: Amount;
  calories?: Amount;
  /** The average time for a kilometre, in these two parts. */
  minAveragePace?: Amount;
  secondsAveragePace?: Amount;
  gpsSpeedKmH?: Amount;
  elevationGainInMeters?: Amount;
};

export type GoalTile = {
  /** A place for one more value has no texts. */
  label?: string;
  unit?: string;
  Icon: VectorDrawing;
  color: PaletteKey;
  textOf?: (values: GoalValues) => string;
};

const rounded = (amount?: Amount) => String(Math.round(amount || 0));
const paceText = ({ minAveragePace, secondsAveragePace }: GoalValues) => {
  const [minutes, seconds] = [minAveragePace, secondsAveragePace].map((part) => Math.min(part || 0, 99));
  return `${minutes}'${String(seconds).slice(0, 2)}”`;
};

const {
  AddVector,
  AverageSpeedVector,
  CalorieVector,
  ElevationVector,
  HeartVector,
  MarkerVector,
  RunningVector,
} = kitGeneralAssets;

/** The key of a place for one more value. */
export const ADD = 'add';

/** By the keys in which a user's choice is stored. */
const TILES: Partial<Record<string, GoalTile>> = {
  bpm: {
    label: 'Batimentos',
    unit: 'bpm',
    Icon: HeartVector,
    color: 'heartRate',
    textOf: ({ averageBpm }) => String(averageBpm || 0),
  },
  distance: {
    label: 'Distância',
    unit: 'km',
    Icon: MarkerVector,
    color: 'stressMedium',
    textOf: ({ gpsDistanceInMeters }) => formatKilometers(gpsDistanceInMeters || 0, 1),
  },
  calories: {
    label: 'Calorias',
    unit: 'kcal',
    Icon: CalorieVector,
    color: 'sleepScore2',
    textOf: ({ calories }) => String(calories || 0),
  },
  average_pace: { label: 'Ritmo médio', Icon: RunningVector, color: 'stressMedium', textOf: paceText },
  average_speed: {
    label: 'Velocidade média',
    unit: 'km/h',
    Icon: AverageSpeedVector,
    color: 'sleep2',
    textOf: ({ gpsSpeedKmH }) => rounded(gpsSpeedKmH),
  },
  elevation: {
    label: 'Ganho de elevação',
    unit: ' m',
    Icon: ElevationVector,
    color: 'green',
    textOf: ({ elevationGainInMeters }) => rounded(elevationGainInMeters),
  },
  [ADD]: { Icon: AddVector, color: 'primaryColor' },
};

/** Where an app's icons have other colours. */
const OWN_COLORS: Record<AppBrand, Partial<Record<string, PaletteKey>>> = {
  [APP.BREVANO]: { calories: 'secondaryColor' },
  [APP.ORVALEN]: { elevation: 'primaryColor' },
  [APP.QUENDA]: { distance: 'tertiaryColor', calories: 'secondaryColor', average_pace: 'tertiaryColor' },
  [APP.LUMEO]: {},
};

/** The tiles of those keys that there is one for. */
export const tilesOf = (keys: readonly string[], brand: AppBrand) =>
  keys.flatMap((key) => {
    const tile = TILES[key];
    return tile ? { ...tile, color: OWN_COLORS[brand][key] ?? tile.color } : [];
  });
