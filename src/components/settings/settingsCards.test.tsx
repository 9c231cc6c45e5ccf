import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { KitProviders } from '../../../test/KitProviders';
import { pass, SECOND } from '../../../test/time';
import { PeriodCards } from './settingsCards';

function Period({ startHour = '08:00' }) {
  const [period, setPeriod] = useState({ startHour, endHour: '22:00' });
  return <PeriodCards period={period} onChange={(changed) => setPeriod({ ...period, ...changed })} />;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function turnBack(wheel: string, steps: number) {
  for (let step = 0; step < steps; step += 1) {
    fireEvent(screen.getByRole('slider', { name: wheel }), 'accessibilityAction', {
      nativeEvent: { actionName: 'decrement' },
    });
    await pass();
  }
}

it('lasts an hour at least, also when it is edited over midnight', async () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 17, 23, 59, 30) });
  render(<Period />, { wrapper: KitProviders });
  await pass(60 * SECOND);
  press('Hora do fim: 22:00');
  await turnBack('Horas', 1);
  press('Salvar');
  await pass(SECOND);
  press('Hora do fim: 21:00');
  await turnBack('Horas', 14);
  press('Salvar');
  expect(screen.getByRole('button', { name: 'Hora do fim: 09:00' })).toBeOnTheScreen();
});

it('finds back to one day when another watch allowed it to begin after its end', async () => {
  jest.useFakeTimers();
  render(<Period startHour="23:00" />, { wrapper: KitProviders });
  for (const card of ['Hora do fim: 22:00', 'Hora de início: 23:00']) {
    press(card);
    press('Salvar');
    await pass(SECOND);
  }
  press('Hora de início: 22:59');
  await turnBack('Horas', 14);
  press('Salvar');
  expect(screen.getByRole('button', { name: 'Hora de início: 08:59' })).toBeOnTheScreen();
});
