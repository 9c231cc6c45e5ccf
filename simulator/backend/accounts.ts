/*
 * Answers the simulator's requests about accounts: signing up and in, confirming by code,
 * refreshing tokens, changing the profile and deleting it. Handlers are found by method and path
 * in two tables: the public ones work out the account from the request, the others get it in their
 * context. Both change the shared `state` in place and leave tokens to the sessions module. An
 * account made with a password must have its address confirmed by a code before it can sign in
 * with that password.
 */
import type { BackendUser } from '@/core/loggedUser';
import { aDay, aFlag, aNumber, anyOf, aText, ifGiven, orNull, taking } from './demands';
import type { BackendAnswer } from './http';
import { type Account, bodyOf, DONE, type PublicContext, type Routes, refusal } from './routes';
import { isNewestRefreshToken, openSession, refreshableSession, refreshedTokens } from './sessions';
import { state } from './state';

/** Capitals make no other address. */
const plain = (email: string) => email.trim().toLowerCase();

const accountOf = (email = '') => state.accounts.find(({ user }) => plain(user.email) === plain(email));

function createAccount(details: Omit<Account, 'user' | 'records'>, name: string, email: string) {
  // The tokens of a deleted account must never be another's.
  const ids = [...state.accounts.map(({ user }) => user.id), ...state.sessions.map(({ userId }) => userId)];
  // The id is one above the highest known, and 1001 at least. With accounts 1000 and 1001 and a
  // session left by a deleted 1002, it is 1003.
  const user: BackendUser = {
    id: String(Math.max(1000, ...ids.map(Number)) + 1),
    name,
    email: email.trim(),
    // Every road to a new account goes over the legal texts.
    terms_and_policy_version: String(state.legalVersion),
  };
  const account: Account = { ...details, user, records: {} };
  state.accounts.push(account);
  return account;
}

/** "Sends" a code: it is to be read in the console of a debug build, and at `simulator.backend.codes`. */
function sendCode(email: string) {
  // Padded to five digits, so 42 becomes "00042". Codes are compared as text, zeros included.
  const code = String(Math.floor(Math.random() * 100_000)).padStart(5, '0');
  // One code is kept for each address: a new one replaces the last.
  state.codes[plain(email)] = code;
  if (process.env.EXPO_PUBLIC_ENV === 'debug') console.info(`Código para ${email}: ${code}`);
}

/** A code stays good until the next one: the app sends it again when a later step of the same road failed. */
const isCodeOf = (email: string, code: string | undefined) =>
  code !== undefined && state.codes[plain(email)] === code;

const WRONG_CODE = refusal(404, 'Código incorreto.');

const EXPIRED = refusal(401, 'Sua sessão expirou. Entre novamente.');

const DELETED = refusal(404, 'Esta conta não existe mais.');

const TAKEN = refusal(400, 'Email escolhido já está em uso.');

/**
 * A free address falls back to `by` and so isn't taken, and neither is the account's own. Only an
 * address of somebody else is.
 */
const isTaken = (email: string, by: Account) => (accountOf(email) ?? by) !== by;

/**
 * Opens a new session with each call and puts its tokens beside the user in one body.
 */
const signedIn = (account: Account, now: Date): BackendAnswer => ({
  status: 200,
  body: { user: account.user, ...openSession(account.user.id, now) },
});

interface Person {
  name: string;
  email: string;
}

