import { inTime, run } from '@/core/async';
import { asError } from '@/core/reasonOf';
import { writtenFile } from '@/platform/files/writtenFile';
import { crashReporting } from '@/platform/services/crashReporting';
import { Smartwatch } from '@/watch/Smartwatch';

const NAME = 'OrvalenLogs.zip';
/** Milliseconds. */
const PATIENCE = 10000;

/** Answers the path to which the watch module has written its logs. Without one the message goes out alone. */
export async function writeLogArchive() {
  const written = run(async () => Smartwatch.shareLogs(NAME, false));
  try {
    const path = await inTime(written, PATIENCE);
    return path && writtenFile(path).exists ? path : undefined;
  } catch (error) {
    // What comes too late would stay on the phone.
    written.then((path) => path && deleteLogFile(path)).catch(() => {});
    crashReporting.recordError(asError(error), 'Erro ao gerar arquivo de log (shareLogs)');
  }
}

export const attachmentOf = (path: string) => ({
  uri: writtenFile(path).uri,
  name: NAME,
  type: 'application/zip',
});

export function deleteLogFile(path: string) {
  try {
    writtenFile(path).delete();
  } catch (error) {
    crashReporting.recordError(asError(error), `Erro ao deletar arquivo de log: ${path}`);
  }
}
