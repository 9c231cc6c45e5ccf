/*
 * Builds the light and the dark theme for the kit. Both palettes spread the same shared colours
 * first and then add the keys on which they differ, and each theme has its text styles made with
 * its own text colour. All of it is computed once, when the module loads, so the font size chosen
 * by screen width doesn't change afterwards.
 */
import { isScreenWidthLessThan, pixelToDP, type Theme } from 'ui-kit/base';

/** One family for each weight: a weight of its own would be put on top of the family's. */
const REGULAR = 'Roboto-Regular';
const BOLD = 'Roboto-Bold';

function makeTypography(color: string): Theme['typography'] {
  // The line height comes from `lineSize`, which equals the font size unless it is given: h1 gets
  // `pixelToDP(32) * 1.2`. The factor is applied after the conversion.
  const entry = (fontFamily: string, size: number, lineFactor: number, lineSize = size) => ({
    fontFamily,
    fontStyle: 'normal' as const,
    color,
    fontSize: pixelToDP(size),
    lineHeight: pixelToDP(lineSize) * lineFactor,
  });
  // On a screen narrower than 391 h4 shrinks to 14, but its line height is still reckoned from 16,
  // so rows keep their height.
  return {
    h1: entry(BOLD, 32, 1.2),
    h2: entry(BOLD, 24, 1.2),
    h3: entry(BOLD, 18, 1.5),
    h4: entry(BOLD, isScreenWidthLessThan(391) ? 14 : 16, 1.5, 16),
    h5: entry(BOLD, 14, 1.5),
    buttonText: entry(BOLD, 20, 1.2),
    text1: entry(REGULAR, 18, 1.5),
    text2: entry(REGULAR, 16, 1.5),
    text3: entry(REGULAR, 14, 1.5),
    label1: entry(REGULAR, 12, 1.5),
    fontFamily: REGULAR,
  };
}

/**
 * Because these are spread first, a key of the same name in a theme's palette would win over the
 * one here.
 */
const sharedColors = {
  primaryColorDark: '#26605E',
  secondaryColor: '#E84910',
  secondaryColorDark: '#581C07',
  tertiaryColorDark: '#6C6352',
  sleep1: '#008EDE',
  sleep2: '#0070AF',
  sleep2Dark: '#132F48',
  sleep3: '#004166',
  sleep5: '#68AFD7',
  sleepRespirationRate1: '#2CB789',
  sleepRespirationRate1Dark: '#1E4D3A',
  sleepRespirationRate2: '#AFEDD8',
  sleepScore1: '#E82A1E',
  sleepScore2: '#E84910',
  sleepScore3: '#E0CCA1',
  sleepScore4: '#00908C',
  exerciseLevel1: '#00908C',
  exerciseLevel1Dark: '#26605E',
  exerciseLevel2: '#E84910',
  exerciseLevel2Dark: '#581C07',
  exerciseLevel3: '#E82A1E',
  exerciseLevel3Dark: '#591A15',
  stressRelaxed: '#00C5D1',
  stressLow: '#008EDE',
  stressHigh: '#E84910',
  heartRate: '#E82A1E',
  heartRateDark: '#591A15',
  heartRateZone: '#EF7C25',
  modalBackdrop: '#0000007D',
  white: '#FFFFFF',
};

export const lightTheme: Theme = {
  type: 'light',
  palette: {
    ...sharedColors,
    primaryColor: '#00AFAA',
    tertiaryColor: '#E0C384',
    actionTimerColor: '#393939',
    sleep4: '#393939',
    stressMedium: '#E0C384',
    oxigenation: '#00C5D1',
    background: '#F6F6F6',
    surface1: '#EBEBEB',
    surface2: '#E0E0E0',
    surface3: '#D6D6D6',
    greyTextLabel: '#6D6D6D',
    fontIconColor: '#393939',
    fontIconColorTwo: '#393939',
    fontIconBackgroundColor: '#F1F1F1',
    iconCircle: '#00AFAA4D',
    skeletonBackground: '#D5D5D5',
    skeletonForeground: '#DDDDDD',
  },
  typography: makeTypography('#393939'),
};

/**
 * The text colour handed to `makeTypography` repeats `fontIconColor`, as it does in the light
 * theme. Nothing links the two, so changing one leaves the other as it was.
 */
export const darkTheme: Theme = {
  type: 'dark',
  palette: {
    ...sharedColors,
    primaryColor: '#00908C',
    tertiaryColor: '#E0CCA1',
    actionTimerColor: '#fff',
    sleep4: '#E0E0E0',
    stressMedium: '#E0CCA1',
    oxigenation: '#00E4F2',
    background: '#060606',
    surface1: '#151515',
    surface2: '#1F1F1F',
    surface3: '#282828',
    greyTextLabel: '#A3A3A3',
    fontIconColor: '#F6F6F6',
    fontIconColorTwo: '#EDECEF',
    fontIconBackgroundColor: '#F6F6F6',
    iconCircle: '#0e4342',
    skeletonBackground: '#3D3D3D',
    skeletonForeground: '#2A2A2A',
  },
  typography: makeTypography('#F6F6F6'),
};
