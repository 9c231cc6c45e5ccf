import type { ErrorModalType } from '@/core/constants/watchFaces';
import type { PhotoFace } from '@/stores/displayGallery/faces';

export type CustomWatchFacePreviewModalProps = {
  isVisible: boolean;
  /** The slot's face as it is stored, or a new one whose photo was just chosen. */
  watchFaceData?: PhotoFace;
  /** Hears whether the face was sent. */
  closeCallback: (isSent: boolean) => void;
  onDelete: () => void;
  setErrorModalType: (type: ErrorModalType) => void;
};

/** Stands in for the component, which is still to be built. */
export const CustomWatchFacePreviewModal = (_props: CustomWatchFacePreviewModalProps) => null;
