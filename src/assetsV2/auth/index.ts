import { picture } from 'ui-kit/base';

export const auth = {
  login: picture,
  appleIcon: picture,
  appleIconWhite: picture,
  googleIcon: picture,
  userIconGreen: picture,
};
