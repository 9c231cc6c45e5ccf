import type { AxiosResponse } from 'axios';
import { readAs, required, type Shaped, text } from '@/bridge/shape';
import { backendUser, UserMapper } from '../loggedUser';
import { saveToken } from './client';

const signInAnswer = { user: backendUser, access_token: required(text), refresh_token: text } as const;
export type SignInAnswer = Shaped<typeof signInAnswer>;

/** Takes over the tokens of a user who has just signed in, and answers who it is. */
export function signedIn({ data }: AxiosResponse<unknown>) {
  const answer = readAs(signInAnswer, data);
  saveToken(answer.access_token, answer.refresh_token, answer.user.id);
  return UserMapper.fromApiToAppObject(answer);
}
