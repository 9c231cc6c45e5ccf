import { buildSettings } from '@/core/buildSettings';
import { ENV_TYPE } from '@/core/environment';

/** Health records are for a developer's console only: never for `Logger`, whose lines testers send to support. */
export function printRecords(line: string, records: unknown) {
  if (buildSettings.ENV === ENV_TYPE.DEBUG) console.log(line, records);
}
