import type { ErrorModalType } from '@/core/constants/watchFaces';
import type { WatchFace } from '@/stores/displayGallery/faces';

export type WatchFacePreviewModalProps = {
  isVisible: boolean;
  watchFaceData?: WatchFace;
  closeCallback: () => void;
  /** After a face came to the watch, or left it. */
  onSuccess: () => void;
  setErrorModalType: (type: ErrorModalType) => void;
};

/** Stands in for the component, which is still to be built. */
export const WatchFacePreviewModal = (_props: WatchFacePreviewModalProps) => null;
