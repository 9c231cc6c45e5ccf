import { useNavigation } from '@react-navigation/native';

/** Goes back from this screen, and from no other: nothing happens once it is closed or while another covers it. */
export function useCloseScreen() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
}
