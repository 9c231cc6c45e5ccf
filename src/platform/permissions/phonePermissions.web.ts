import { PermissionResult } from './permissionResult';
import type { PermissionResults, PhonePermission } from './phonePermissions';

declare global {
  interface Simulator {
    /** What a test lets the phone answer in place of the browser. */
    phone?: {
      permissions?: PermissionResults;
      isLocationOn?: boolean;
      contactCount?: number;
      /** Android package ids. */
      installedApps?: string[];
      isOnWifi?: boolean;
      /** From 0 to 1. */
      batteryLevel?: number;
    };
  }
}

type BrowserPermission = { name: PermissionName; ask: () => Promise<unknown> };

/** Some browsers hide their question about notifications behind a small icon, where nobody answers it. */
const PATIENCE = 8000;

/** The permissions that a browser has too, and what makes it ask the user. */
const BROWSER_PERMISSIONS: Partial<Record<PhonePermission, BrowserPermission>> = {
  LOCATION: {
    name: 'geolocation',
    // The time limit runs from the user's answer on; a computer can take minutes to find its place.
    ask: () =>
      new Promise((resolve) => navigator.geolocation.getCurrentPosition(resolve, resolve, { timeout: 1 })),
  },
  CAMERA: {
    name: 'camera',
    ask: async () => {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of stream.getTracks()) track.stop();
    },
  },
  NOTIFICATIONS: {
    name: 'notifications',
    ask: async () =>
      Promise.race([
        Notification.requestPermission(),
        new Promise((resolve) => setTimeout(resolve, PATIENCE)),
      ]),
  },
};

const BROWSER_ANSWERS = {
  granted: PermissionResult.GRANTED,
  prompt: PermissionResult.DENIED,
  denied: PermissionResult.BLOCKED,
};

const answerOfTest = (permission: PhonePermission) => globalThis.simulator?.phone?.permissions?.[permission];

const hasCamera = async () =>
  (await navigator.mediaDevices?.enumerateDevices())?.some(({ kind }) => kind === 'videoinput');

/** What a browser has no permission for counts as granted. */
async function check(permission: PhonePermission) {
  const answer = answerOfTest(permission);
  if (answer) return answer;
  const name = BROWSER_PERMISSIONS[permission]?.name;
  if (!name) return PermissionResult.GRANTED;
  try {
    // Without one the browser asks nobody, and the question would stay open for ever.
    if (name === 'camera' && !(await hasCamera())) return PermissionResult.UNAVAILABLE;
    return BROWSER_ANSWERS[(await navigator.permissions.query({ name })).state];
  } catch {
    return PermissionResult.GRANTED;
  }
}

async function request(permissions: PhonePermission[]) {
  const results: PermissionResults = {};
  for (const permission of permissions) {
    if (!answerOfTest(permission)) await BROWSER_PERMISSIONS[permission]?.ask().catch(() => {});
    results[permission] = await check(permission);
  }
  return results;
}

export const phonePermissions = {
  check,
  request,
  /** As a present Android. */
  apiLevel: 36,
  isLocationOn: async () => globalThis.simulator?.phone?.isLocationOn ?? true,
};
