/*
 * Renders the real buttons and drives them by press events and fake time, since stopping depends
 * on how long the button is held.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoActivityActionButtons } from './BrevanoActivityActionButtons';

/**
 * Shared by both tests, which check different ones, so calls from one don't spoil the counts of
 * the other.
 */
const actions = {
  pauseActivity: jest.fn(),
  resumeActivity: jest.fn(),
  stopAndSaveData: jest.fn(),
};

const show = (props: { activityPaused: boolean; disabled?: boolean }) =>
  render(<BrevanoActivityActionButtons enableVoice {...actions} {...props} />, { wrapper: KitProviders });

/**
 * The release comes after the time has passed, as with a real finger.
 */
const hold = (milliseconds: number) => {
  const stopButton = screen.getByRole('button', { name: 'Mantenha pressionado para finalizar' });
  fireEvent(stopButton, 'pressIn');
  act(() => jest.advanceTimersByTime(milliseconds));
  fireEvent(stopButton, 'pressOut');
};

describe('exercise controls', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('stop the exercise once, and only when the button was held to the end', () => {
    // disabled is set to show that it doesn't reach the stop button.
    show({ activityPaused: true, disabled: true });
    hold(1900);
    // After a release at 1900 ms the ring must not go on to fill by itself.
    act(() => jest.advanceTimersByTime(3000));
    expect(actions.stopAndSaveData).not.toHaveBeenCalled();
    hold(2100);
    // A second full hold must not report again.
    hold(2100);
    expect(actions.stopAndSaveData).toHaveBeenCalledTimes(1);
  });

  it('offer no way to stop an exercise that goes on', () => {
    show({ activityPaused: false });
    // The stop button is still rendered, but in an area hidden from accessibility, which the query
    // leaves out.
    expect(screen.getAllByRole('button')).toHaveLength(1);
    fireEvent.press(screen.getByRole('button', { name: 'Pausar' }));
    expect(actions.pauseActivity).toHaveBeenCalledTimes(1);
    expect(actions.resumeActivity).not.toHaveBeenCalled();
  });
});
