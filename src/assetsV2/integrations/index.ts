import { picture } from 'ui-kit/base';

export const integrations = {
  integration: picture,
  appleHealth: picture,
  googleHealth: picture,
  strava: picture,
};
