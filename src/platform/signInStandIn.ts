interface Person {
  email: string;
  name: string;
}

/**
 * Who answers in place of the sign-in of Google and Apple, which need accounts with them: a person, or how the
 * attempt ends without one.
 */
export const signInStandIn: { outcome: Person | 'cancelled' | 'failed' } = {
  outcome: { email: 'bia.ramos@orvalen.example', name: 'Bia Ramos' },
};

const encoded = (value: object) =>
  btoa(
    encodeURIComponent(JSON.stringify(value)).replace(/%([0-9A-F]{2})/g, (_, code) =>
      String.fromCharCode(Number.parseInt(code, 16)),
    ),
  )
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

export const CANCELLED = 'Sign in action cancelled';

export function chosenPerson() {
  const { outcome } = signInStandIn;
  if (outcome === 'cancelled') throw new Error(CANCELLED);
  if (outcome === 'failed') throw new Error('Sign in failed');
  return outcome;
}

/** An identity token that names the person; it is signed by nobody. */
export const identityToken = (person: Person) => `${encoded({ alg: 'none' })}.${encoded(person)}.`;
