import { picture } from 'ui-kit/base';

export const control = {
  play: picture,
  pause: picture,
  stop: picture,
  audioOn: picture,
  audioOff: picture,
};
