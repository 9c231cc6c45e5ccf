// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';
import { ArrowVector } from './drawings';

// biome-ignore format: one picture a line
export const kitActivityAssets = {
  ArrowVector,
  get quickActivityRun(): ImageSourcePropType { return require('./quickActivityRun.png'); },
  get aerobic(): ImageSourcePropType { return require('./aerobic.png'); },
  get o2Icon(): ImageSourcePropType { return require('./o2Icon.png'); },
  get recoveryTime(): ImageSourcePropType { return require('./recoveryTime.png'); },
  get watchGrey(): ImageSourcePropType { return require('./watchGrey.png'); },
  get phoneGrey(): ImageSourcePropType { return require('./phoneGrey.png'); },
  get dailyActivities(): ImageSourcePropType { return require('./dailyActivities.png'); },
  get effortGreen(): ImageSourcePropType { return require('./effortGreen.png'); },
};
