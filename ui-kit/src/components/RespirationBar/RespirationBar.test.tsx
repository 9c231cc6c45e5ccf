/*
 * Checks the card's sentence, the place of its marker and the veil for missing data together, then
 * that loading shows no veil. The fake timers are set before each render, and the marker is read
 * only after time has passed.
 */
import { render, screen } from '@testing-library/react-native';
import { setUpTests } from 'react-native-reanimated';
import { KitProviders } from '../../../../test/KitProviders';
import { pass } from '../../../../test/time';
import { BrevanoRespiratoryRateSleepRangeDataCard as Card } from './BrevanoRespiratoryRateSleepRangeDataCard';

// Adds the toHaveAnimatedStyle matcher used below.
setUpTests();

const VEIL = 'Não há dados suficientes para exibir a pontuação do sono';
/**
 * Queries skip elements hidden from accessibility by default; with this option the sentence and
 * marker are found in the veiled case as well.
 */
const UNDER_VEIL_TOO = { includeHiddenElements: true };

beforeEach(() => jest.useFakeTimers());

// No rate counts as 0: slow, at the left edge and veiled. A rate of 7 stands at 7 / 35, or 20%,
// and 40 is held at 100%.
it.each([
  { rate: undefined, sentence: 'lenta', left: '0%', isVeiled: true },
  { rate: 7, sentence: 'lenta', left: '20%', isVeiled: false },
  { rate: 11, sentence: 'normal', left: `${100 * (11 / 35)}%`, isVeiled: false },
  { rate: 40, sentence: 'normal', left: '100%', isVeiled: false },
])('calls the rate $rate $sentence and points at $left', async ({ rate, sentence, left, isVeiled }) => {
  render(
    <Card respiratoryRate={rate} slowRespiratoryRateLabel="lenta" normalRespiratoryRateLabel="normal" />,
    {
      wrapper: KitProviders,
    },
  );
  await pass(500);
  expect(screen.getByText(sentence, UNDER_VEIL_TOO)).toBeTruthy();
  expect(screen.getByTestId('bar-marker', UNDER_VEIL_TOO)).toHaveAnimatedStyle({ left });
  expect(screen.queryByText(VEIL) !== null).toBe(isVeiled);
});

it('has no veil while it loads', () => {
  render(<Card loading />, { wrapper: KitProviders });
  expect(screen.queryByText(VEIL)).toBeNull();
});
