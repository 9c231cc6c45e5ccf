import { BrevanoWatchFaceTransferEventStatus } from '@/bridge/codes';

/** The transfer of a watch face, as its dialogs follow it. */
export const UPLOAD_STATUS = {
  SUCCESS: BrevanoWatchFaceTransferEventStatus.STATUS_UPLOAD_SUCCESS,
  START: BrevanoWatchFaceTransferEventStatus.STATUS_UPLOAD_START,
  ERROR: BrevanoWatchFaceTransferEventStatus.STATUS_UPLOAD_GENERIC_ERROR,
  DOWNLOADING: BrevanoWatchFaceTransferEventStatus.STATUS_UPLOAD_DOWNLOADING_FILE,
  SENDING: BrevanoWatchFaceTransferEventStatus.STATUS_UPLOAD_SENDING,
  TEMPLATE_SUCCESS: 5,
} as const;

export const DISPLAY_TYPE = { CUSTOM: 'custom', FIXED: 'fixed', GALLERY: 'gallery', NONE: null } as const;

/** The most faces that a user may hold as favourites. */
export const FAVORITE_DISPLAY_LIMIT = 10;

export const Display = { UPLOAD_STATUS, DISPLAY_TYPE, FAVORITE_DISPLAY_LIMIT } as const;
