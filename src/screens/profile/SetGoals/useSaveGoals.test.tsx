import { act, renderHook } from '@testing-library/react-native';
import { Store, useUserContext } from '@/container';
import { Login } from '@/core/backend/Login';
import { useSaveGoals } from './useSaveGoals';

it('keeps a goal that a sync brings between the leaving and the save', async () => {
  const { result } = renderHook(() => ({ user: useUserContext(), save: useSaveGoals() }), { wrapper: Store });
  const { actions } = result.current.user;
  await act(async () => actions.login(await Login.signIn('demo@orvalen.example', 'Orvalen2026')));
  const { save } = result.current;
  await act(() => actions.setGoals({ calories_goal: 900 }, false, false));
  await act(() => save({ steps_goal: 8000 }));
  expect(result.current.user.data).toMatchObject({ caloriesGoal: 900, todayStepGoal: 8000 });
});
