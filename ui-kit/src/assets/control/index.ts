import { drawing, picture } from '../../base/placeholders';

export const kitControlAssets = {
  play: picture,
  pause: picture,
  stop: picture,
  AudioOff: drawing,
  AudioOn: drawing,
};
