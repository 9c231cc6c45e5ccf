import { drawing, picture } from '../../base/placeholders';

export const kitNavigationAssets = {
  RightArrowVector: drawing,
  LeftArrowVector: drawing,
  CloseVector: drawing,
  BackArrowVector: drawing,
  BackArrowLargeVector: drawing,
  forwardArrowBold: picture,
};
