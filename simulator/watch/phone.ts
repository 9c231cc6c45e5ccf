/*
 * Answers for the phone itself: its rights, its camera, its logs and its toasts. The checks and
 * requests share the one `permissions` object, so a right that a request grants shows in the next
 * check, and other modules can import the object to set an answer beforehand. Requests show no
 * dialog here: they write the grant at once.
 */
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { PermissionResult } from '@/platform/permissions/permissionResult';
import { offerWritten, pathOfWritten } from '../files';
import { answer, emit } from './answers';
import { showToast } from './showToast';

/** What the phone answers about the rights that the watch module asks for itself. */
export const permissions = {
  readNotifications: true,
  drawOverOtherApps: true,
  ignoreBatteryOptimizations: true,
  backgroundLocation: 'granted' as PermissionResult,
  /** Nothing until the user was asked. */
  healthData: undefined as boolean | undefined,
};

const HEALTH_DATA = ['Passos', 'Batimentos', 'Sono', 'Calorias ativas', 'Oxigenação', 'Exercícios'];

/**
 * One flag stands for the six labels, so they are authorized together or not at all; `undefined`
 * reads as false.
 */
const healthData = () =>
  HEALTH_DATA.map((permissionLabel) => ({ permissionLabel, authorized: Boolean(permissions.healthData) }));

/** The module writes no logs: a ZIP archive without a file in it is its closing record alone. */
const EMPTY_ARCHIVE = new Uint8Array([0x50, 0x4b, 5, 6, ...new Uint8Array(18)]);

export const phone = {
  openCameraMode: () => answer(() => emit('open-camera-mode', null)),
  closeCameraMode() {},
  openNativeCamera() {},

  checkIsNotificationServiceEnabled: async () => permissions.readNotifications,
  isIgnoringBatteryOptimizations: async () => ({
    isIgnoringBatteryOptimizations: permissions.ignoreBatteryOptimizations,
  }),
  showBatteryOptimizationsActivity() {
    permissions.ignoreBatteryOptimizations = true;
  },
  checkIosBackgroundLocationPermission: async () => permissions.backgroundLocation,
  checkDrawOverlaysPermission: async () => permissions.drawOverOtherApps,
  requestDrawOverlaysPermission() {
    permissions.drawOverOtherApps = true;
  },
  haveHCpermissionsBeenRequested: async () => permissions.healthData !== undefined,
  async requestHCpermissions() {
    // Fills in a grant only where nothing was decided: `undefined` becomes true, but a `false` set
    // beforehand stays a refusal.
    permissions.healthData ??= true;
    return healthData();
  },
  getHCpermissionsStatus: async () => healthData(),

  async shareLogs(archiveName, share) {
    const path = pathOfWritten(archiveName, EMPTY_ARCHIVE);
    // Without `share` the caller gets the path of the written file; otherwise the file is offered
    // first, and the answer is a text.
    if (!share) return path;
    await offerWritten(path, archiveName);
    return 'Logs compartilhados';
  },
  showToast: ({ message }) => showToast(message),
} satisfies Partial<NativeWatchModule>;
