/*
 * Renders the cards inside the kit's providers and checks the text, the place of the arrow and the
 * opening of the pace dialog. The tables of cases sit on the bounds of levels and zones, where a
 * changed comparison would show first. Text is compared as the joined content of an element, so
 * neighbouring figures run together without a space.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoAerobicTrainingEffectCard } from './BrevanoAerobicTrainingEffectCard';
import { BrevanoHeartRateZonesCard } from './BrevanoHeartRateZonesCard';
import { BrevanoMaxVo2Card } from './BrevanoMaxVo2Card';
import { BrevanoPaceByKm } from './BrevanoPaceByKm';

const show = (card: ReactElement) => render(<View testID="card">{card}</View>, { wrapper: KitProviders });

/** Counted from the left. */
const arrowPlace = () =>
  screen
    .getAllByTestId('color-bar-arrow')
    .findIndex(({ props }) => StyleSheet.flatten(props.style).opacity === 1);

// A level includes its lower bound, so 2 is already 'Manutenção'. The scale runs from the hardest
// level on the left, hence place 4 for 1 and place 0 for 5. Values under 1 or from 6 on have no
// level: the range is left with its bare ' a ' and the arrow falls back to the first place.
it.each([
  { value: 0.99, told: ' a ', place: 0 },
  { value: 1, told: '1.0 a 2.0Recuperação', place: 4 },
  { value: 2, told: '2.0 a 3.0Manutenção', place: 3 },
  { value: 5, told: '5.0 a 6.0Treinamento excessivo', place: 0 },
  { value: 6, told: ' a ', place: 0 },
])('tells of a training effect of $value: $told', ({ value, told, place }) => {
  show(<BrevanoAerobicTrainingEffectCard trainingEffectValue={value} />);
  // String returns the text as it is; the default normaliser would trim and collapse the spaces
  // around the 'a'.
  expect(screen.getByTestId('card')).toHaveTextContent(`Efeito de treino aeróbico${told}`, {
    normalizer: String,
  });
  expect(arrowPlace()).toBe(place);
});

// Both ends of a range belong to it, as 28 and 54 show. 32.5 falls into the gap after 28-32 and
// gets no label.
it.each([
  { value: 27.9, range: '<28', place: 0 },
  { value: 28, range: '28-32', place: 1 },
  { value: 32.5, range: '', place: 0 },
  { value: 54, range: '49-54', place: 5 },
  { value: 54.5, range: '>54', place: 6 },
])('puts a VO2 max of $value into the range "$range"', ({ value, range, place }) => {
  show(<BrevanoMaxVo2Card vo2Value={value} />);
  expect(screen.getByTestId('card')).toHaveTextContent(`Volume máximo de O2${range}Período de idade`);
  expect(arrowPlace()).toBe(place);
});

describe('heart rate zones', () => {
  const NO_TIMES = {
    userMaxBpm: 190,
    warmUpTimeInMinutes: 0,
    fatBurningTimeInMinutes: 0,
    aerobicExerciseTimeInMinutes: 0,
    anaerobicExerciseTimeInMinutes: 0,
    extremeExerciseTimeInMinutes: 0,
  };
  const TIMES = { ...NO_TIMES, warmUpTimeInMinutes: 0.4, aerobicExerciseTimeInMinutes: 59.9 };

  // Three samples over 180 seconds stand for a minute each. 114 ends zone 1 and starts zone 2, so
  // it counts in both; 120 adds a second minute to zone 2, and 200 lies above the maximum of 190
  // and counts nowhere.
  it.each([
    { from: 'the given times', props: TIMES, minutes: ['< 1', '0', '59', '0', '0'] },
    {
      from: 'samples, of which one on a bound counts twice',
      props: { ...TIMES, useBpmList: true, bpmList: [114, 120, 200], secondsDuration: 180 },
      minutes: ['1', '2', '0', '0', '0'],
    },
    {
      from: 'the given times, as there are no samples',
      props: { ...TIMES, useBpmList: true, bpmList: [], secondsDuration: 180 },
      minutes: ['< 1', '0', '59', '0', '0'],
    },
  ])('are known from $from', ({ props, minutes }) => {
    show(<BrevanoHeartRateZonesCard {...props} />);
    // The bounds go from half of the maximum of 190 up to the whole in steps of a tenth, 19.
    const bounds = ['95 - 114', '114 - 133', '133 - 152', '152 - 171', '171 - 190'];
    for (const [index, zone] of screen.getAllByTestId('heart-rate-zone-info').entries())
      expect(zone).toHaveTextContent(`Zona ${index + 1}${minutes[index]} min (${bounds[index]} bpm)`);
  });

  it('have no card without any time in them, but one that waits', () => {
    // The one sample of 60 lies under the lowest bound, 95, so each zone stays at zero.
    show(<BrevanoHeartRateZonesCard {...NO_TIMES} useBpmList bpmList={[60]} secondsDuration={60} />);
    expect(screen.getByTestId('card')).toBeEmptyElement();
    screen.rerender(<BrevanoHeartRateZonesCard {...NO_TIMES} isLoading />);
    expect(screen.getByTestId('loader')).toBeTruthy();
  });
});

describe('pace by kilometre', () => {
  const row = { distanceInKm: 1, minutesPace: 5, secondsPace: 30, secondsDuration: 330, averageBpm: 140 };
  const seven = [...Array(6).fill(row), { ...row, distanceInKm: 0.2, secondsDuration: 66 }];

  it('shows five rows under the total of all, and all after a press', () => {
    show(<BrevanoPaceByKm paceList={seven} />);
    expect(screen.getAllByTestId('row')).toHaveLength(5);
    // Number, duration, pace and heart rate of the second row, joined: 2, 05:30, 5'30" and 140
    // bpm.
    expect(screen.getAllByTestId('row')[1]).toHaveTextContent('205:305\'30"140 bpm');
    // 6.2 km at 5:30, not seven whole kilometres.
    expect(screen.getByText('Total: 6.2 km  - 00:34:06')).toBeTruthy();
    fireEvent.press(screen.getByTestId('info-button'));
    // The five rows of the card stay rendered behind the seven of the dialog.
    expect(screen.getAllByTestId('row')).toHaveLength(5 + 7);
  });

  it('goes on counting beyond a day', () => {
    // 6000 minutes for one kilometre are 360000 seconds, which must read as 100 hours and not
    // start again at 24.
    show(<BrevanoPaceByKm paceList={[{ ...row, minutesPace: 6000, secondsPace: 0 }]} />);
    expect(screen.getByText('Total: 1.0 km  - 100:00:00')).toBeTruthy();
  });

  it('opens nothing while it waits', () => {
    show(<BrevanoPaceByKm paceList={[]} isLoading />);
    fireEvent.press(screen.getByTestId('info-button'));
    expect(screen.queryByTestId('pace-modal')).toBeNull();
  });
});
