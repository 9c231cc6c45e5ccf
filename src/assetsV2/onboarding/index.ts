// Made by `npm run pictures`.
import type { ImageSourcePropType } from 'react-native';

// biome-ignore format: one picture a line
export const onboarding = {
  // The keys up to `militaryTestsLight` come in pairs, the same name ending in Dark or Light, so a
  // key can be put together from a name and one of these endings.
  get dataSyncDark(): ImageSourcePropType { return require('./dataSyncDark.png'); },
  get dataSyncLight(): ImageSourcePropType { return require('./dataSyncLight.png'); },
  get exerciseChangeDark(): ImageSourcePropType { return require('./exerciseChangeDark.png'); },
  get exerciseChangeLight(): ImageSourcePropType { return require('./exerciseChangeLight.png'); },
  get mapActivityDark(): ImageSourcePropType { return require('./mapActivityDark.png'); },
  get mapActivityLight(): ImageSourcePropType { return require('./mapActivityLight.png'); },
  get protectedDataDark(): ImageSourcePropType { return require('./protectedDataDark.png'); },
  get protectedDataLight(): ImageSourcePropType { return require('./protectedDataLight.png'); },
  // Here the watch name stands between the prefix and the ending: `navigation`, `SelaSport`,
  // `Dark`.
  get navigationSelaSportDark(): ImageSourcePropType { return require('./navigationSelaSportDark.png'); },
  get navigationSelaSportLight(): ImageSourcePropType { return require('./navigationSelaSportLight.png'); },
  get chargingDark(): ImageSourcePropType { return require('./chargingDark.png'); },
  get chargingLight(): ImageSourcePropType { return require('./chargingLight.png'); },
  get navigationKovaDark(): ImageSourcePropType { return require('./navigationKovaDark.png'); },
  get navigationKovaLight(): ImageSourcePropType { return require('./navigationKovaLight.png'); },
  get activityRouteDark(): ImageSourcePropType { return require('./activityRouteDark.png'); },
  get activityRouteLight(): ImageSourcePropType { return require('./activityRouteLight.png'); },
  get agpsUpdateDark(): ImageSourcePropType { return require('./agpsUpdateDark.png'); },
  get agpsUpdateLight(): ImageSourcePropType { return require('./agpsUpdateLight.png'); },
  // GPS is in capitals here, but `agpsUpdateDark` and `navigationKovaGpsDark` write it otherwise,
  // and a key in the wrong case reads as undefined.
  get integratedGPSDark(): ImageSourcePropType { return require('./integratedGPSDark.png'); },
  get integratedGPSLight(): ImageSourcePropType { return require('./integratedGPSLight.png'); },
  // Matching on the start `navigationKova` alone would find these two as well as the plain Kova
  // pair.
  get navigationKovaGpsDark(): ImageSourcePropType { return require('./navigationKovaGpsDark.png'); },
  get navigationKovaGpsLight(): ImageSourcePropType { return require('./navigationKovaGpsLight.png'); },
  get militaryTestsDark(): ImageSourcePropType { return require('./militaryTestsDark.png'); },
  get militaryTestsLight(): ImageSourcePropType { return require('./militaryTestsLight.png'); },
  // This pair ends in nothing and in Clear, so adding Dark or Light to `navigationTarn` finds no
  // picture. Both are GIFs, which React Native plays on Android only when Fresco's GIF support is
  // in the build.
  get navigationTarn(): ImageSourcePropType { return require('./navigationTarn.gif'); },
  get navigationTarnClear(): ImageSourcePropType { return require('./navigationTarnClear.gif'); },
};
