// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';
import { BackArrowVector, CloseVector, RightArrowVector } from './drawings';

// biome-ignore format: one picture a line
export const navigation = {
  BackArrowVector,
  RightArrowVector,
  CloseVector,
  // From here on the entries are image sources, to be given to the `source` of an `Image`. The
  // three above are components and are rendered, as in `<navigation.CloseVector />`, so one kind
  // can't stand in for the other.
  get forwardArrow(): ImageSourcePropType { return require('./forwardArrow.png'); },
  get forwardArrowGreen(): ImageSourcePropType { return require('./forwardArrowGreen.png'); },
  get forwardArrowBold(): ImageSourcePropType { return require('./forwardArrowBold.png'); },
  get restart(): ImageSourcePropType { return require('./restart.png'); },
  get upArrow(): ImageSourcePropType { return require('./upArrow.png'); },
  get downArrow(): ImageSourcePropType { return require('./downArrow.png'); },
  // The number is part of the key, so a caller that builds the key from a step must keep it within
  // 1 to 4; `progressBarZidaDark0` and `progressBarZidaDark5` are undefined.
  get progressBarZidaDark1(): ImageSourcePropType { return require('./progressBarZidaDark1.png'); },
  get progressBarZidaDark2(): ImageSourcePropType { return require('./progressBarZidaDark2.png'); },
  get progressBarZidaDark3(): ImageSourcePropType { return require('./progressBarZidaDark3.png'); },
  get progressBarZidaDark4(): ImageSourcePropType { return require('./progressBarZidaDark4.png'); },
  get progressBarZidaLight1(): ImageSourcePropType { return require('./progressBarZidaLight1.png'); },
  get progressBarZidaLight2(): ImageSourcePropType { return require('./progressBarZidaLight2.png'); },
  get progressBarZidaLight3(): ImageSourcePropType { return require('./progressBarZidaLight3.png'); },
  get progressBarZidaLight4(): ImageSourcePropType { return require('./progressBarZidaDark4.png'); },
  // A bitmap, unlike `RightArrowVector`, so `currentColor` has no effect on it.
  get rightArrowWithLine(): ImageSourcePropType { return require('./rightArrowWithLine.png'); },
  // Green and grey are separate files, so changing the state shown means reading another key, not
  // passing another colour.
  get phoneGreen(): ImageSourcePropType { return require('./phoneGreen.png'); },
  get watchGreen(): ImageSourcePropType { return require('./watchGreen.png'); },
  get phoneGrey(): ImageSourcePropType { return require('./phoneGrey.png'); },
  get watchGrey(): ImageSourcePropType { return require('./watchGrey.png'); },
};
