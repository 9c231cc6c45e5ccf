import type { BackendUser } from '@/core/loggedUser';
import type { BackendAnswer, BackendRequest } from './http';

/** Plain data: the keeper stores it as it stands. */
export interface Account {
  /** As the backend's answers name the user. */
  user: BackendUser;
  /** None of whoever signed up through Google or Apple and hasn't chosen one yet. */
  password?: string;
  /** The code that the e-mail address was sent hasn't been entered yet. */
  unconfirmed?: boolean;
  /** The address that the user is moving to. */
  newEmail?: string;
  /** What each kind of request keeps of the account, reached through `recordsOf`. */
  records: Record<string, unknown>;
}

export interface PublicContext {
  now: Date;
  /** The parts of the path that the pattern names: `id` of "GET /exercises/:id". */
  params: Record<string, string>;
}

export interface RouteContext extends PublicContext {
  /** Of the signed-in user. What a route changes in it is kept. */
  account: Account;
}

export type Route<Context = RouteContext> = (
  request: BackendRequest,
  context: Context,
) => BackendAnswer | Promise<BackendAnswer>;

/** From "METHOD /path" to what answers it; ":name" stands for one part of the path. */
export type Routes<Context = RouteContext> = Record<string, Route<Context>>;

/** The account's records of a kind, to read and to change; `initial` is what an account without any begins with. */
export function recordsOf<Records extends object>(account: Account, kind: string, initial: Records): Records {
  account.records[kind] ??= initial;
  return account.records[kind] as Records;
}

/** The body as the app sends it to this path; nothing stands in for a member that is missing. */
export const bodyOf = <Body extends object>({ body }: BackendRequest) => (body ?? {}) as Partial<Body>;

/** The title is what the app shows to its user. */
export const refusal = (status: number, title: string): BackendAnswer => ({ status, body: { title } });

export const DONE: BackendAnswer = { status: 204 };
