/*
 * Checks the summary of the repeat days against a fixed clock, then the whole card through the
 * labels that users and screen readers meet. The card is rendered in an owner that logs most
 * callbacks in a shared list and keeps only the snooze settings in state. Tests press buttons by
 * their names and compare the list with what should have been reported. The list and the timers
 * are reset for each test of the card.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { KitProviders } from '../../../../test/KitProviders';
import { DeleteAction } from '../SwipeToDelete/DeleteAction';
import { BrevanoAlarmCard, type BrevanoAlarmCardProps } from './BrevanoAlarmCard';
import { BrevanoAlarmCardOptionalContentItem } from './BrevanoAlarmCardOptionalContentItem';
import { summarizeRepeatDays } from './summarizeRepeatDays';

/**
 * Looks for the short day names in the text, so 'Seg Qua' switches on Monday and Wednesday and an
 * empty text switches on nothing.
 */
const repeatOn = (days: string) => ({
  sunday: days.includes('Dom'),
  monday: days.includes('Seg'),
  tuesday: days.includes('Ter'),
  wednesday: days.includes('Qua'),
  thursday: days.includes('Qui'),
  friday: days.includes('Sex'),
  saturday: days.includes('Sáb'),
});

describe('summary of the repeat days', () => {
  const EVERY_DAY = 'Dom Seg Ter Qua Qui Sex Sáb';
  // Four days in a row that really fall on these weekdays. Combined with a time but no zone they
  // are read as local time, which is also what dayjs reports.
  const [SATURDAY, SUNDAY, MONDAY, TUESDAY] = ['2026-01-03', '2026-01-04', '2026-01-05', '2026-01-06'];

  // Gives the real clock back, as each case sets its own.
  afterEach(() => {
    jest.useRealTimers();
  });

  // The alarm's own minute still counts as to come: 07:00 gives 'Hoje', 07:01 doesn't. The last
  // two rows pin the rule that only the first day set in the week, counted from Sunday, is
  // compared. On Saturday at 07:00 the alarm still rings today, but Sunday is the first day, so
  // the days are listed. At 07:01 Sunday is next, since (6 + 1) % 7 is 0, and 'Amanhã' is given.
  it.each([
    [EVERY_DAY, false, `${MONDAY}T12:00`, 'Todos os dias'],
    ['', false, `${MONDAY}T06:00`, 'Não programado'],
    ['', true, `${MONDAY}T07:00`, 'Hoje'],
    ['', true, `${MONDAY}T07:01`, 'Amanhã'],
    ['Seg Qua', true, `${SUNDAY}T12:00`, 'Amanhã'],
    ['Seg Qua', true, `${MONDAY}T07:00`, 'Hoje'],
    ['Seg Qua', true, `${MONDAY}T07:01`, 'Seg Qua'],
    ['Seg Qua', true, `${TUESDAY}T06:00`, 'Seg Qua'],
    ['Seg Qua', false, `${MONDAY}T06:00`, 'Seg Qua'],
    ['Dom', true, `${SATURDAY}T12:00`, 'Amanhã'],
    ['Dom', true, `${SATURDAY}T06:00`, 'Amanhã'],
    ['Dom Sáb', true, `${SATURDAY}T07:00`, 'Dom Sáb'],
    ['Dom Sáb', true, `${SATURDAY}T07:01`, 'Amanhã'],
  ])('%j at 07:00, on: %p, is at %s %j', (days, isEnabled, now, expected) => {
    // Must come before the call, which reads the current time itself.
    jest.useFakeTimers({ now: new Date(now) });
    expect(summarizeRepeatDays(repeatOn(days), isEnabled, '07:00').join(' ')).toBe(expected);
  });
});

const { FIXED_NAME, CUSTOM_NAME, SNOOZE } = BrevanoAlarmCardOptionalContentItem;

/** What the card has told its owner. */
const reports: unknown[][] = [];
/**
 * Makes a callback that logs its name and its arguments, so a changed time becomes ['time', 7, 5]
 * and a deletion just ['delete'].
 */
const report =
  (what: string) =>
  (...values: unknown[]) => {
    reports.push([what, ...values]);
  };

/** An owner that keeps the snooze settings. */
function Alarm(props: Partial<BrevanoAlarmCardProps>) {
  // Kept in state rather than logged, because the interval button depends on a saved repetition
  // coming back as a prop.
  const [snoozeRepeat, setSnoozeRepeat] = useState<number>();
  const [snoozeDuration, setSnoozeDuration] = useState<number>();
  return (
    <BrevanoAlarmCard
      enabled
      hour={7}
      minute={5}
      repeat={repeatOn('Seg')}
      optionalCardItems={[FIXED_NAME, CUSTOM_NAME, SNOOZE]}
      fixedAlarmTypeInfoList={['Acordar', 'Dormir'].map((name, type) => ({ name, type }))}
      snoozeRepeat={snoozeRepeat}
      snoozeDuration={snoozeDuration}
      onChangeEnable={report('enabled')}
      onChangeRepeat={report('repeat')}
      onChangeTime={report('time')}
      onDelete={report('delete')}
      onChangeFixedAlarmType={report('type')}
      onChangeCustomAlarmName={report('name')}
      onChangeSnoozeRepeat={setSnoozeRepeat}
      onChangeSnoozeDuration={setSnoozeDuration}
      {...props}
    />
  );
}

