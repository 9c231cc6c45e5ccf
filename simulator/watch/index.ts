import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import { connection } from './connection';
import './controls';
import { exercise } from './exercise';
import { phone } from './phone';
import { records } from './records';
import { settings } from './settings';
import { transfers } from './transfers';

/** Watches in software, behind the methods and events of the native watch module. */
export const simulatedWatch: NativeWatchModule = {
  addListener() {},
  removeListeners() {},
  ...connection,
  ...settings,
  ...records,
  ...exercise,
  ...transfers,
  ...phone,
};
