import { watches } from '@/assetsV2/watches';
import { looksOf } from '../deviceLooks';
import { GenericMapWithDefault } from '../GenericMapWithDefault';
import { DEVICE_MODELS } from './deviceModels';
import { QR_CODE_PAGE } from './landingPages';

/** What the choice of a model shows; a watch with a QR code pairs by it. */
export const DEVICE_MODEL_INFO_MAP = new GenericMapWithDefault({
  extractKey: ({ model }) => model,
  values: DEVICE_MODELS.map((model) => {
    const { name, nameInChoice = name, sideways } = looksOf(model);
    return {
      model,
      name: nameInChoice,
      imageFront: watches[sideways],
      hasQrCode: QR_CODE_PAGE[model] !== null,
    };
  }),
});
