export type GpsErrorModalProps = {
  isVisible: boolean;
  closeCallback: () => void;
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
};

/** Stands in for the component, which is still to be built. */
export const GpsErrorModal = (_props: GpsErrorModalProps) => null;
