import { drawing, picture } from '../../base/placeholders';

export const kitActivityAssets = {
  ArrowVector: drawing,
  quickActivityRun: picture,
  aerobic: picture,
  o2Icon: picture,
  recoveryTime: picture,
  watchGrey: picture,
  phoneGrey: picture,
  dailyActivities: picture,
  effortGreen: picture,
};
