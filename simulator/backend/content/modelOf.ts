import { DEVICE_MODELS, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';

/** The model that the app means by a slug. */
export const modelOf = (slug: string | null) =>
  DEVICE_MODELS.find((model) => SMART_WATCH_SLUG[model] === slug);
