/** The metrics that the app shows of an exercise. */
export enum ACTIVITY_INFO_TYPE {
  TIME = 0,
  DISTANCE = 1,
  CALORIES = 2,
  AVERAGE_BPM = 3,
  STEPS = 4,
  ALTITUDE = 5,
  /** Distance over steps. */
  STEP_SIZE = 6,
  AVERAGE_PACE = 7,
  SPEED = 8,
  /** The lowest and the highest heart rate. */
  BPM_INTERVAL = 9,
  SWIMMING_STROKE_STYLE = 10,
  /** Laps of the pool. */
  SWIMMING_TRIPS = 11,
  POOL_SIZE = 12,
  /** How well the heart rate kept to a running plan, in percent. */
  BPM_CONTROL = 13,
  ELEVATION_GAIN = 14,
  STEPS_FREQUENCY = 15,
}

/** The metrics that a watch can show during an exercise, by the numbers that it reports and accepts: not the app's. */
export enum ACTIVITY_WATCH_INFO_TYPE {
  TIME = 2,
  CALORIES = 3,
  DISTANCE = 4,
  SWIMMING_TRIPS = 5,
  SWIMMING_STROKE_STYLE = 6,
  SWOLF = 7,
  PACE = 8,
  AVERAGE_PACE = 9,
  STEPS_FREQUENCY = 10,
  AVERAGE_BPM_AND_BPM_INTERVAL = 11,
  STEPS = 13,
  AEROBIC_TRAINING_EFFECTS = 17,
  SPEED = 19,
  AVERAGE_SPEED = 20,
  ALTITUDE = 31,
}

/** The metrics' labels, by name: `ACTIVITY_WATCH_INFO_TYPE[code]` tells that of a number. */
export const ACTIVITY_WATCH_ATRIBUTES_NAME: Readonly<Record<string, string>> = {
  TIME: 'Tempo',
  CALORIES: 'Calorias ativas',
  DISTANCE: 'Distância',
  SWIMMING_TRIPS: 'Voltas',
  SWIMMING_STROKE_STYLE: 'Estilo de braçada',
  SWOLF: 'SWOLF',
  PACE: 'Ritmo',
  AVERAGE_PACE: 'Ritmo médio',
  STEPS_FREQUENCY: 'Passos por Minuto',
  AVERAGE_BPM_AND_BPM_INTERVAL: 'Batimentos',
  STEPS: 'Passos',
  AEROBIC_TRAINING_EFFECTS: 'Efeitos de Treinamento',
  SPEED: 'Velocidade',
  AVERAGE_SPEED: 'Velocidade Média',
  ALTITUDE: 'Altitude',
} satisfies Record<keyof typeof ACTIVITY_WATCH_INFO_TYPE, string>;
