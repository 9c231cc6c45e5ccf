/*
 * Checks the exact texts of the metric cards through the kit's `healthCards` entry, so the exports
 * are tested along with the cards. The table pins the formatting and what takes the place of
 * missing, zero or NaN values. Two further tests cover the loading state and the optional info
 * button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import * as kit from '../../healthCards';

const show = (card: ReactElement) => render(card, { wrapper: KitProviders });

// biome-ignore format: one case a line
it.each<[string, () => ReactElement]>([
  ['52 bpm', () => <kit.BrevanoHeartRateHighlightCard heartRateValue={52} />],
  ['7 h 03 min', () => <kit.BrevanoSleepHighlightCard totalMinutes={423.7} />],
  ['45.5', () => <kit.BrevanoStressHighlightCard stressValue={45.5} />],
  ['0 h 00 min', () => <kit.BrevanoSleepAverageCard />],
  ['0-20 respirações/min', () => <kit.BrevanoRespiratoryRateSleepRangeCard respiratoryRateRange={[undefined, 20]} />],
  ['0-0 respirações/min', () => <kit.BrevanoRespiratoryRateSleepRangeCard />],
  ['97% diário', () => <kit.BrevanoSpo2AverageCard spo2Average={97} dataType="daily" />],
  ['% semanal', () => <kit.BrevanoSpo2AverageCard dataType="monthly" />],
  ['30.068 mensal', () => <kit.BrevanoStepsSumCard stepsSum={30068} label="mensal" />],
  ['58 bpm', () => <kit.BrevanoSleepAverageBpmCard avaregeBpm={58} />],
  ['Não há dados suficientes para apresentar a média de batimentos durante o sono.', () => <kit.BrevanoSleepAverageBpmCard avaregeBpm={0} monitoringEnabled />],
  ['Não há dados suficientes de frequência respiratória.\nSeu monitoramento automático de frequência respiratória está desligado.', () => <kit.BrevanoSleepAverageRespiratoryRateCard averageRespiratoryRate={Number.NaN} />],
])('shows %j', (text, card) => {
  // Each case holds a function, so its card is created inside its own test. Among the figures,
  // 423.7 minutes leave 3.7 after seven hours and show as "03": the fraction is dropped, not
  // rounded up.
  show(card());
  // This is the assertion: `getByText` throws unless exactly one element has the text.
  screen.getByText(text);
});

it('shows neither figure nor veil while it loads', () => {
  show(
    <>
      <kit.BrevanoSleepHighlightCard title="Máxima" loading />
      <kit.BrevanoSleepAverageCard title="Média" loading />
      <kit.BrevanoSleepAverageBpmCard loading />
    </>,
  );
  // The pattern matches any text of at least one character, so the titles given above must not
  // show while loading either.
  expect(screen.queryByText(/./)).toBeNull();
});

it('has an info button only when there is something to tell', () => {
  const tell = jest.fn();
  show(<kit.BrevanoSleepAverageRespiratoryRateCard averageRespiratoryRate={14} />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(
    <kit.BrevanoSleepAverageRespiratoryRateCard averageRespiratoryRate={14} onPressInfoButton={tell} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Saiba mais sobre frequência respiratória' }), {});
  // One call with an empty argument list: the press event given above must not reach the callback.
  expect(tell.mock.calls).toEqual([[]]);
});
