export interface Person {
  email: string;
  name: string;
}

const CANCELLED = 'Sign in action cancelled';

/** Whether an attempt failed because its user turned back. */
export const isCancellation = (error: unknown) => error instanceof Error && error.message === CANCELLED;

// No build for the stores contains it.
const dialog = process.env.EXPO_PUBLIC_TRIAL ? () => import('./signInStandInDialog') : undefined;

const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/**
 * Answers in place of the sign-ins of Google and Apple, which need accounts with them: whoever tries the app says who
 * signs in.
 */
export async function chosenPerson(provider: 'Google' | 'Apple'): Promise<Person> {
  if (!dialog) throw new Error(`${provider}'s sign-in isn't built in`);
  const email = await (await dialog()).askWho(provider);
  if (email === 'cancelled') throw new Error(CANCELLED);
  if (email === 'failed') throw new Error('Sign in failed');
  const names = email.split('@')[0]?.split(/[._]/) ?? [];
  return { email, name: names.map(capitalised).join(' ') };
}

/** Answers in place of Strava's page, which can't reach a backend in software. */
export const consentAtStrava = async () => (await dialog?.())?.askConsent();

const encoded = (value: object) =>
  btoa(
    encodeURIComponent(JSON.stringify(value)).replace(/%([0-9A-F]{2})/g, (_, code) =>
      String.fromCharCode(Number.parseInt(code, 16)),
    ),
  )
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

/** An identity token that names the person; it is signed by nobody. */
export const identityToken = (person: Person) => `${encoded({ alg: 'none' })}.${encoded(person)}.`;
