/*
 * Checks the helpers of the kit's ground by their results: colours, lengths, headings, the brand
 * context and dates. Most cases are tables of input and expected output, chosen at the edges of
 * rounding, sign and range. The date cases rely on the kit's locale, which becomes the default as
 * soon as the dates module is imported.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import {
  dayjs,
  formatMinutesToHoursMinutes,
  formatSecondsToHourFormat,
  getLocalMoment,
  separateMinutesIntoHourMinutes,
  separateSecondsIntoHourMinutes,
} from './dates';
import {
  APP,
  type AppBrand,
  addOpacityToHexColor,
  BrevanoAppProvider,
  pixelToDP,
  readableOn,
  Text,
  useBrevanoAppContext,
} from './index';

describe('colours', () => {
  // The alpha byte is the opacity times 255, rounded: 0.3 gives 76.5, then 77, which is 4d. Three
  // digits are doubled first, and the letters given keep their case.
  it.each([
    ['#fff', 0.3, '#ffffff4d'],
    ['#00908C', 0.4, '#00908C66'],
    ['#E82A1E', 0.5, '#E82A1E80'],
    ['#E82A1E', 0, '#E82A1E00'],
    ['#E82A1E', 1, '#E82A1Eff'],
  ])('fades %s by %p', (color, opacity, expected) => {
    expect(addOpacityToHexColor(color, opacity)).toBe(expected);
  });

  it.each([
    ['pale ones on light ground', '#EBEBEB', '#E0C384'],
    ['dark ones on dark ground', '#151515', '#0070AF'],
  ])('makes %s readable, and keeps those that are', (_, ground, color) => {
    const readable = readableOn(ground, color);
    // The result is written in lower case even if no channel changes, so only a comparison in
    // lower case proves a new colour.
    expect(readable).not.toBe(color.toLowerCase());
    expect(readableOn(ground, readable)).toBe(readable);
  });

  // Eight digits are refused because the colour would already have an alpha. In the last case both
  // arguments are wrong: the opacity is checked first, so its message wins.
  it.each([
    ['#0000007D', 0.5, 'Invalid hex code "#0000007D"'],
    ['white', 0.5, 'Invalid hex code "white"'],
    ['00908C', 2, 'Opacity must be between 0 and 1.'],
  ])('refuses to fade %s by %p', (color, opacity, message) => {
    expect(() => addOpacityToHexColor(color, opacity)).toThrow(message);
  });
});

describe('sizes', () => {
  // The length is scaled by the screen's width over 390: 39 on 360 points is 39 * 360 / 390 = 36.
  it.each([
    [390, 24, 24],
    [360, 39, 36],
    [360, 390, 360],
  ])('on a screen %p points wide turn %p into %p', (width, design, expected) => {
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 844, scale: 2, fontScale: 1 });
    expect(pixelToDP(design)).toBe(expected);
  });
});

describe('titles', () => {
  it('have no hyphen to break "e-mail" at, and are read aloud as given', () => {
    render(<Text role="heading">Digite seu e-mail</Text>);
    // The name has the plain hyphen while the text has U+2011, which allows no line break.
    expect(screen.getByRole('heading', { name: 'Digite seu e-mail' })).toHaveTextContent(
      'Digite seu e\u2011mail',
    );
  });
});

describe('brand', () => {
  const readWith = (app?: AppBrand) =>
    renderHook(useBrevanoAppContext, {
      wrapper: ({ children }) => <BrevanoAppProvider app={app as AppBrand}>{children}</BrevanoAppProvider>,
    }).result.current;

  it('is the one that the app gives, and must be given', () => {
    expect(readWith(APP.ORVALEN)).toBe('orvalen');
    // React also logs an error thrown while rendering; the empty mock keeps the expected one out
    // of the output.
    jest.spyOn(console, 'error').mockImplementation();
    expect(() => readWith()).toThrow('Trying to access context outside provider.');
  });
});

describe('dates', () => {
  it('have capitalised names everywhere', () => {
    expect(dayjs('2026-01-05').format('MMMM, MMM, dddd')).toBe('Janeiro, Jan, segunda-feira');
    expect(getLocalMoment('2026-01-05').locale('en').format('MMM')).toBe('Jan');
    expect(getLocalMoment('2026-01-05').format('ddd. DD [de] MMMM')).toBe('Seg. 05 de Janeiro');
  });

  // The sign goes to the hours alone, so -90 is -1 and 30, and fractions of a minute are dropped.
  it.each([
    [125, { hours: 2, minutes: 5, formattedMinutes: '05' }],
    [59, { hours: 0, minutes: 59, formattedMinutes: '59' }],
    [-90, { hours: -1, minutes: 30, formattedMinutes: '30' }],
    [90.7, { hours: 1, minutes: 30, formattedMinutes: '30' }],
    [0, { hours: 0, minutes: 0, formattedMinutes: '00' }],
  ])('split %p minutes', (minutes, expected) => {
    expect(separateMinutesIntoHourMinutes(minutes)).toEqual(expected);
  });

  // Seconds are rounded to whole minutes before the split: 3570 s is 59.5 min, so 60, which leaves
  // "00". The clock format instead cuts fractions off and wraps at a day, so 25 h reads as one and
  // -1 s as the last second of a day.
  it.each([
    ['3570 s', separateSecondsIntoHourMinutes(3570).formattedMinutes, '00'],
    ['89 s', separateSecondsIntoHourMinutes(89).formattedMinutes, '01'],
    ['480 min', formatMinutesToHoursMinutes(480), '8h00'],
    ['605 min', formatMinutesToHoursMinutes(605), '10h05'],
    ['3725 s', formatSecondsToHourFormat(3725), '01:02:05'],
    ['59.9 s', formatSecondsToHourFormat(59.9), '00:00:59'],
    ['25 h', formatSecondsToHourFormat(90000), '01:00:00'],
    ['-1 s', formatSecondsToHourFormat(-1), '23:59:59'],
  ])('write %s', (_, text, expected) => {
    expect(text).toBe(expected);
  });
});
