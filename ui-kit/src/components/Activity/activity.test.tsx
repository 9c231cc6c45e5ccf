/*
 * Renders the exercise card, header, value and banner within the kit's providers and compares what
 * can be read on them. Many checks go through one string that joins the texts on the screen in
 * order, so a missing or misplaced text shows up. Others look at roles, labels and accessibility
 * actions, which that string doesn't hold.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { Text } from '../../base';
import { BrevanoActivityCard, type BrevanoActivityCardProps } from './BrevanoActivityCard';
import { BrevanoActivityHeader } from './BrevanoActivityHeader';
import { BrevanoActivityInfo } from './BrevanoActivityInfo';
import { BrevanoNoActivitiesBanner } from './BrevanoNoActivitiesBanner';

/**
 * A bundled image is a number in React Native, so 1 will do as a picture.
 */
const RUN = {
  name: 'Corrida',
  image: 1,
  startDate: '2026-05-06T07:30',
  secondsDuration: 3725,
  calories: 612,
  distanceMeters: 5234,
  averageBpm: 148,
};

const show = (element: ReactElement) => render(element, { wrapper: KitProviders });
/**
 * The pattern needs at least one character, so empty texts leave no trace. Icons have no text and
 * don't appear here either.
 */
const texts = () =>
  screen
    .queryAllByText(/./)
    .map(({ props }) => props.children)
    .join('|');

describe('card of an exercise', () => {
  // Each row gives only the stretch of text that it tries. "06/05|00|min" shows that no hours come
  // between the day and the minutes; 3599 seconds are 59.98 minutes and must read 59, not 60; 1005
  // metres round to 1,01.
  it.each<[Partial<BrevanoActivityCardProps>, string]>([
    [{}, 'Corrida|06/05|1|h|02|min|Tempo|612|kcal|Calorias'],
    [{ secondsDuration: 59 }, '06/05|00|min|Tempo'],
    [{ secondsDuration: 3599 }, '06/05|59|min|Tempo'],
    [{ secondsDuration: 3600 }, '06/05|1|h|00|min|Tempo'],
    [{ thirdItemType: 'distance' }, 'Calorias|5,23|km|Distância'],
    [{ thirdItemType: 'distance', distanceMeters: 1005 }, '|1,01|km'],
    [{ thirdItemType: 'bpm' }, 'Calorias|148|bpm|Batimentos'],
    [{ startDate: undefined, activityOrigin: 'Watch' }, 'Corrida| - |1|h'],
  ])('with %j reads %j', (props, expected) => {
    show(<BrevanoActivityCard {...RUN} {...props} />);
    expect(texts()).toContain(expected);
  });

  it('has nothing to read or press while it loads', () => {
    show(<BrevanoActivityCard {...RUN} loading />);
    // The placeholder has the same test ID as the loaded card, so this finds it in the card's
    // place.
    expect(screen.getByTestId('brevano-activity-card')).toHaveTextContent('');
    expect(screen.queryByRole('button')).toBeNull();
  });

  it('is read out whole by a screen reader, and deleted from its actions', () => {
    const onDelete = jest.fn();
    show(
      <BrevanoActivityCard {...RUN} thirdItemType="distance" activityOrigin="Phone" onDelete={onDelete} />,
    );
    const card = screen.getByRole('button', {
      name: 'Corrida de 06/05, Tempo: 1 h 02 min, Calorias: 612 kcal, Distância: 5,23 km, Gravado pelo celular',
    });
    // The action is taken from the card, not written out here, so the test holds whatever its name
    // is.
    const [{ name: actionName }] = card.props.accessibilityActions;
    fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName } });
    expect(onDelete).toHaveBeenCalledTimes(1);
  });
});

it('shows where an exercise comes from also while its times are loading', () => {
  show(<BrevanoActivityHeader name="Corrida" label="07:30" showLabelLoading activityOrigin="Watch" />);
  expect(texts()).toBe('Corrida');
  expect(screen.getByLabelText('Gravado pelo relógio')).toBeOnTheScreen();
});

// 0 is the case that a check for truth would lose; an element takes the place of the unit too.
it.each([
  [0, '0|bpm|Batimentos'],
  [<Text key="value">--</Text>, '--|Batimentos'],
  [undefined, 'Batimentos'],
])('writes the unit only beside a plain value: %#', (value, expected) => {
  show(<BrevanoActivityInfo value={value} sideLabel="bpm" name="Batimentos" />);
  expect(texts()).toBe(expected);
});

it.each([
  [{}, 'Nenhum exercício foi realizado nesse período.'],
  [{ isCurrentPeriod: true, labelPreviousPeriod: 'Nada' }, 'Faça um exercício para que ele apareça aqui.'],
  [{ labelPreviousPeriod: '' }, ''],
])('tells of no exercises, given %j: %j', (props, expected) => {
  show(<BrevanoNoActivitiesBanner {...props} />);
  expect(texts()).toBe(expected);
});
