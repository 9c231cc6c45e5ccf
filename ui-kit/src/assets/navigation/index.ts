// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';
import {
  BackArrowLargeVector,
  BackArrowVector,
  CloseVector,
  LeftArrowVector,
  RightArrowVector,
} from './drawings';

// biome-ignore format: one picture a line
export const kitNavigationAssets = {
  RightArrowVector,
  LeftArrowVector,
  CloseVector,
  BackArrowVector,
  BackArrowLargeVector,
  get forwardArrowBold(): ImageSourcePropType { return require('./forwardArrowBold.png'); },
};