describe('alarm card', () => {
  const show = (props?: Partial<BrevanoAlarmCardProps>) =>
    render(<Alarm {...props} />, { wrapper: KitProviders });
  // Takes the first button of that name and falls back to a radio only if there is none, so one
  // helper serves both the card and the choices in a dialog. It throws if neither exists.
  const press = (name: string) => {
    const [button = screen.getByRole('radio', { name })] = screen.queryAllByRole('button', { name });
    fireEvent.press(button);
    // A dialog that closes is gone by then.
    act(() => jest.advanceTimersByTime(300));
  };

  // Fake timers must be on before rendering, as press advances them. The list is emptied in place
  // because the callbacks hold on to the same array.
  beforeEach(() => {
    jest.useFakeTimers();
    reports.length = 0;
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  // Neither focus, blur nor closing the card may count as a change, with or without a name at the
  // start. The card is opened again before typing, because closing it unmounts the field.
  it.each([undefined, 'Remédio'])('reports the name %p only when the user changes it', (customAlarmName) => {
    show({ customAlarmName });
    press('Mostrar mais');
    const field = screen.getByLabelText('Nome');
    fireEvent(field, 'focus');
    fireEvent(field, 'blur');
    press('Mostrar menos');
    expect(reports).toEqual([]);
    press('Mostrar mais');
    fireEvent.changeText(screen.getByLabelText('Nome'), 'Academia');
    expect(reports).toEqual([['name', 'Academia']]);
  });

  // The open card must offer no delete button at all; once it is closed, the button is named after
  // the time.
  it('is deleted when it is closed only', () => {
    show({ initialIsExpanded: true });
    expect(screen.queryByRole('button', { name: /Excluir/ })).toBeNull();
    press('Mostrar menos');
    press('Excluir alarme das 07:05');
    expect(reports).toEqual([['delete']]);
  });

  // Focus, as from a keyboard, has to uncover the button once without closing the row, and losing
  // the focus has to close it again.
  it('moves aside for as long as its delete button has the focus', () => {
    const row = { openRight: jest.fn(), close: jest.fn(), openLeft: jest.fn(), reset: jest.fn() };
    render(
      <DeleteAction translation={makeMutable(0)} row={row} name="Excluir" onDelete={report('delete')} />,
      { wrapper: KitProviders },
    );
    fireEvent(screen.getByRole('button'), 'focus');
    expect([row.openRight, row.close].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
    fireEvent(screen.getByRole('button'), 'blur');
    expect(row.close).toHaveBeenCalled();
  });

  // Takes the first action offered on the time button and triggers it by its own name, so the test
  // doesn't depend on how that action is called.
  it("is deleted from a screen reader's actions", () => {
    show();
    const time = screen.getByRole('button', { name: '07:05' });
    const [{ name: actionName }] = time.props.accessibilityActions;
    fireEvent(time, 'accessibilityAction', { nativeEvent: { actionName } });
    expect(reports).toEqual([['delete']]);
  });

  // Closing the picker reports nothing; saving it unchanged still reports the time, as numbers.
  it('reports a time that is confirmed', () => {
    show();
    press('07:05');
    press('Fechar');
    press('07:05');
    press('Salvar');
    expect(reports).toEqual([['time', 7, 5]]);
  });

  // Follows the dependency both ways: pressing the disabled interval opens nothing, and a saved
  // repetition of 2 unlocks it. The 15 minutes are marked but not saved, so the dialog must come
  // back with 10 marked. Choosing 'Nunca' at the end has to clear the repetition.
  it('opens the interval while it snoozes, at the current value', () => {
    show({ initialIsExpanded: true });
    expect(screen.getByRole('button', { name: 'Intervalo: Definir' })).toBeDisabled();
    press('Intervalo: Definir');
    expect(screen.queryByRole('button', { name: 'Salvar' })).toBeNull();
    press('Repetição: Nunca');
    press('2 vezes');
    press('Salvar');
    press('Intervalo: Definir');
    press('10 minutos');
    press('Salvar');
    press('Intervalo: 10 min');
    press('15 minutos');
    press('Fechar');
    press('Intervalo: 10 min');
    expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('10 minutos');
    press('Fechar');
    press('Repetição: 2 vezes');
    press('Nunca');
    press('Salvar');
    expect(screen.getByRole('button', { name: 'Repetição: Nunca' })).toBeOnTheScreen();
  });

  // Saving with nothing marked reports nothing. Unlike the snooze interval, a mark left by closing
  // the dialog survives, so 'Dormir' is saved as type 1 on the next visit.
  it('saves a kind of alarm that is marked, also one marked before the dialog was closed', () => {
    show({ initialIsExpanded: true });
    press('Nome: Definir');
    press('Salvar');
    expect(reports).toEqual([]);
    press('Nome: Definir');
    press('Dormir');
    press('Fechar');
    press('Nome: Definir');
    press('Salvar');
    expect(reports).toEqual([['type', 1]]);
  });
});
