import { asError } from '@/core/reasonOf';
import { writtenFile } from '@/platform/files/writtenFile';
import { crashReporting } from '@/platform/services/crashReporting';
import { Smartwatch } from '@/watch/Smartwatch';

const NAME = 'OrvalenLogs.zip';

/** Answers the path to which the watch module has written its logs. Without one the message goes out alone. */
export async function writeLogArchive() {
  try {
    const path = await Smartwatch.shareLogs(NAME, false);
    return path && writtenFile(path).exists ? path : undefined;
  } catch (error) {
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
