import { orWhenMissing } from './backend/answers';
import { Strava, storedTokens } from './backend/Strava';

function logged(line: string) {
  return (error: unknown): never => {
    console.log(line);
    throw error;
  };
}

/** The link between the user's account and Strava. */
export const StravaService = {
  saveUserStravaTokens: (refreshToken: string, accessToken: string, expiresAt: string | number) =>
    Strava.saveUserStravaTokens({ accessToken, refreshToken, expiresAt }).catch(
      logged('saveUserStravaTokens'),
    ),

  getUserStravaTokens: () => Strava.getUserStravaTokens().catch(logged('getUserStravaTokens')),

  authentication: (left?: AbortSignal) => Strava.authentication(left),

  /** Fails while the backend may still publish the user's exercises. */
  async deauthorization() {
    const tokens = await storedTokens.read().catch(orWhenMissing(undefined));
    if (!tokens) return;
    await storedTokens.remove().catch(orWhenMissing(undefined));
    // Without its tokens the backend publishes nothing, whatever Strava answers.
    await Strava.deauthorization(tokens.accessToken).catch(() => {});
  },
};
