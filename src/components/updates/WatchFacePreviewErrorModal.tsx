import type { ErrorModalType } from '@/core/constants/watchFaces';

export type WatchFacePreviewErrorModalProps = {
  isVisible: boolean;
  errorModalType: ErrorModalType;
  closeCallback: () => void;
};

/** Stands in for the component, which is still to be built. */
export const WatchFacePreviewErrorModal = (_props: WatchFacePreviewErrorModalProps) => null;