/** Whom an identity token names. The stand-ins for Google and Apple sign none, so no signature is checked. */
function personIn(token = ''): Partial<Person> {
  // The claims are the second of the token's parts, which dots separate. They are in base64url,
  // while `atob` reads plain base64, so two characters are swapped back.
  const claims = atob((token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/'));
  // `atob` gives one character for each byte, and a letter such as "ã" takes two bytes in UTF-8.
  // Without decoding them together, names with accents would come out garbled.
  return JSON.parse(new TextDecoder().decode(Uint8Array.from(claims, (letter) => letter.charCodeAt(0))));
}

/**
 * A known address signs in to its account, however that was made, and keeps the name it has. An
 * unknown one gets an account without a password that needs no confirmation.
 */
function socialSignIn({ name = '', email }: Partial<Person>, now: Date) {
  if (!email) return refusal(401, 'Não foi possível confirmar a sua conta.');
  return signedIn(accountOf(email) ?? createAccount({}, name, email), now);
}

interface Credentials {
  email: string;
  password: string;
}

interface Confirmation {
  email: string;
  token: string;
}

export const publicAccountRoutes: Routes<PublicContext> = {
  'GET /user/exist': ({ query }) => {
    const account = accountOf(query.get('email') ?? '');
    // An unknown address gives false three times. An account made by Google or Apple sign-in has
    // no password, so `has_credentials` is false until its user sets one.
    return {
      status: 200,
      body: {
        exist: account !== undefined,
        email_confirmed: account !== undefined && !account.unconfirmed,
        has_credentials: account?.password !== undefined,
      },
    };
  },

  'POST /user': (request) => {
    const { name, email, password } = bodyOf<Person & Credentials>(request);
    if (!name || !email || !password) return refusal(422, 'Preencha nome, e-mail e senha.');
    if (accountOf(email)) return refusal(409, 'Este email já foi cadastrado anteriormente.');
    // Unconfirmed accounts are refused at sign-in until one of the confirmation routes takes the
    // code sent here.
    const { user } = createAccount({ password, unconfirmed: true }, name, email);
    sendCode(email);
    return { status: 201, body: { id: user.id } };
  },

  'POST /user/sign-in': (request, { now }) => {
    const { email, password } = bodyOf<Credentials>(request);
    const account = accountOf(email);
    // An empty password has to be refused by itself: an account without one holds undefined, which
    // would equal a password left out of the request. An unknown address gets the same answer as a
    // wrong password.
    if (!account || !password || account.password !== password)
      return refusal(401, 'E-mail ou senha incorretos.');
    // Comes after the password, so only someone who knows it learns that the account waits for its
    // code.
    if (account.unconfirmed) return refusal(403, 'Confirme o seu e-mail para entrar.');
    return signedIn(account, now);
  },

  'POST /google/sign-in': (request, { now }) =>
    socialSignIn(personIn(bodyOf<{ id_token: string }>(request).id_token), now),

  'POST /apple/sign-in': (request, { now }) => {
    const { id_token, user } = bodyOf<{
      id_token: string;
      user: { name: { firstName: string; lastName: string } };
    }>(request);
    // The name comes beside the token here, and may be missing. `join` takes undefined as nothing,
    // so a first name alone gives "Ana" once trimmed, and no `user` at all gives an empty name.
    const name = [user?.name.firstName, user?.name.lastName].join(' ').trim();
    return socialSignIn({ name, email: personIn(id_token).email }, now);
  },

  'POST /user/refresh-token': (request, { now }) => {
    const { refresh_token = '' } = bodyOf<{ refresh_token: string }>(request);
    const session = refreshableSession(refresh_token);
    if (!session) return EXPIRED;
    // Deleting an account leaves its sessions, so a token can still lead to one whose user is
    // gone. That gets an answer other than an expired session.
    if (!state.accounts.some(({ user }) => user.id === session.userId)) return DELETED;
    return { status: 200, body: refreshedTokens(session, refresh_token, now) };
  },

  'POST /user/confirmations/resend': (request) => {
    const account = accountOf(bodyOf<Confirmation>(request).email);
    if (!account) return refusal(404, 'Não encontramos uma conta com este e-mail.');
    // Doesn't ask whether the account is confirmed, as the code serves for resetting a password
    // too.
    sendCode(account.user.email);
    return { status: 200, body: {} };
  },

  'POST /user/confirmations/verify': (request) => {
    const { email = '', token } = bodyOf<Confirmation>(request);
    const account = accountOf(email);
    // A missing token is refused even where no code was ever sent. An unknown address gets the
    // same answer as a wrong code.
    if (!account || !isCodeOf(email, token)) return WRONG_CODE;
    account.unconfirmed = undefined;
    return DONE;
  },

  'POST /user/confirmations/reset-password': (request, { now }) => {
    const { email = '', token } = bodyOf<Confirmation>(request);
    const account = accountOf(email);
    if (!account || !isCodeOf(email, token)) return WRONG_CODE;
    // Whoever has the code can read the mail at this address, which confirms it as well. No
    // password changes here: the answer signs the user in, and `POST /user/password` can then set
    // a new one.
    account.unconfirmed = undefined;
    return signedIn(account, now);
  },
};

const PROFILE = {
  name: ifGiven(aText),
  profile_picture: ifGiven(orNull(aText)),
  email: ifGiven(aText),
  gender: anyOf('m', 'f', 'o'),
  birthday: orNull(aDay),
  height: orNull(aNumber),
  weight: orNull(aNumber),
  terms_and_policy_version: orNull(aText),
  step_size: { walk: orNull(aNumber), run: orNull(aNumber) },
};

export const accountRoutes: Routes = {
  'GET /users/profile': (_request, { account }) => ({ status: 200, body: account.user }),

  'PUT /user': taking({ user: PROFILE }, ({ user }, { account }) => {
    // The e-mail address changes on a road of its own.
    const { email, birthday, ...changes } = user;
    // Changes the user object in place, so fields that aren't in `changes` keep their values. A
    // birthday of "1990-05-17" is stored as "1990-05-17T00:00:00", and null stays null.
    Object.assign(account.user, changes, { birthday: birthday && `${birthday}T00:00:00` });
    return { status: 200, body: { user: account.user } };
  }),

  'POST /user/upload_profile_picture': taking(
    { profile_picture: aText },
    ({ profile_picture }, { account }) => {
      account.user.profile_picture = profile_picture;
      return { status: 200, body: { profile_picture } };
    },
  ),

  'POST /user/smart_watch_paired': taking(
    { smart_watch_slug: aText, new_pairing: ifGiven(aFlag) },
    () => DONE,
  ),

  'GET /user/has_credentials': (_request, { account }) => ({
    status: 200,
    body: account.password !== undefined,
  }),

  'POST /user/password': (request, { account }) => {
    const { password = '' } = bodyOf<Credentials>(request);
    // "marmansa" has its 8 characters but no digit and is refused; "mar3mansa" passes. A password
    // left out counts as an empty one.
    if (password.length < 8 || !/\d/.test(password))
      return refusal(422, 'A senha precisa de 8 caracteres e um número.');
    account.password = password;
    return { status: 200, body: {} };
  },

  'POST /user/change_email': (request, { account }) => {
    const { new_email } = bodyOf<{ new_email: string }>(request);
    if (!new_email || isTaken(new_email, account)) return TAKEN;
    // Only remembered for now: the old address goes on working until the code sent to the new one
    // is entered. Asking again replaces the address that waits.
    account.newEmail = new_email;
    sendCode(new_email);
    return DONE;
  },

  'POST /user/change_email_verify': (request, { account, now }) => {
    const { newEmail, user } = account;
    const { token, refresh_token } = bodyOf<Confirmation & { refresh_token: string }>(request);
    // Needs the newest refresh token of a session besides the access token that led here, and is
    // checked before the code.
    if (!isNewestRefreshToken(refresh_token)) return EXPIRED;
    if (!newEmail || !isCodeOf(newEmail, token)) return WRONG_CODE;
    // Asked a second time, because another account may have taken the address since the code was
    // sent.
    if (isTaken(newEmail, account)) return TAKEN;
    user.email = newEmail;
    // With no address waiting any more, the same code can't be used for a second change.
    account.newEmail = undefined;
    return signedIn(account, now);
  },

  'DELETE /users': (_request, { account }) => {
    // Sessions stay behind on purpose of the checks above: refreshing finds them and reports the
    // deletion, and `createAccount` skips their user ids.
    state.accounts = state.accounts.filter((other) => other !== account);
    return DONE;
  },
};
