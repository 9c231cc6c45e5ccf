import { picture } from 'ui-kit/base';

export const share = {
  mapBackground: picture,
};
