import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useGoHome } from '@/components';
import { useFirstTimeSettingsContext } from '@/container';
import { actionsOf } from '@/core/store';

/** Leads from one step of the first settings to the next, and from the last one home. */
export function useMoveOn(how: 'navigate' | 'replace' = 'navigate') {
  const navigation = useNavigation();
  const { name } = useRoute();
  const { getNextScreenFirstSettings } = useFirstTimeSettingsContext(actionsOf);
  const goHome = useGoHome();

  return () => {
    const next = getNextScreenFirstSettings(name);
    if (next === 'MainTab') goHome();
    else if (how === 'replace') navigation.dispatch(StackActions.replace(next));
    else navigation.navigate(next);
  };
}
