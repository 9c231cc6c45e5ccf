import { bodyOf, type Routes } from '../routes';
import { held, upload } from './heldRecords';
import { momentOf, spanOf } from './periods';

interface OxygenUpload {
  oxygenation_monitor: { registered_at: string; oxygenation: number }[];
}

export const oxygenRoutes: Routes = {
  'POST /oxygenation_monitor': (request, context) =>
    upload(
      context,
      'oxygen',
      (bodyOf<OxygenUpload>(request).oxygenation_monitor ?? []).map(({ registered_at, oxygenation }) => [
        registered_at,
        { at: momentOf(registered_at), value: oxygenation },
      ]),
    ),
  'GET /oxygenation_monitor': ({ query }, context) => ({
    status: 200,
    body: held(context, 'oxygen', spanOf(query)).map(({ at, value }) => ({
      registered_at: new Date(at).toISOString(),
      oxygenation: value,
    })),
  }),
};
