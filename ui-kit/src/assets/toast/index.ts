import { drawing, picture } from '../../base/placeholders';

export const kitToastAssets = {
  alert: picture,
  SuccessCheckSvg: drawing,
  SuccessCheckBrevanoSvg: drawing,
};
