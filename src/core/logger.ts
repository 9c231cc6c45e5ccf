import { dayjs } from 'ui-kit/base';
import { text } from '@/bridge/shape';
import { crashReporting } from '@/platform/services/crashReporting';
import { buildSettings } from './buildSettings';
import { ENV_TYPE } from './environment';
import { Storage } from './storage';

const LOG_KEY = 'helpers-log-Logger-logData';
const LINES_BETWEEN_SAVES = 10;
const MOST_LINES = 1000;
const LINES_DROPPED = 100;

let logData: string[] = [];
let cacheCounter = 0;

function textOf(value: unknown) {
  if (value === undefined || value === null) return '';
  if (value instanceof Error || typeof value !== 'object') return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

const joined = (message: unknown, details: unknown[]) =>
  `${textOf(message)} ${details.map(textOf).join(' ')}`;

function addLine(message: unknown, details: unknown[]) {
  if (!message && details.length === 0) return;
  logData.push(`[${dayjs().format()}] ${joined(message, details)}`);
  cacheCounter += 1;
  if (cacheCounter % LINES_BETWEEN_SAVES !== 0) return;
  if (logData.length > MOST_LINES) logData.splice(0, LINES_DROPPED);
  saveCache();
}

function log(message: unknown, ...details: unknown[]) {
  const { ENV } = buildSettings;
  if (ENV === ENV_TYPE.DEBUG) console.log(message, ...details);
  if (ENV === ENV_TYPE.DEBUG || ENV === ENV_TYPE.QA) addLine(message, details);
}

function error(message: unknown, ...details: unknown[]) {
  const { ENV } = buildSettings;
  if (ENV === ENV_TYPE.DEBUG) console.error(message, ...details);
  if (ENV === ENV_TYPE.DEBUG || ENV === ENV_TYPE.QA) addLine(message, details);
  if (ENV === ENV_TYPE.QA || ENV === ENV_TYPE.QA_RELEASE || ENV === ENV_TYPE.RELEASE)
    crashReporting.recordError(new Error(joined(message, details)));
}

/** Takes up the lines of the last run. */
function loadCache() {
  Storage.getJsonData(LOG_KEY, [text]).then(
    (lines) => {
      if (lines?.length) logData = lines;
    },
    () => {},
  );
}

function saveCache() {
  Storage.persist(LOG_KEY, logData);
}

const getLogData = () => logData;

/** The app's log: on the console, in a list that testers can send, and in crash reports, as the build environment wants it. */
export const Logger = { log, error, getLogData, loadCache, saveCache };
