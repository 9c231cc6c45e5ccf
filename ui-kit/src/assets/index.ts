import { kitActivityAssets } from './activities';
import { kitControlAssets } from './control';
import { kitEvaluationAssets } from './evaluation';
import { kitGeneralAssets } from './general';
import { kitNavigationAssets } from './navigation';
import { kitPairingAssets } from './pairing';
import { kitToastAssets } from './toast';

/** The pictures that the kit's own components show. */
export const kitAssets = {
  general: kitGeneralAssets,
  navigation: kitNavigationAssets,
  activities: kitActivityAssets,
  control: kitControlAssets,
  evaluation: kitEvaluationAssets,
  toast: kitToastAssets,
  pairing: kitPairingAssets,
};
