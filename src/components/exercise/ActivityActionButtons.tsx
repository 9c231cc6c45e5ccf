export type ActivityActionButtonsProps = {
  activityPaused: boolean;
  pauseActivity: () => void;
  resumeActivity: () => void;
  stopAndSaveData: () => void;
  enableVoice?: boolean;
  voiceEnableOrDisable?: () => void;
  disabled?: boolean;
};

/** Stands in for the component, which is still to be built. */
export const ActivityActionButtons = (_props: ActivityActionButtonsProps) => null;
