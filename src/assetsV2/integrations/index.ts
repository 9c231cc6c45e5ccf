// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const integrations = {
  get integration(): ImageSourcePropType { return require('./integration.png'); },
  get appleHealth(): ImageSourcePropType { return require('./appleHealth.png'); },
  get googleHealth(): ImageSourcePropType { return require('./appleHealth.png'); },
  get strava(): ImageSourcePropType { return require('./strava.png'); },
};
