import type { AxiosResponse } from 'axios';
import { type BackendUser, UserMapper } from '../loggedUser';
import { saveToken } from './client';

export interface SignInAnswer {
  user: BackendUser;
  access_token: string;
  refresh_token: string;
}

/** Takes over the tokens of a user who has just signed in, and answers who it is. */
export function signedIn({ data }: AxiosResponse<SignInAnswer>) {
  saveToken(data.access_token, data.refresh_token, data.user.id);
  return UserMapper.fromApiToAppObject(data);
}
