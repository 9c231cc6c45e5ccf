import type { Definitions } from './definitions';

export const API_LEVEL = 35;

/** The user allows whatever he is asked. What the manifest doesn't name Android refuses without asking him. */
export function makePermissions({ permissions }: Definitions, report: (problem: string) => void) {
  function isAllowed(name: string) {
    const lastLevel = permissions.get(name);
    if (!lastLevel) report(`The app asks for ${name}, which its manifest doesn't name.`);
    return Number(lastLevel) >= API_LEVEL;
  }
  const answerTo = (name: string) => (isAllowed(name) ? 'granted' : 'never_ask_again');
  return {
    checkPermission: async (name: string) => isAllowed(name),
    requestPermission: async (name: string) => answerTo(name),
    requestMultiplePermissions: async (names: string[]) =>
      Object.fromEntries(names.map((name) => [name, answerTo(name)])),
  };
}
