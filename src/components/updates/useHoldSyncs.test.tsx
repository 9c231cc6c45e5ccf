/*
 * Checks on the simulated watch that one reason for holding syncs outlasts the end of another. Two
 * holds start together, the face's ends first, and after each step the app returns to the
 * foreground to give a sync its chance.
 */
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { Smartwatch } from '@/watch/Smartwatch';
import { appBecomes, setUpPhone, startApp } from '../../../test/syncingApp';
import { passInSteps, SECOND } from '../../../test/time';
import { useHoldSyncs } from './useHoldSyncs';

function useUpdate() {
  const [isSendingFace, setIsSendingFace] = useState(true);
  const [isUpdating, setIsUpdating] = useState(true);
  useHoldSyncs(isSendingFace, 'FACE');
  // Takes the default reason, UPDATE, so the two blocks are told apart.
  useHoldSyncs(isUpdating);
  return { endFace: () => setIsSendingFace(false), endUpdate: () => setIsUpdating(false) };
}

it('lets a sync begin only when the update is over, and not when a face is sent meanwhile', async () => {
  await setUpPhone();
  // Stubbed, so that calls are counted without a real sync running.
  const sync = jest.spyOn(Smartwatch, 'syncDataHistory').mockReturnValue();
  const app = await startApp(useUpdate);
  await act(() => simulator.watch.pair('selaGPS'));
  async function comeBack() {
    await appBecomes('background');
    await appBecomes('active');
    await passInSteps(5 * SECOND);
  }
  await comeBack();
  expect(sync).not.toHaveBeenCalled();
  act(app.more().endFace);
  await comeBack();
  expect(sync).not.toHaveBeenCalled();
  // With both reasons gone the same return does start a sync, which shows that the block had
  // caused the silence before.
  act(app.more().endUpdate);
  await comeBack();
  expect(sync).toHaveBeenCalledTimes(1);
  app.kill();
});
