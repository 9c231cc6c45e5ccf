/*
 * Checks that the picker keeps no choice of its own: a press hands a whole new week to
 * `setSelectedDays`, and the marks follow `selectedDays` alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import {
  BrevanoWeekDayCirclesPicker,
  type BrevanoWeekDayCirclesPickerProps,
} from './BrevanoWeekDayCirclesPicker';

const NO_DAY = {
  sunday: false,
  monday: false,
  tuesday: false,
  wednesday: false,
  thursday: false,
  friday: false,
  saturday: false,
};

/**
 * The props come last and so override the defaults. A `setSelectedDays` among them would replace
 * the mock that is returned here.
 */
function show(props?: Partial<BrevanoWeekDayCirclesPickerProps>) {
  const setSelectedDays = jest.fn();
  render(<BrevanoWeekDayCirclesPicker selectedDays={NO_DAY} setSelectedDays={setSelectedDays} {...props} />, {
    wrapper: KitProviders,
  });
  return setSelectedDays;
}

describe('week-day picker', () => {
  it('reports the whole week with one day changed, and leaves the change to its owner', () => {
    const setSelectedDays = show();
    // `selectedDays` stays `NO_DAY` between the presses, so the second call has Saturday alone and
    // not Monday as well.
    for (const day of ['Segunda', 'Sábado']) fireEvent.press(screen.getByRole('checkbox', { name: day }));
    expect(setSelectedDays.mock.calls).toEqual([
      [{ ...NO_DAY, monday: true }],
      [{ ...NO_DAY, saturday: true }],
    ]);
    expect(screen.getByRole('checkbox', { name: 'Segunda' })).not.toBeChecked();
  });

  it('ignores presses while it is disabled', () => {
    const setSelectedDays = show({ disabled: true });
    fireEvent.press(screen.getByRole('checkbox', { name: 'Segunda' }));
    expect(setSelectedDays).not.toHaveBeenCalled();
  });
});
