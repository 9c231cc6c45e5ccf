import { act, renderHook } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { containerStore, MainStoreContext, standAloneStore, useLatestState } from './store';

const [, UserProvider, useUser] = standAloneStore(() => {
  const [name, setName] = useLatestState('Ana');
  return { data: { name }, actions: { setName } };
});

const [AlarmProvider, useAlarm] = containerStore(() => {
  const { setName } = useUser().actions;
  const [alarms, setAlarms, getAlarms] = useLatestState<string[]>([]);
  async function addAlarm(alarm: string, before?: Promise<void>) {
    await before;
    setAlarms([...getAlarms(), alarm]);
  }
  return { data: { alarms }, actions: { addAlarm, countAlarms: () => alarms.length, setName } };
});

const [GestureProvider, useGesture] = containerStore(() => {
  const [enabled, setEnabled] = useLatestState(true);
  return { data: { enabled }, actions: { setEnabled } };
});

const Stores = ({ children }: { children?: ReactNode }) => (
  <UserProvider>
    <AlarmProvider>
      <GestureProvider>
        <MainStoreContext value={true}>{children}</MainStoreContext>
      </GestureProvider>
    </AlarmProvider>
  </UserProvider>
);

const useAlarmActions = () => useAlarm(({ actions }) => actions);
const useHasAlarms = () => useAlarm(({ data }) => data.alarms.length > 0);

const seenAlarms: boolean[] = [];
const useSeenAlarms = () => seenAlarms.push(useHasAlarms());

const drawn: string[] = [];

function Reader({ name, useStore }: { name: string; useStore: () => unknown }) {
  useStore();
  drawn.push(name);
  return null;
}

describe('stores', () => {
  it('draws again only the readers of the store that changed', async () => {
    const { result } = renderHook(useAlarm, {
      wrapper: ({ children }) => (
        <Stores>
          <Reader name="user" useStore={useUser} />
          <Reader name="alarm" useStore={useAlarm} />
          <Reader name="gesture" useStore={useGesture} />
          {children}
        </Stores>
      ),
    });
    const drawnBy = async (change: () => unknown) => {
      drawn.length = 0;
      await act(async () => change());
      return drawn;
    };

    expect(await drawnBy(() => result.current.actions.addAlarm('07:00'))).toEqual(['alarm']);
    // The alarm store reads the user store, but none of its own values changes.
    expect(await drawnBy(() => result.current.actions.setName('Bia'))).toEqual(['user']);
  });

  it('draws the reader of a part again only when that part changes', async () => {
    const { result } = renderHook(useAlarmActions, {
      wrapper: ({ children }) => (
        <Stores>
          <Reader name="actions" useStore={useAlarmActions} />
          <Reader name="has alarms" useStore={useHasAlarms} />
          {children}
        </Stores>
      ),
    });
    drawn.length = 0;
    for (const alarm of ['06:00', '07:00']) await act(() => result.current.addAlarm(alarm));
    expect(drawn).toEqual(['has alarms']);
  });

  it('shows no old part to a reader that comes with the change, as a screen that is opened after a reset', async () => {
    let isOpen = false;
    const { result, rerender } = renderHook(useAlarmActions, {
      wrapper: ({ children }) => (
        <Stores>
          {isOpen && <Reader name="screen" useStore={useSeenAlarms} />}
          {children}
        </Stores>
      ),
    });
    await act(async () => {
      await result.current.addAlarm('06:00');
      isOpen = true;
      rerender({});
    });
    expect(seenAlarms).toEqual([true]);
  });

  it('answers the part that the newest properties ask for, also when the store changes with them', async () => {
    const seen: (string | undefined)[] = [];
    const { result } = renderHook(
      () => {
        const [position, setPosition] = useState(0);
        seen.push(useAlarm(({ data }) => data.alarms[position]));
        return { setPosition, ...useAlarmActions() };
      },
      { wrapper: Stores },
    );
    await act(() => result.current.addAlarm('06:00'));
    await act(() => result.current.addAlarm('07:00').then(() => result.current.setPosition(1)));
    expect(seen).toEqual([undefined, '06:00', '07:00']);
  });

  it('keeps an action good for as long as anyone holds it', async () => {
    const { result } = renderHook(useAlarm, { wrapper: Stores });
    const { addAlarm, countAlarms } = result.current.actions;
    const slow = new Promise<void>((resolve) => setTimeout(resolve, 20));
    await act(() => Promise.all([addAlarm('06:00', slow), addAlarm('07:00')]));
    expect(result.current.data.alarms).toEqual(['07:00', '06:00']);
    expect(countAlarms()).toBe(2);
    expect(result.current.actions.addAlarm).toBe(addAlarm);
  });

  it.each([
    ['outside every provider', ({ children }: { children: ReactNode }) => children],
    [
      'by another store of the container',
      ({ children }: { children: ReactNode }) => (
        <UserProvider>
          <AlarmProvider>{children}</AlarmProvider>
        </UserProvider>
      ),
    ],
  ])('refuses a store of the container that is used %s', (_, wrapper) => {
    jest.spyOn(console, 'error').mockImplementation();
    expect(() => renderHook(useAlarm, { wrapper })).toThrow('Trying to access context outside provider.');
  });
});
