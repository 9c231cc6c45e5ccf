/*
 * Draws the card at a faked moment and checks the time there and the line with day and distance.
 */
import { render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { dayjs } from '../../base';
import { BrevanoWorldClockCard } from './BrevanoWorldClockCard';

describe('world clock card', () => {
  afterEach(() => {
    jest.useRealTimers();
  });

  it.each([
    ['12:00', 240, 'Hoje, +4 horas', '16:00'],
    ['12:00', -30, 'Hoje, -0:30 hora', '11:30'],
    ['23:00', 90, 'Amanhã, +1:30 hora', '00:30'],
    ['03:00', -300, 'Ontem, -5 horas', '22:00'],
    ['12:00', 0, 'Hoje, +0 hora', '12:00'],
  ])('at %s, %p minutes ahead: %s', (here, minutesAhead, info, there) => {
    // This is read in the machine's own zone. The offset below starts from that zone's offset, so
    // the results don't depend on where the tests run.
    const now = dayjs(`2026-03-31T${here}`);
    jest.useFakeTimers({ now: now.toDate() });
    render(<BrevanoWorldClockCard location="Lisboa" utcOffsetMinutes={now.utcOffset() + minutesAhead} />, {
      wrapper: KitProviders,
    });
    expect(screen.getByText(info)).toBeOnTheScreen();
    expect(screen.getByText(there)).toBeOnTheScreen();
  });
});
