export type WatchFacePreviewModalProps = {
  isVisible: boolean;
  closeCallback: () => void;
  watchFaceData?: object;
  onSuccess: () => void;
  setErrorModalType: (type: string) => void;
};

/** Stands in for the component, which is still to be built. */
export const WatchFacePreviewModal = (_props: WatchFacePreviewModalProps) => null;
