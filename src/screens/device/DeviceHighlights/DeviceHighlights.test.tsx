/*
 * Walks through the highlights screen twice: the first visit shows the explanation and tries to
 * switch everything off, the second must open without the dialog.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useDeviceHighlightsContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { flip, showSignedIn, switchNames } from '../../../../test/showSignedIn';
import { answered, pass, SECOND } from '../../../../test/time';
import { DeviceHighlights } from './DeviceHighlights';

beforeEach(freshPhone);

it('explains itself at the first visit only, and keeps two tiles on', async () => {
  const { now, show } = await showSignedIn(DEVICE_MODEL.KOVA_VESK, useDeviceHighlightsContext);
  await answered(() => now().actions.setHighlightList([]));
  await show(<DeviceHighlights />);
  fireEvent.press(screen.getByRole('button', { name: 'Editar destaques' }));
  await pass(SECOND);

  // Every switch is pressed in turn, yet two stay on, since the screen refuses to go below its
  // least.
  for (const name of switchNames()) await flip(name);
  expect(switchNames(true)).toEqual(['Clima', 'Música']);
  await flip('Sono');
  expect(switchNames(true)).toEqual(['Sono', 'Clima', 'Música']);

  // The new key makes React mount the screen afresh, so the dialog decides again whether to open.
  await show(<DeviceHighlights key="next visit" />);
  expect(screen.queryByRole('button', { name: 'Editar destaques' })).toBeNull();
});
