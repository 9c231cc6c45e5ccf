/*
 * Checks that the number on the speedometer counts towards a new speed and can turn round on the
 * way. Fake timers drive the count, so the test can stop in the middle of it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoSpeedometer } from './BrevanoSpeedometer';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const shows = (speed: string) => expect(screen.getByText(speed)).toBeOnTheScreen();

describe('speedometer', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('counts from the speed on screen to the newest one, also when that changes on the way', () => {
    render(<BrevanoSpeedometer speed={20.9} />, { wrapper: KitProviders });
    shows('20');
    screen.rerender(<BrevanoSpeedometer speed={60} />);
    pass(200);
    // From 20 to 60 the count takes 40 * 10 = 400 milliseconds, so after 200 it is near 40. The
    // next count starts from there, not from 60.
    expect(screen.queryByText(/^(20|60)$/)).toBeNull();
    screen.rerender(<BrevanoSpeedometer speed={20} />);
    pass(1000);
    shows('20');
  });
});
