// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const watchFaces = {
  get selaSport1(): ImageSourcePropType { return require('./selaSport1.png'); },
  get selaSport2(): ImageSourcePropType { return require('./selaSport2.png'); },
  get selaSport3(): ImageSourcePropType { return require('./selaSport3.png'); },
  get addCustomImage(): ImageSourcePropType { return require('./addCustomImage.png'); },
};
