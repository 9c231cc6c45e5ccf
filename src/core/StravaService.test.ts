import { Alert, DeviceEventEmitter, Linking } from 'react-native';
import { controls as backend } from 'simulator/backend/faults';
import { takeLink } from './awaitedLinks';
import { Login } from './backend/Login';
import { buildSettings } from './buildSettings';
import { StravaService } from './StravaService';

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await Login.signIn('demo@orvalen.example', 'Orvalen2026');
  await StravaService.saveUserStravaTokens('refresh', 'access', 1900000000);
});

it('tells when the backend may still publish exercises after the user ended the link', async () => {
  backend.disturb({ path: '/stravaToken', status: 500 });
  await expect(StravaService.deauthorization()).rejects.toBeDefined();
  expect(await StravaService.getUserStravaTokens()).toMatchObject({ accessToken: 'access' });
});

it('ends the link, and has nothing to do where there is none', async () => {
  await StravaService.deauthorization();
  await expect(StravaService.getUserStravaTokens()).rejects.toBeDefined();
  await StravaService.deauthorization();
});

it('ends the link also where Strava is silent', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(buildSettings, 'STRAVA_URL', 'https://strava.example');
  backend.disturb({ path: '/oauth/deauthorize', delay: 600_000 });
  const ended = StravaService.deauthorization().then(() => true);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await Promise.race([ended, false])).toBe(true);
  jest.useRealTimers();
});

describe('linking', () => {
  beforeEach(() => {
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  });

  /** The link that brings the user back after he has pressed the button. */
  async function linkAfter(button: string) {
    jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
      buttons?.find(({ text }) => text === button)?.onPress?.();
    });
    const link = new Promise<string>((resolve) => {
      const listener = DeviceEventEmitter.addListener('url', ({ url }) => {
        listener.remove();
        resolve(url);
      });
    });
    await StravaService.authentication();
    return link;
  }

  it.each([
    ['Autorizar', /^orvalensmartwatches:\/\/Strava\/\w+\?access_token=.+&refresh_token=.+&expires_at=\d+$/],
    ['Recusar', /^orvalensmartwatches:\/\/Strava\/access_denied$/],
  ])('without a server opens no page, and comes back through a link after "%s"', async (button, link) => {
    expect(await linkAfter(button)).toMatch(link);
    expect(takeLink('Strava')).toBe(true);
    expect(Linking.openURL).not.toHaveBeenCalled();
  });

  it("with a server opens Strava's own page", async () => {
    jest.replaceProperty(buildSettings, 'BASE_URL', 'https://api.orvalen.example');
    await StravaService.authentication();
    expect(Linking.openURL).toHaveBeenCalledWith(
      expect.stringContaining('/oauth/mobile/authorize?client_id='),
    );
  });
});
