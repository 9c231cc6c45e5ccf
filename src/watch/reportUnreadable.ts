import { crashReporting } from '@/platform/services/crashReporting';

/** For a stored text that isn't what was stored; what can't be read at all, `Storage` reports itself. */
export function reportUnreadable(error: unknown) {
  if (error instanceof SyntaxError || error instanceof TypeError) crashReporting.recordError(error);
}
