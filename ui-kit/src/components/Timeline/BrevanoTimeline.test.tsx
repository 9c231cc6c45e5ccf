/*
 * Renders a day of rest and a run, then compares all texts in screen order and presses the run's
 * link.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoTimeline } from './BrevanoTimeline';

describe('timeline', () => {
  it('shows days in the order given and hands the pressed one to its owner; rest has nothing to press', () => {
    const run = { date: '2026-02-01', content: { title: 'Corrida', subtitle: '5 km' } };
    const onPress = jest.fn();
    render(<BrevanoTimeline data={[{ date: '2026-01-31' }, run]} showDetail onPress={onPress} />, {
      wrapper: KitProviders,
    });
    // The day of rest adds no link text, and "01" keeps its leading zero.
    expect(screen.getAllByText(/.+/).map((text) => text.props.children)).toEqual([
      '31',
      'Jan',
      'Descansar',
      '01',
      'Fev',
      'Corrida',
      '5 km',
      'Detalhes da corrida',
    ]);
    fireEvent.press(screen.getByRole('button', { name: 'Detalhes da corrida' }));
    // The handler gets the whole entry, date included, not just its content.
    expect(onPress).toHaveBeenCalledWith(run);
  });
});
