/*
 * Draws the card with pairs of values and checks the chosen sentence, the widths of both bars and
 * whether the veil covers them. The first table uses the default scale in design units, the second
 * a scale in points. The last test covers loading, when no text may show.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { pixelToDP } from '../../base';
import { ComparisonCard, type ComparisonCardProps } from './ComparisonCard';

/**
 * Queries skip what is hidden from screen readers. Content under the veil is hidden in that way,
 * so it is found only with this option.
 */
const EVEN_VEILED = { includeHiddenElements: true };
const VEIL = 'Não há dados suficientes para comparação';

const show = (props: Pick<ComparisonCardProps, 'current' | 'previous' | 'barScale' | 'loading'>) =>
  render(
    <ComparisonCard
      {...props}
      color="heartRate"
      figureOf={(value) => ({ value })}
      labelCurrentPeriodSmallerThanPreviousPeriod="menor"
      labelCurrentPeriodEqualToPreviousPeriod="igual"
      labelCurrentPeriodGreaterThanPreviousPeriod="maior"
    />,
    { wrapper: KitProviders },
  );
const widths = () =>
  screen
    .getAllByTestId('comparison-bar', EVEN_VEILED)
    .map(({ props }) => StyleSheet.flatten(props.style).width);

// Each bar is 16 plus its value: 45 gives 61. Above 204 both shrink by one factor: for 300 it is
// 204 / 300 = 0.68, so 150 gives 102 + 16 = 118. NaN counts as 0.
it.each([
  { current: 45, previous: 30, sentence: 'maior', bars: [61, 46], isVeiled: false },
  { current: 150, previous: 300, sentence: 'menor', bars: [118, 220], isVeiled: false },
  { current: 204, previous: 204, sentence: 'igual', bars: [220, 220], isVeiled: false },
  { current: 0, previous: 50, sentence: 'menor', bars: [16, 66], isVeiled: true },
  { current: 50, previous: Number.NaN, sentence: 'maior', bars: [66, 16], isVeiled: true },
  { current: 0, previous: 0, sentence: 'igual', bars: [16, 16], isVeiled: true },
])('compares $current with $previous', ({ current, previous, sentence, bars, isVeiled }) => {
  show({ current, previous });
  screen.getByText(sentence, EVEN_VEILED);
  expect(widths()).toEqual(bars.map((width) => expect.closeTo(pixelToDP(width))));
  // A screen reader hears either the sentence or the veil.
  expect([sentence, VEIL].filter((text) => screen.queryByText(text))).toEqual([isVeiled ? VEIL : sentence]);
});

// At a fifth of a point for each 1, 420 gives 84 + 16 = 100. 1500 would give 300, over the 260
// allowed, so both values are multiplied by 260 / 1500 instead: 276 and 120.
it.each([
  { current: 420, previous: 480, bars: [100, 112] },
  { current: 1500, previous: 600, bars: [276, 120] },
])('draws $current and $previous on a scale of their own', ({ bars, ...values }) => {
  show({ ...values, barScale: { lengthOfOne: 1 / 5, longest: 260, inPoints: true } });
  expect(widths()).toEqual(bars.map((width) => expect.closeTo(width)));
});

it('has no veil while it loads', () => {
  show({ current: 0, previous: 0, loading: true });
  // The pattern matches any text with a character in it, so this rules out figures and sentence as
  // well as the veil.
  expect(screen.queryByText(/./)).toBeNull();
});
