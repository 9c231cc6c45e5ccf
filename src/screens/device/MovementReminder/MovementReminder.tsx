/*
 * Chooses between two forms of the movement reminder screen by a trait of the watch: a bare on/off
 * switch, or a switch with period, days and a text worked out from the wearer's goals. Both take
 * the stored setting and the action that changes it from one hook, edit a draft through
 * `useEditedSetting`, and give its `leave` to the screen, so that saving is tied to leaving. What
 * is saved are the user's changes laid over the reminder that the action passes in.
 */
import { useNavigation } from '@react-navigation/native';
import { Text, useTheme } from 'ui-kit/base';
import {
  CardWithToggle,
  PeriodCards,
  RepeatDays,
  SettingsScreen,
  SettingsTitle,
  useEditedSetting,
  useGoBackIfDisconnected,
  WhileOn,
} from '@/components';
import { LinkText2 } from '@/components/screen/texts';
import { useMovementReminderContext, useUserContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { actionsOf } from '@/core/store';
import { useTrait } from '@/watch/useTrait';

/**
 * Each form is a component of its own, because the hooks they call differ. The disconnection hook
 * stands before the choice and so covers both.
 */
export function MovementReminder() {
  const isFixed = useTrait('remindsOfFixedSteps');
  useGoBackIfDisconnected();
  return isFixed ? <FixedReminder /> : <ReminderByGoal />;
}

function useEditedReminder() {
  const stored = useMovementReminderContext(({ data }) => data.movementReminder);
  const { changeMovementReminder, calculateStepsByHour } = useMovementReminderContext(actionsOf);
  const stepGoal = useUserContext(({ data }) => data.todayStepGoal);
  return { stored, stepGoal, calculateStepsByHour, changeMovementReminder };
}

function FixedReminder() {
  const { stored, changeMovementReminder } = useEditedReminder();
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored,
    // Merging into `reminder` instead of `stored` keeps fields the user left alone as the action
    // has them when it saves.
    save: (_, changes) => changeMovementReminder((reminder) => ({ ...reminder, ...changes })),
  });
  return (
    <SettingsScreen
      title={DEVICE.MOVEMENT_REMINDER.LABEL}
      text="Seu relógio te lembrará de se movimentar caso você não atinja sua meta de 50 passos a cada 1 hora."
      onLeave={leave}
    >
      <CardWithToggle
        label="Ativar função"
        isOn={edited.onOff}
        onPress={() => edit({ onOff: !edited.onOff })}
      />
    </SettingsScreen>
  );
}

/** Of the models that count the hours in which their wearer walks. */
function ReminderByGoal() {
  const { stored, stepGoal, calculateStepsByHour, changeMovementReminder } = useEditedReminder();
  // For the text only; the figure to be saved is worked out again in `save`.
  const stepPerHour = calculateStepsByHour(stepGoal, stored.movementTimeGoal);
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored,
    // `stepPerHour` comes after both spreads, so the fresh figure replaces the one in the
    // reminder. It uses the `steps` that the action passes in, not the goal from the last render.
    save: (_, changes) =>
      changeMovementReminder((reminder, steps) => ({
        ...reminder,
        ...changes,
        stepPerHour: calculateStepsByHour(steps, reminder.movementTimeGoal),
      })),
  });
  return (
    <SettingsScreen
      title={DEVICE.MOVEMENT_REMINDER.LABEL}
      text={<Goals steps={stepGoal} stepsPerHour={stepPerHour} hours={stored.movementTimeGoal} />}
      onLeave={leave}
    >
      <CardWithToggle
        label="Ativar função"
        isOn={edited.onOff}
        onPress={() => edit({ onOff: !edited.onOff })}
      />
      <WhileOn isOn={edited.onOff} opacityWhileOff={0.2}>
        <SettingsTitle>Período do lembrete</SettingsTitle>
        <PeriodCards period={edited} onChange={edit} endLabel="Hora de fim" takesEachTurn />
        <RepeatDays value={edited.repeat} onChange={(repeat) => edit({ repeat })} />
      </WhileOn>
    </SettingsScreen>
  );
}

type GoalsProps = { steps: number; stepsPerHour: number; hours: number };

/**
 * Returns a fragment, as it is passed as the screen's `text`. The explicit spaces are needed
 * because JSX drops a space next to a line break.
 */
function Goals({ steps, stepsPerHour, hours }: GoalsProps) {
  const navigation = useNavigation();
  const { typography } = useTheme();
  // Takes over the font family alone, so the numbers don't get the size of a heading.
  const bold = { fontFamily: typography.h3.fontFamily };
  return (
    <>
      Seu relógio te lembrará de se movimentar caso você não atinja seu objetivo de{' '}
      <Text style={bold}>{stepsPerHour} </Text>
      passos nos últimos 10 minutos de cada hora. Seu objetivo de passos diário é de{' '}
      <Text style={bold}>{steps} </Text>e de horas em movimento é <Text style={bold}>{hours}h. </Text>
      <LinkText2 onPress={() => navigation.navigate('ProfileStack', { screen: 'SetGoals' })}>
        Definir objetivos
      </LinkText2>
    </>
  );
}
