// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const notificationsHelp = {
  get android1(): ImageSourcePropType { return require('./android1.png'); },
  get ios1(): ImageSourcePropType { return require('./ios1.png'); },
  get ios2(): ImageSourcePropType { return require('./ios2.png'); },
};
