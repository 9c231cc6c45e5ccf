export interface Position {
  latitude: number;
  longitude: number;
  /** The radius in metres within which the phone is. */
  accuracy: number | null;
}

export interface PositionOptions {
  highAccuracy?: boolean;
  /** Milliseconds. */
  timeLimit: number;
}

/** Where the phone is. It asks the user nothing: without the permission, or with location off, it fails. */
export async function currentPosition({ highAccuracy, timeLimit }: PositionOptions) {
  const { Accuracy, getCurrentPositionAsync } = await import('expo-location');
  return new Promise<Position>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No position in time.')), timeLimit);
    getCurrentPositionAsync({
      accuracy: highAccuracy ? Accuracy.High : Accuracy.Balanced,
      mayShowUserSettingsDialog: false,
    })
      .then(({ coords }) => resolve(coords))
      .catch(reject)
      .finally(() => clearTimeout(timer));
  });
}
