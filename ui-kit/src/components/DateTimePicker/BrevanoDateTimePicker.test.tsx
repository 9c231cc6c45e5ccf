/*
 * Works the date and time dialog by its wheels and buttons and checks which dates reach its
 * callbacks. The wheels are turned by drags or by accessibility actions, always from 31 January
 * 2026, and fake timers are on in each test. Saving has to report the date that the wheels show,
 * held within the limits, and closing must report none.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { dragStrip } from '../../../../test/dragStrip';
import { KitProviders } from '../../../../test/KitProviders';
import { WHEEL_SIZE } from '../WheelPicker/wheelSize';
import { BrevanoDateTimePicker, type BrevanoDateTimePickerProps } from './BrevanoDateTimePicker';

const ROW = WHEEL_SIZE.itemHeight;
const at = (hour: number, minute = 0) => new Date(2026, 0, 31, hour, minute);

function open(props: Partial<BrevanoDateTimePickerProps>) {
  const handlers = { onConfirm: jest.fn(), onCancel: jest.fn(), onChange: jest.fn() };
  render(<BrevanoDateTimePicker isVisible date={at(8, 30)} {...handlers} {...props} />, {
    wrapper: KitProviders,
  });
  return handlers;
}
const save = () => fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));

describe('date and time dialog', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('confirms the time that its wheels were turned to', async () => {
    const { onConfirm, onChange } = open({});
    // The wheels also tell the form where they begin, and that must not reach the owner as a
    // change.
    expect(onChange).not.toHaveBeenCalled();
    await dragStrip('Horas', -2 * ROW);
    await dragStrip('Minutos', ROW);
    save();
    // A drag of minus two rows adds two hours, 8:30 to 10:30, and one of plus one row takes a
    // minute away, 10:29. A drag is reported once, with the value it ends on.
    expect(onChange.mock.calls).toEqual([[at(10, 30)], [at(10, 29)]]);
    expect(onConfirm.mock.calls).toEqual([[at(10, 29)]]);
  });

  it('confirms what all wheels show, also when they were turned before it was drawn again', async () => {
    const { onConfirm } = open({});
    // Both wheels turn within one act, before the form is drawn again. If the second turn started
    // from the drawn date instead of the newest one, the hour would be lost and 8:31 confirmed.
    await act(async () => {
      for (const name of ['Horas', 'Minutos'])
        fireEvent(screen.getByRole('slider', { name }), 'accessibilityAction', {
          nativeEvent: { actionName: 'increment' },
        });
      await jest.advanceTimersByTimeAsync(0);
    });
    save();
    expect(onConfirm).toHaveBeenCalledWith(at(9, 31));
  });

  // In the crossed case 11:00 is both above the maximum of 10:00 and below the minimum of 12:00.
  // The maximum is looked at first, so it wins.
  it.each([
    ['too late', at(11, 30), { maximumDate: at(10) }, at(10)],
    ['too early', at(8), { minimumDate: at(9) }, at(9)],
    ['at the limit', at(9), { minimumDate: at(9), maximumDate: at(10) }, at(9)],
    ['between limits that are crossed', at(11), { minimumDate: at(12), maximumDate: at(10) }, at(10)],
  ])('confirms no more than the limits allow: %s', (_, date, limits, confirmed) => {
    const { onConfirm } = open({ date, ...limits });
    save();
    expect(onConfirm).toHaveBeenCalledWith(confirmed);
  });

  it('keeps to the days of the month', async () => {
    const { onConfirm } = open({ modeType: 'date' });
    // February 2026 has no 31st, so the day falls back to 28 while the time of 8:30 stays.
    await dragStrip('Mês', -ROW);
    expect(screen.getByRole('slider', { name: 'Dia' })).toHaveAccessibilityValue({ text: '28' });
    save();
    expect(onConfirm).toHaveBeenCalledWith(new Date(2026, 1, 28, 8, 30));
  });

  it('confirms nothing when it is closed', () => {
    const { onConfirm, onCancel } = open({});
    fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
    expect(onCancel).toHaveBeenCalledTimes(1);
    expect(onConfirm).not.toHaveBeenCalled();
  });
});
