/*
 * Renders the whole entry component on a fake clock and checks what is seen at which moment of the
 * start: the splash, then the sign-in or the signed-in user's screens. Storage, links and server
 * answers are replaced where a case needs them slow, broken or absent. Screens may be drawn while
 * the splash still covers them, so the checks distinguish what is mounted from what is visible.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { controls as backend } from 'simulator/backend/faults';
import { sleep } from '@/core/async';
import { apiV4 } from '@/core/backend/client';
import { TOKEN_KEYS } from '@/core/constants/account';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { setUpPhone } from '../../test/syncingApp';
import { pass, passInSteps } from '../../test/time';
import { EntryApp } from './EntryApp';

const splash = () => screen.queryByLabelText('Orvalen Smartwatches');
/**
 * With hidden: true it also finds a button that is mounted but hidden from accessibility, as
 * behind the splash; that is how the tests tell drawn ahead from shown.
 */
const signInButton = (options?: { hidden: boolean }) => screen.queryByText('Continuar com e-mail', options);

/** Starts the app on a phone that takes this long to load it. */
async function start(loadingTime = 0) {
  render(<EntryApp />);
  // Advancing synchronously lets no promise continue in between, as on a phone that is busy
  // loading. The pass(0) after it lets them catch up.
  act(() => jest.advanceTimersByTime(loadingTime));
  await pass(0);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  await AsyncStorage.clear();
});

describe('start', () => {
  it('does nothing when the phone starts the app without a screen', async () => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    const loadLog = jest.spyOn(Logger, 'loadCache');
    render(<EntryApp isHeadless />);
    expect(screen.toJSON()).toBeNull();
    expect(listen).not.toHaveBeenCalled();
    expect(loadLog).not.toHaveBeenCalled();
  });

  it.each([
    [0, null, true],
    [2500, null, true],
    [0, 'http://localhost:8081/Login', true],
    [0, 'orvalensmartwatches://loginApple/params?access_token=a', false],
    [0, 'http://localhost:8081/loginApple/params?access_token=a', false],
  ])(
    'shows the sign-in three seconds after the first view (loading for %d ms, link %s, drawn ahead: %s)',
    async (loadingTime, link, isDrawnAhead) => {
      jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
      await start(loadingTime);
      // The three seconds count from the first render, not from the end of loading: after 2500 ms
      // of loading, 499 remain here, and the single millisecond below ends the splash.
      await pass(2999 - loadingTime);
      expect(splash()).toBeOnTheScreen();
      expect(signInButton()).toBeNull();
      expect(signInButton({ hidden: true }) !== null).toBe(isDrawnAhead);
      await pass(1);
      expect(splash()).toBeNull();
      expect(signInButton()).toBeOnTheScreen();
    },
  );

  it.each([0, 2500, 4000])(
    'leads a signed-in user from the splash straight to his screens (loading for %d ms)',
    async (loadingTime) => {
      // The stored user and token have to be enough to lead inside, as the request below gets no
      // answer at all.
      await Storage.storeData(TOKEN_KEYS.LOGGED_USER, '{"id":1}');
      await Storage.storeData(TOKEN_KEYS.ACCESS_TOKEN, 'token');
      // The server takes its time.
      jest.spyOn(apiV4, 'get').mockReturnValue(new Promise(() => {}));
      await start(loadingTime);
      // The splash lasts until 3000 ms, or 2000 ms past the loading if that is later: 3000, 4500
      // and 6000 ms for the three cases. Up to then neither the sign-in nor the connection screen
      // may show through.
      for (let time = loadingTime; time < Math.max(3000, loadingTime + 2000); time += 100) {
        expect(splash()).toBeOnTheScreen();
        expect(signInButton({ hidden: true })).toBeNull();
        expect(screen.queryByText('Iniciar conexão')).toBeNull();
        await pass(100);
      }
      expect(splash()).toBeNull();
      expect(globalThis.simulator.currentRoute()).toBe('PermissionsIntro');
    },
  );

  it('draws the home screen ahead, and lets its dialog wait until that is seen', async () => {
    await setUpPhone();
    await Storage.storeJsonData('usePermissionContext-hasBeenThroughFirstPermissionsOnce', true);
    await start();
    // At 2750 ms the home screen is mounted behind the splash. At 4250 the splash is gone but the
    // dialog isn't even mounted; by 4750 it is shown.
    await passInSteps(2750);
    expect(screen.getByText('Destaques', { hidden: true })).toBeOnTheScreen();
    await passInSteps(1500);
    expect(splash()).toBeNull();
    expect(screen.queryByText('O modo claro chegou!', { hidden: true })).toBeNull();
    await passInSteps(500);
    expect(screen.getByText('O modo claro chegou!')).toBeOnTheScreen();
  });

  it('leads from the password straight inside, however slow the storage is', async () => {
    const press = async (name: string) => {
      fireEvent.press(screen.getByRole('button', { name }));
      await pass(500);
    };
    await start();
    await pass(3000);
    await press('Continuar com e-mail');
    fireEvent.changeText(screen.getByPlaceholderText('Email'), 'demo@orvalen.example');
    await press('Continuar');
    fireEvent.changeText(screen.getByPlaceholderText('Senha'), 'Orvalen2026');
    backend.disturb({ path: '/legal_infos', delay: 700 });
    jest.mocked(AsyncStorage.setItem).mockImplementation(() => sleep(2000));
    await press('Continuar');
    // The press has already passed 500 ms, so the count starts there. The inside must be reached
    // at 2000 ms, when a single write ends; two writes in a row would take 4000.
    for (let time = 500; time < 2000; time += 100) {
      expect(screen.getByLabelText('Carregando')).toBeOnTheScreen();
      expect(signInButton()).toBeNull();
      await pass(100);
    }
    expect(globalThis.simulator.currentRoute()).toBe('PermissionsIntro');
  });

  it.each([
    ['stored values are unreadable', async () => '{"half'],
    ['the storage fails', () => Promise.reject(new Error('disk broken'))],
  ])('shows the app although %s', async (_, read) => {
    // Applies to each read, not just the first, so the start has to manage without any stored
    // value and still keep its three seconds.
    jest.mocked(AsyncStorage.getItem).mockImplementation(read);
    await start();
    await pass(3000);
    expect(signInButton()).toBeOnTheScreen();
  });
});
