import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** Whether the user sees the app. A state that the phone doesn't know yet counts as visible at the start only. */
export function useAppStateVisible() {
  const [appState, setAppState] = useState(AppState.currentState);
  const [appStateVisible, setAppStateVisible] = useState(appState === 'active' || appState === 'unknown');

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      setAppState(state);
      setAppStateVisible(state === 'active');
    });
    return () => subscription.remove();
  }, []);

  return { appState, appStateVisible };
}
