export type ActivityErrorModalProps = {
  activityErrorType?: 'lowBattery' | 'ongoingActivity' | 'genericError';
  setActivityErrorType: (type: undefined) => void;
};

/** Stands in for the component, which is still to be built. */
export const ActivityErrorModal = (_props: ActivityErrorModalProps) => null;
