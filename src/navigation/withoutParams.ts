import type { NavigationState, PartialState } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;

/** Where the user is, and nothing of what the screens were given: that can be tokens, addresses, health records. */
export const withoutParams = ({ index, routes }: AnyState): PartialState<NavigationState> => ({
  index,
  routes: routes.map(({ name, state }) => ({ name, ...(state && { state: withoutParams(state) }) })),
});
