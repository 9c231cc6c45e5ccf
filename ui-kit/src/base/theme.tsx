/*
 * Hands the app's theme down to the kit's components and keeps the styles made from it. The
 * provider puts the theme in a context, `useTheme` reads it there, and `useStyles` builds on that
 * with a cache shared by all components. Themes are compared by identity, so a changed theme must
 * be a new object, and an unchanged one should stay the same object between renders.
 */
import { createContext, type ReactNode, useContext } from 'react';
import type { TextStyle } from 'react-native';

type PaletteKeyOfEveryBrand =
  | 'primaryColor'
  | 'primaryColorDark'
  | 'secondaryColor'
  | 'secondaryColorDark'
  | 'tertiaryColor'
  | 'tertiaryColorDark'
  | 'actionTimerColor'
  | 'sleep1'
  | 'sleep2'
  | 'sleep2Dark'
  | 'sleep3'
  | 'sleep4'
  | 'sleep5'
  | 'sleepRespirationRate1'
  | 'sleepRespirationRate1Dark'
  | 'sleepRespirationRate2'
  | 'sleepScore1'
  | 'sleepScore2'
  | 'sleepScore3'
  | 'sleepScore4'
  | 'exerciseLevel1'
  | 'exerciseLevel1Dark'
  | 'exerciseLevel2'
  | 'exerciseLevel2Dark'
  | 'exerciseLevel3'
  | 'exerciseLevel3Dark'
  | 'stressRelaxed'
  | 'stressLow'
  | 'stressMedium'
  | 'stressHigh'
  | 'heartRate'
  | 'heartRateDark'
  | 'heartRateZone'
  | 'oxigenation'
  | 'background'
  | 'surface1'
  | 'surface2'
  | 'surface3'
  | 'greyTextLabel'
  | 'fontIconColor'
  | 'fontIconColorTwo'
  | 'fontIconBackgroundColor'
  | 'modalBackdrop'
  | 'white'
  | 'iconCircle'
  | 'skeletonBackground'
  | 'skeletonForeground';

/** Read only under some brands, whose themes must hold them. */
type PaletteKeyOfSomeBrands = 'green' | 'steps1' | 'yellow';

/**
 * A key of some brands may be used wherever a key is asked for, but its colour can be undefined.
 */
export type PaletteKey = PaletteKeyOfEveryBrand | PaletteKeyOfSomeBrands;

export type TypographyKey =
  'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'buttonText' | 'text1' | 'text2' | 'text3' | 'label1';

type TypographyEntry = Required<
  Pick<TextStyle, 'color' | 'fontFamily' | 'fontSize' | 'fontStyle' | 'lineHeight'>
>;

/** What the kit needs of the app's theme: colours by use, text styles by rank. */
export type Theme = {
  type: 'dark' | 'light';
  /**
   * A key added for every brand must be filled in by each theme before it compiles; one for some
   * brands may be left out.
   */
  palette: Record<PaletteKeyOfEveryBrand, string> & Partial<Record<PaletteKeyOfSomeBrands, string>>;
  typography: Record<TypographyKey, TypographyEntry> & { fontFamily: string };
};

/**
 * The null default lets `useTheme` notice that no provider lies above.
 */
const ThemeContext = createContext<Theme | null>(null);

export function ThemeProvider({ theme, children }: { theme: Theme; children?: ReactNode }) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export function useTheme(): Theme {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error('Trying to access context outside provider.');
  return theme;
}

/**
 * Keyed weakly by the function, so an entry doesn't keep its function alive. Each function has one
 * entry, that of the theme it last ran for.
 */
const made = new WeakMap<object, { theme: Theme; styles: unknown }>();

/** The styles that `make`, a function at module level, gives for the current theme; made anew only for another theme. */
export function useStyles<Styles>(make: (theme: Theme) => Styles): Styles {
  const theme = useTheme();
  const last = made.get(make);
  // A function written inside a component is new at each render and would never be found here. The
  // cast holds because the styles came from this same function.
  if (last?.theme === theme) return last.styles as Styles;
  const styles = make(theme);
  made.set(make, { theme, styles });
  return styles;
}
