import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { useUserSettingsContext } from '@/container';
import { actionsOf } from '@/core/store';
import { LoaderIcon } from '..';
import { NotLoaded } from '../screen/NotLoaded';

type OnceKnownProps = {
  isKnown: boolean;
  /** Fails when it can't be told. */
  ask: () => Promise<unknown>;
  children: ReactNode;
};

/** What is edited shows once it is known: until then there are only defaults, which would be saved in its place. */
export function OnceKnown({ isKnown, ask, children }: OnceKnownProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const isAsking = !isKnown && !hasFailed;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each try
  useEffect(() => {
    if (isAsking) ask().catch(() => setHasFailed(true));
  }, [isAsking]);

  if (isKnown) return children;
  if (hasFailed)
    return (
      <NotLoaded text="Não foi possível carregar suas configurações." onRetry={() => setHasFailed(false)} />
    );
  return (
    <View style={styles.waiting}>
      <LoaderIcon />
    </View>
  );
}

/** For what lies in the user's settings document. */
export function OnceSettingsKnown({ children }: { children: ReactNode }) {
  const isKnown = useUserSettingsContext(({ data }) => data.userSettings !== undefined);
  const { renewUserSettings } = useUserSettingsContext(actionsOf);
  return (
    <OnceKnown isKnown={isKnown} ask={renewUserSettings}>
      {children}
    </OnceKnown>
  );
}

const styles = StyleSheet.create({ waiting: { marginTop: pixelToDP(64), alignItems: 'center' } });
