import { expo } from '../../app.json';

/** The version that the stores and the user see. */
export const appVersion = expo.version;
