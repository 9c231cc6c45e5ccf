/*
 * Chooses between the dark and the light theme from the user's mode and the phone's setting, and
 * keeps track of whether the light theme is still to be announced. Both values start from
 * defaults, which hold until `loadCache` is called and its reads are done. Changes go to the state
 * and to storage together, so the next start finds them.
 */
import { type ReactNode, useState } from 'react';
import { useColorScheme } from 'react-native';
import { ThemeProvider } from 'ui-kit/base';
import { flag, oneOf } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { standAloneStore } from '@/core/store';
import { darkTheme, lightTheme } from '@/core/theme';
import { useUserContext } from './user';

/**
 * These numbers are what is stored, so renumbering them would change the meaning of a mode that
 * was kept earlier.
 */
export enum THEME_MODE {
  /** As the phone is set. */
  SYSTEM = 0,
  LIGHT = 1,
  DARK = 2,
}

const anyMode = oneOf(THEME_MODE.LIGHT, THEME_MODE.DARK, THEME_MODE.SYSTEM);

const orvalenThemeCachePairingKeys = {
  themeMode: 'useOrvalenThemeData-themeMode',
  setShouldShowThemeArrivedModal: 'useOrvalenThemeData-setShouldShowThemeArrivedModal',
};

export function useOrvalenThemeData() {
  const { checkUserCacheExists } = useUserContext().actions;
  const [themeMode, setThemeMode] = useState(THEME_MODE.SYSTEM);
  const [shouldShowLightModeFeatureAnnouncement, setAnnouncement] = useState(false);

  function updateThemeMode(mode: THEME_MODE) {
    setThemeMode(mode);
    Storage.persist(orvalenThemeCachePairingKeys.themeMode, mode);
  }

  function updateAnnouncement(owed: boolean) {
    setAnnouncement(owed);
    Storage.persist(orvalenThemeCachePairingKeys.setShouldShowThemeArrivedModal, owed);
  }

  async function loadThemeMode() {
    const mode = await Storage.getJsonData(orvalenThemeCachePairingKeys.themeMode, anyMode);
    // Compared with null because SYSTEM is 0: a plain truth test would skip it.
    if (mode !== null) updateThemeMode(mode);
  }

  /** Owed only to those who used the app before it had a light theme. */
  async function loadAnnouncement() {
    const owed = await Storage.getJsonData(orvalenThemeCachePairingKeys.setShouldShowThemeArrivedModal, flag);
    // A stored `false` stands, as `??` passes on only null or undefined. The answer is stored at
    // once, so someone who first signs in later isn't taken for an earlier user.
    updateAnnouncement(owed ?? (await checkUserCacheExists()));
  }

  /** What can't be read stays as it was. */
  function loadCache() {
    // Each load has its own `catch`, so one that fails doesn't hold back the other. Neither is
    // waited for.
    loadAnnouncement().catch(() => {});
    loadThemeMode().catch(() => {});
  }

  return {
    data: { themeMode, shouldShowLightModeFeatureAnnouncement },
    actions: {
      loadCache,
      updateThemeMode,
      disableLightModeFeatureAnnouncement: () => updateAnnouncement(false),
    },
  };
}

export const [OrvalenThemeContext, ThemeStoreProvider, useOrvalenThemeContext] =
  standAloneStore(useOrvalenThemeData);

function ChosenTheme({ children }: { children: ReactNode }) {
  const { themeMode } = useOrvalenThemeContext().data;
  const phoneIsDark = useColorScheme() === 'dark';
  // The phone counts only when the mode is neither DARK nor LIGHT. With LIGHT on a dark phone both
  // sides are false, which gives the light theme; so does SYSTEM on a phone that names no scheme.
  const dark = themeMode === THEME_MODE.DARK || (themeMode !== THEME_MODE.LIGHT && phoneIsDark);
  return <ThemeProvider theme={dark ? darkTheme : lightTheme}>{children}</ThemeProvider>;
}

export function OrvalenThemeProvider({ children }: { children: ReactNode }) {
  return (
    <ThemeStoreProvider>
      <ChosenTheme>{children}</ChosenTheme>
    </ThemeStoreProvider>
  );
}
