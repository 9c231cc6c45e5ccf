import { flag, required } from '@/bridge/shape';
import { backendUser, type LoggedUser, UserMapper } from '../loggedUser';
import { body, bodyAs, failedAnswer, isMissing, nothing, titleText, whole } from './answers';
import { apiV4, SLOW, WITH_REFRESH_TOKEN } from './client';
import { signedIn } from './signedIn';

export const User = {
  updateUserProfile: (user: Partial<LoggedUser>) =>
    apiV4
      .put('/user', UserMapper.fromAppObjectToUpdateApiObject(user))
      .then(bodyAs({ user: backendUser }), failedAnswer)
      .then(UserMapper.fromApiToAppObject),

  updateUserProfilePicture: (profile_picture: string) =>
    apiV4.post('user/upload_profile_picture', { profile_picture }).then(whole, failedAnswer),

  updateUserSmartWatchPaired: (smart_watch_slug: string, new_pairing?: boolean) =>
    apiV4.post('/user/smart_watch_paired', { smart_watch_slug, new_pairing }).then(nothing),

  signUp: (name: string, email: string, password: string) =>
    apiV4.post('/user', { name, email, password, use_email_token: true }, SLOW).then(body, failedAnswer),

  resendConfirmation: (email: string) =>
    apiV4.post('/user/confirmations/resend', { email, use_email_token: true }).then(body, failedAnswer),

  deleteUserAccount: () => apiV4.delete('/users', SLOW).then(nothing, failedAnswer),

  /** Asked with its user's own token: his address may be another by now. */
  isAccountGone: () => apiV4.get('/users/profile').then(() => false, isMissing),

  getUserInfos: () =>
    apiV4
      .get('/users/profile')
      .then(bodyAs(backendUser), titleText)
      .then((user) => UserMapper.fromApiToAppObject({ user })),

  updateUserPassword: (password: string) =>
    apiV4.post('/user/password', { password }, SLOW).then(body, titleText),

  hasCredentials: () => apiV4.get('/user/has_credentials').then(bodyAs(required(flag))),

  /** A 400 means that the address is taken. */
  changeUserEmail: (new_email: string) => apiV4.post('/user/change_email', { new_email }, SLOW).then(nothing),

  /** A 404 means a wrong code. */
  changeUserEmailVerify: (token: string) =>
    apiV4.post('/user/change_email_verify', { token }, { ...SLOW, ...WITH_REFRESH_TOKEN }).then(signedIn),

  /** A 404 means a wrong code. */
  validateToken: (email: string, token: string) =>
    apiV4.post('/user/confirmations/verify', { email, token }).then(nothing),
};
