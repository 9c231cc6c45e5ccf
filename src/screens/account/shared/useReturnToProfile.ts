import { StackActions, useNavigation } from '@react-navigation/native';

/** Leads back to the menu that a change began at, past all of its steps. */
export function useReturnToProfile() {
  const navigation = useNavigation();
  return () => navigation.dispatch(StackActions.popTo('HomeStack', { screen: 'Profile' }));
}
