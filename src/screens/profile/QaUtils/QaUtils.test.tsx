/*
 * Runs the testers' tools through their buttons, with a signed-in user and a watch. The screen is
 * mounted in a real navigator beside the toast host, so the tests can read both dialogs and
 * toasts. Copying, writing and sharing are mocked, while time is moved by hand, one second after
 * each press.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BrevanoToast } from 'ui-kit';
import { useEvaluationContext } from '@/container';
import { buildSettings } from '@/core/buildSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { copyText } from '@/platform/copyText';
import { shareFile } from '@/platform/files/shareFile';
import { writeTextFile } from '@/platform/files/writeTextFile';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { passInSteps, SECOND } from '../../../../test/time';
import { QaUtils } from './QaUtils';

// Automatic mocks return undefined, which counts as success for the code that awaits them. A test
// makes one call fail with mockRejectedValueOnce.
jest.mock('@/platform/copyText');
jest.mock('@/platform/files/shareFile');
jest.mock('@/platform/files/writeTextFile');

const Stack = createNativeStackNavigator();

/**
 * Gives back the reader of the evaluation store, so that a test can compare it with what the
 * screen says.
 */
async function openTools() {
  const { show, now } = await showSignedIn(DEVICE_MODEL.KOVA, useEvaluationContext);
  await show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="QaUtils" component={QaUtils} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  return now;
}

async function press(name: string) {
  // Without waiting for what the press has begun.
  await act(async () => void fireEvent.press(screen.getByRole('button', { name })));
  // The second lets dialogs open and toasts appear. Tests that count time have to include it.
  await passInSteps(SECOND);
}

const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;

beforeEach(freshPhone);

afterEach(() => {
  jest.useRealTimers();
});

it('lets the rating become due', async () => {
  jest.setSystemTime(new Date('2026-12-31T08:05'));
  const now = await openTools();
  now().actions.setShownEvaluationModal();
  await press('Reseta data de última de avaliação');
  // Two months before 31 December is 31 October, a day that exists, so the date isn't shortened.
  // The same text is expected in the toast, in the store and in the storage.
  expect(isShown('Data da última avaliação setado para: 31/10/2026 08:05')).toBe(true);
  expect(now().data.lastEvaluation.current).toBe('31/10/2026 08:05');
  expect(await Storage.getJsonData('lastEvaluationTime')).toBe('31/10/2026 08:05');
});

it('tells when the backend last heard of each watch', async () => {
  await openTools();
  // Stored after the screen is up but before the dialog is opened, which is when the times are
  // read.
  await Storage.storeJsonData('pairedDevicesLastUpdateTime', {
    'Kova Vesk': '2026-03-05T07:08:09',
    selaSport: '2026-12-01T23:00:00',
  });
  await press('Atualizações de pareamento por device');
  // Every entry begins with a line break and they are joined by another, hence the empty line
  // between the two watches.
  expect(screen.getByText(/^Kova Vesk/).props.children).toBe(
    '\nKova Vesk:\n05/03/2026 07:08:09\n\nselaSport:\n01/12/2026 23:00:00',
  );
});

it('shares the log of the app, and says when that failed', async () => {
  jest.replaceProperty(buildSettings, 'ENV', 'qa');
  await openTools();
  Logger.log('um');
  Logger.log('dois');
  await press('Compartilhar logs Front');
  // Taken before the first try, whose failure is itself logged. That is why it is compared below
  // with the first file written and not with the second.
  const text = Logger.getLogData().join('\n');
  jest.mocked(shareFile).mockRejectedValueOnce(new Error());
  await press('Baixar');
  expect(isShown('Falha ao baixar logs do front.')).toBe(true);
  await press('Baixar');
  expect(isShown('Logs do front salvos com sucesso!')).toBe(true);
  expect(jest.mocked(writeTextFile).mock.calls[0]?.[1]).toBe(text);
  // The button is gone because a successful share closes the dialog, which the failed one before
  // it had left open.
  expect(screen.queryByRole('button', { name: 'Baixar' })).toBeNull();
});

it('says for five seconds after every copy that the log was copied', async () => {
  await openTools();
  await press('Compartilhar logs Front');
  jest.mocked(copyText).mockRejectedValueOnce(new Error());
  await press('Copiar');
  expect(isShown('Copiado!')).toBe(false);
  await press('Copiar');
  // Counted from the first successful copy, the second one comes at 3 seconds: one from the press
  // and two from here. The check at 7 seconds would fail if the first timer still ran out at 5;
  // the label goes at 8.
  await passInSteps(2 * SECOND);
  await press('Copiado!');
  await passInSteps(3 * SECOND);
  expect(isShown('Copiado!')).toBe(true);
  await passInSteps(SECOND);
  expect(isShown('Copiado!')).toBe(false);
});

it('has the watch module share its logs once at a time, and says when that failed', async () => {
  await openTools();
  let fail: (reason: string) => void = () => {};
  // Stays pending until the test rejects it, so the second press falls into a share that is still
  // running.
  const sharing = new Promise<string>((_, reject) => {
    fail = reject;
  });
  const share = jest.spyOn(Smartwatch, 'shareLogs').mockReturnValueOnce(sharing);
  await press('Compartilhar logs Core');
  await press('Compartilhar logs Core');
  expect(share).toHaveBeenCalledTimes(1);
  // Rejected with a bare string, so the toast shows the reason without an "Error:" before it.
  await act(async () => fail('sem espaço'));
  expect(isShown('Backup falhou: sem espaço')).toBe(true);
});
