// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const auth = {
  get login(): ImageSourcePropType { return require('./login.png'); },
  get appleIcon(): ImageSourcePropType { return require('./appleIcon.png'); },
  get appleIconWhite(): ImageSourcePropType { return require('./appleIconWhite.png'); },
  get googleIcon(): ImageSourcePropType { return require('./googleIcon.png'); },
  get userIconGreen(): ImageSourcePropType { return require('./userIconGreen.png'); },
};
