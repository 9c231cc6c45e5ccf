// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';
import { AudioOff, AudioOn } from './drawings';

// biome-ignore format: one picture a line
export const kitControlAssets = {
  get play(): ImageSourcePropType { return require('./play.png'); },
  get pause(): ImageSourcePropType { return require('./pause.png'); },
  get stop(): ImageSourcePropType { return require('./stop.png'); },
  AudioOff,
  AudioOn,
};
