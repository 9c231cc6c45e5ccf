/** Tells every open dialog to close. */
export const CLOSE_MODAL_APP_EVENT = 'CLOSE_MODAL_APP_EVENT';

export { DeviceEventEmitter as appEventEmitter } from 'react-native';
