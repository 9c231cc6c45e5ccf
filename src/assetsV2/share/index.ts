// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const share = {
  get mapBackground(): ImageSourcePropType { return require('./mapBackground.png'); },
};
