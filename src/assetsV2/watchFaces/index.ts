import { picture } from 'ui-kit/base';

export const watchFaces = {
  selaSport1: picture,
  selaSport2: picture,
  selaSport3: picture,
  addCustomImage: picture,
};
