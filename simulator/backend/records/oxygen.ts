/*
 * Stores oxygen readings and lists those between the query's start and end, oldest first. On
 * upload the `registered_at` text serves as the id in the answer, while its milliseconds become
 * the moment under which the reading is kept.
 */
import { aMoment, aNumber, taking } from '../demands';
import type { Routes } from '../routes';
import { held, upload } from './heldRecords';
import { momentOf, spanOf } from './periods';

const UPLOAD = { oxygenation_monitor: [{ registered_at: aMoment, oxygenation: aNumber }] } as const;

export const oxygenRoutes: Routes = {
  'POST /oxygenation_monitor': taking(UPLOAD, ({ oxygenation_monitor }, context) =>
    upload(
      context,
      'oxygen',
      oxygenation_monitor.map(({ registered_at, oxygenation }) => [
        registered_at,
        { at: momentOf(registered_at), value: oxygenation },
      ]),
    ),
  ),
  'GET /oxygenation_monitor': ({ query }, context) => ({
    status: 200,
    body: held(context, 'oxygen', spanOf(query)).map(({ at, value }) => ({
      registered_at: new Date(at).toISOString(),
      oxygenation: value,
    })),
  }),
};
