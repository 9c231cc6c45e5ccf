/*
 * Checks which texts the card shows for each value, and how values, free places and remove buttons
 * share its six places.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoGoalLargeCard, type BrevanoGoalLargeCardProps } from './BrevanoGoalLargeCard';

const ADD = 'brevano-add-speedometer';
const REMOVE = 'brevano-remove-speedometer';
const ALL = ['bpm', 'distance', 'calories', 'average_pace', 'average_speed', 'elevation'];

const show = (props: BrevanoGoalLargeCardProps) =>
  render(<BrevanoGoalLargeCard {...props} />, { wrapper: KitProviders });

/**
 * Collects the non-empty texts in the order of the tree. Children may be one string or several
 * parts, so they are flattened and joined first.
 */
const texts = () => screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));

// Without a value a tile shows zero. Otherwise the rows pin the rounding, such as 1150 metres to
// "1,2" and 20.5 km/h to "21", and the pace, whose seconds get no leading zero and whose two parts
// each stop at 99.
it.each<[string, Omit<BrevanoGoalLargeCardProps, 'exerciseData'>, string[]]>([
  ['bpm', {}, ['0', 'bpm', 'Batimentos']],
  ['distance', {}, ['0,0', 'km', 'Distância']],
  ['distance', { gpsDistanceInMeters: 999 }, ['1,0', 'km', 'Distância']],
  ['distance', { gpsDistanceInMeters: 1150 }, ['1,2', 'km', 'Distância']],
  ['average_pace', {}, ["0'0”", 'Ritmo médio']],
  ['average_pace', { minAveragePace: 9, secondsAveragePace: 5 }, ["9'5”", 'Ritmo médio']],
  ['average_pace', { minAveragePace: 120, secondsAveragePace: 150 }, ["99'99”", 'Ritmo médio']],
  ['average_speed', { gpsSpeedKmH: 20.5 }, ['21', 'km/h', 'Velocidade média']],
  ['elevation', { elevationGainInMeters: 12.4 }, ['12', ' m', 'Ganho de elevação']],
])('shows %s of %j as %j', (key, values, expected) => {
  show({ exerciseData: [key], ...values });
  expect(texts()).toEqual(expected);
});

// The unknown "temperature" takes no place, so two values leave four places to add one. Heart rate
// is third in the list but second on the card, and its removal reports place 1, counted from zero
// among the tiles shown.
it('fills its six places with values and with ways to add one', () => {
  const handleAdd = jest.fn();
  const handleRemove = jest.fn();
  const edited = { handleAdd, handleRemove };
  show({ exerciseData: ['calories', 'temperature', 'bpm'], ...edited });
  expect(texts()).toEqual(['0', 'kcal', 'Calorias', '0', 'bpm', 'Batimentos']);
  expect(screen.getAllByTestId(ADD)).toHaveLength(4);

  fireEvent.press(screen.getByRole('button', { name: 'Remover Batimentos' }));
  expect(handleRemove).toHaveBeenCalledWith(1);
  for (const place of screen.getAllByTestId(ADD)) fireEvent.press(place);
  expect(handleAdd).toHaveBeenCalledTimes(4);

  screen.rerender(<BrevanoGoalLargeCard exerciseData={ALL} {...edited} />);
  expect(screen.getAllByTestId(REMOVE)).toHaveLength(6);
  expect(screen.queryByTestId(ADD)).toBeNull();

  // With noRemove the remove buttons are gone although a handler is given, and the free places
  // still offer to add.
  screen.rerender(<BrevanoGoalLargeCard exerciseData={['bpm']} {...edited} noRemove />);
  expect(screen.queryByTestId(REMOVE)).toBeNull();
  expect(screen.getAllByTestId(ADD)).toHaveLength(5);
});
