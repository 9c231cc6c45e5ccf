// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';
import { SuccessCheckBrevanoSvg, SuccessCheckSvg } from './drawings';

// biome-ignore format: one picture a line
export const kitToastAssets = {
  get alert(): ImageSourcePropType { return require('./alert.png'); },
  SuccessCheckSvg,
  SuccessCheckBrevanoSvg,
};
