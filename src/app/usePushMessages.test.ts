/*
 * Catches the handlers that the hook registers and calls them with a message: each writes one
 * line, which holds the text in a debug build only.
 */
import { renderHook } from '@testing-library/react-native';
import { buildSettings } from '@/core/buildSettings';
import { pushMessages } from '@/platform/services/pushMessages';
import { usePushMessages } from './usePushMessages';

it.each([
  ['debug', true],
  ['release', false],
])('writes what a message says into the log of a %s build: %p', (env, isWritten) => {
  jest.replaceProperty(buildSettings, 'ENV', env);
  const log = jest.spyOn(console, 'log').mockImplementation();
  const hearing = [
    jest.spyOn(pushMessages, 'onBackgroundMessage'),
    jest.spyOn(pushMessages, 'onForegroundMessage'),
  ];
  renderHook(usePushMessages);
  for (const hear of hearing) {
    // The same spy serves both handlers, so it is cleared for the count to be of one alone.
    log.mockClear();
    hear.mock.lastCall?.[0]({ notification: { title: 'Oi, Marina', body: 'Seu treino espera' } });
    expect(log).toHaveBeenCalledTimes(1);
    expect(String(log.mock.lastCall).includes('Marina')).toBe(isWritten);
  }
});
