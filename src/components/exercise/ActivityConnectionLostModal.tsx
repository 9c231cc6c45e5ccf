export type ActivityConnectionLostModalProps = {
  abortAndSaveData: () => void;
};

/** Stands in for the component, which is still to be built. */
export const ActivityConnectionLostModal = (_props: ActivityConnectionLostModalProps) => null;
