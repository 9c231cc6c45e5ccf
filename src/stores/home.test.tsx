import { act, renderHook } from '@testing-library/react-native';
import { MainStoreProvider, TopLevelProviders } from '@/container/Store';
import { useHomeContext } from './home';

it("adds the cards that an older order lacks, and keeps the user's choices", async () => {
  const { result } = renderHook(useHomeContext, {
    wrapper: ({ children }) => (
      <TopLevelProviders>
        <MainStoreProvider>{children}</MainStoreProvider>
      </TopLevelProviders>
    ),
  });
  const own = [6, 5, 4, 3, 2, 1, 0].map((id) => ({ id, isEnabled: id !== 5 }));
  await act(() =>
    result.current.actions.setHighlightCardOrderFromUserSettings({ highlights_card_order: own }),
  );
  expect(result.current.data.highlightCardOrder).toEqual([
    ...own,
    { id: 7, isEnabled: true },
    { id: 8, isEnabled: true },
  ]);
});
