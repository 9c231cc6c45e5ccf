import { picture } from 'ui-kit/base';

export const notificationsHelp = {
  android1: picture,
  ios1: picture,
  ios2: picture,
};
