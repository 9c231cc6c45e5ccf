// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const watches = {
  // A key is the watch name followed by the view, such as `selaGps` and `Front`. Not every watch
  // has every view, so a built key can be undefined.
  get selaGpsFront(): ImageSourcePropType { return require('./selaGpsFront.png'); },
  get selaSportFront(): ImageSourcePropType { return require('./selaSportFront.png'); },
  get kovaFront(): ImageSourcePropType { return require('./kovaFront.png'); },
  get kovaVeskFront(): ImageSourcePropType { return require('./kovaVeskFront.png'); },
  get kovaGpsFront(): ImageSourcePropType { return require('./kovaGpsFront.png'); },
  get kovaGpsSideways(): ImageSourcePropType { return require('./kovaGpsSideways.png'); },
  get selaSportSideways(): ImageSourcePropType { return require('./selaSportSideways.png'); },
  get selaGpsSideways(): ImageSourcePropType { return require('./selaGpsSideways.png'); },
  get kovaSideways(): ImageSourcePropType { return require('./kovaSideways.png'); },
  get kovaVeskSideways(): ImageSourcePropType { return require('./kovaVeskSideways.png'); },
  // The one Confirm picture of the group; no other watch has a key with this ending.
  get selaGpsSidewaysConfirm(): ImageSourcePropType { return require('./selaGpsSidewaysConfirm.png'); },
  // The 3dRotation entries are GIFs, while Front and Sideways are PNGs. `selaGps`, `kovaVeskPiro`
  // and `kovaVeskGps` have no rotation.
  get kova3dRotation(): ImageSourcePropType { return require('./kova3dRotation.gif'); },
  get kovaGps3dRotation(): ImageSourcePropType { return require('./kovaGps3dRotation.gif'); },
  get selaSport3dRotation(): ImageSourcePropType { return require('./selaSport3dRotation.gif'); },
  get tarnFrontBlank(): ImageSourcePropType { return require('./tarnFrontBlank.png'); },
  // The f is small here, but capital in `tarnFrontBlank`: building `tarn` + `Front` gives
  // undefined.
  get tarnfront(): ImageSourcePropType { return require('./tarnfront.png'); },
  get tarnSideways(): ImageSourcePropType { return require('./tarnSideways.png'); },
  get tarn3dRotation(): ImageSourcePropType { return require('./tarn3dRotation.gif'); },
  get kovaVesk3dRotation(): ImageSourcePropType { return require('./kovaVesk3dRotation.gif'); },
  // FrontBlank exists for `tarn`, `kovaVesk`, `kovaVeskPiro` and `kovaVeskGps` only.
  get kovaVeskFrontBlank(): ImageSourcePropType { return require('./kovaVeskFrontBlank.png'); },
  get kovaVeskHighlights(): ImageSourcePropType { return require('./kovaVeskHighlights.gif'); },
  // `kovaVesk` also begins the Piro and Gps names, and `kova` begins all of these, so code that
  // finds a watch by the start of a key must try the longest name first.
  get kovaVeskPiroFront(): ImageSourcePropType { return require('./kovaVeskPiroFront.png'); },
  get kovaVeskPiroFrontBlank(): ImageSourcePropType { return require('./kovaVeskPiroFrontBlank.png'); },
  get kovaVeskPiroSideways(): ImageSourcePropType { return require('./kovaVeskPiroSideways.png'); },
  get kovaVeskGpsFront(): ImageSourcePropType { return require('./kovaVeskGpsFront.png'); },
  get kovaVeskGpsFrontBlank(): ImageSourcePropType { return require('./kovaVeskGpsFrontBlank.png'); },
  get kovaVeskGpsSideways(): ImageSourcePropType { return require('./kovaVeskGpsSideways.png'); },
  // The counterpart of `kovaVeskHighlights`, also a GIF, told apart by Clear and not by Light.
  get kovaVeskHighlightsClear(): ImageSourcePropType { return require('./kovaVeskHighlightsClear.gif'); },
};
