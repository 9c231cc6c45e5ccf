// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const control = {
  get play(): ImageSourcePropType { return require('./play.png'); },
  get pause(): ImageSourcePropType { return require('./pause.png'); },
  get stop(): ImageSourcePropType { return require('./stop.png'); },
  get audioOn(): ImageSourcePropType { return require('./audioOn.png'); },
  get audioOff(): ImageSourcePropType { return require('./audioOff.png'); },
};
