import { picture } from 'ui-kit/base';

export const sportPlan = {
  km3: picture,
  km5: picture,
  km10: picture,
  hrControl: picture,
};
