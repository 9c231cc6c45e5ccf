export type WatchFacePreviewErrorModalProps = {
  isVisible: boolean;
  closeCallback: () => void;
  errorModalType?: string;
};

/** Stands in for the component, which is still to be built. */
export const WatchFacePreviewErrorModal = (_props: WatchFacePreviewErrorModalProps) => null;
