// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const sportPlan = {
  get km3(): ImageSourcePropType { return require('./km3.png'); },
  get km5(): ImageSourcePropType { return require('./km5.png'); },
  get km10(): ImageSourcePropType { return require('./km10.png'); },
  get hrControl(): ImageSourcePropType { return require('./hrControl.png'); },
};
