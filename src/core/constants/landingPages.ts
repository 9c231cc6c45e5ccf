import { buildSettings } from '../buildSettings';

/** What the QR codes of a vendor's watches begin with, by its SDK. */
export const LANDING_PAGES = { IDO: buildSettings.IDO_LANDING_PAGE, UTERT: buildSettings.UTERT_LANDING_PAGE };
