import { act, renderHook } from '@testing-library/react-native';
import { MainStoreProvider, TopLevelProviders } from '@/container/Store';
import { type CardOrderEntry, defaultHighlightsCardOrder } from '@/core/constants/homeCards';
import { useHomeContext } from './home';

it.each([
  ['a list', (order: CardOrderEntry[]) => order],
  ['a record', (order: CardOrderEntry[]) => ({ ...order })],
  ['a list with gaps', (order: CardOrderEntry[]) => [null as never, ...order]],
])("keeps the user's choices that come as %s, and adds the cards that they lack", async (_, asSent) => {
  const { result } = renderHook(useHomeContext, {
    wrapper: ({ children }) => (
      <TopLevelProviders>
        <MainStoreProvider>{children}</MainStoreProvider>
      </TopLevelProviders>
    ),
  });
  const highlights = [6, 5, 4, 3, 2, 1, 0].map((id) => ({ id, isEnabled: id !== 5 }));
  const configurations = highlights.slice(-3);
  const settings = {
    highlights_card_order: asSent(highlights),
    configurations_card_order: asSent(configurations),
  };
  await act(() => result.current.actions.setHighlightCardOrderFromUserSettings(settings));
  await act(() => result.current.actions.setConfigurationCardOrderFromUserSettings(settings));
  expect(result.current.data).toEqual({
    highlightCardOrder: [...highlights, ...defaultHighlightsCardOrder.slice(7)],
    configurationCardOrder: configurations,
  });
});
