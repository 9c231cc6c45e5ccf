export type ActivityActionModalProps = {
  modalType?: 'exerciseEnded' | 'exerciseEndedWithConnectionLost';
  setModalType: (type: undefined) => void;
};

/** Stands in for the component, which is still to be built. */
export const ActivityActionModal = (_props: ActivityActionModalProps) => null;
