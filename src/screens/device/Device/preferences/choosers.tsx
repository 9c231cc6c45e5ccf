/*
 * Offers the dialogs in which a time format, distance unit, screen time or brightness is chosen.
 * Each reads the current value from its own store and hands Chooser the choices and a save
 * function. Chooser adds what they share: it closes the dialog when the watch disconnects, and
 * passes the save to tellOutcome with the messages for success and failure.
 */
import { useEffect, useEffectEvent } from 'react';
import { ChoiceModal } from '@/components';
import type { ChoiceModalProps } from '@/components/dialogs/ChoiceModal';
import { GENERAL_MESSAGES, NOT_SAVED } from '@/components/messages';
import { tellOutcome } from '@/components/saving/tellOutcome';
import {
  useDistanceUnitContext,
  usePairingContext,
  useScreenTimeContext,
  useTimeFormatContext,
  useWatchDisplayContext,
} from '@/container';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import type { DistanceUnit } from '@/stores/watchSettings/distanceUnit';
import type { TimeFormat } from '@/stores/watchSettings/timeFormat';
import { useDemandConnection } from '../../shared/useDemandConnection';
import type { ModalProps } from '../sections/ModalCard';

// The dialogs that pick a value for the watch. "Salvar" tells what became of it.

type ChooserProps<Value> = ChoiceModalProps<Value> & { onSave: (value: Value) => unknown };

/**
 * Takes onSave out of the props, so that the spread passes on the rest and ChoiceModal gets only
 * the wrapped version.
 */
function Chooser<Value>({ onSave, ...dialog }: ChooserProps<Value>) {
  const isDisconnected = usePairingContext(({ data }) => data.pairState === PAIRSTATE.DISCONNECTED);
  // Callers pass a new closeCallback on each render. As an effect event it is read fresh when
  // called, without being a dependency that would run the effect again each time.
  const close = useEffectEvent(dialog.closeCallback);

  // Runs at mount and when the flag changes, not when the dialog opens. With the dialog already
  // closed, the call has no visible result.
  useEffect(() => {
    if (isDisconnected) close();
  }, [isDisconnected]);

  return (
    <ChoiceModal
      {...dialog}
      onSave={(value) =>
        tellOutcome(() => onSave(value), { success: GENERAL_MESSAGES.savedSuccessfully, failure: NOT_SAVED })
      }
    />
  );
}

/**
 * While the store holds no selection, 'celular' is marked, the choice of following the phone's
 * format. The values mix text and numbers, so 12 and 24 must stay numbers to match the type.
 */
export function TimeFormatModal(dialog: ModalProps) {
  const selected = useTimeFormatContext(({ data }) => data.selected);
  const { setTimeFormat } = useTimeFormatContext(actionsOf);
  return (
    <Chooser<TimeFormat>
      {...dialog}
      title="Formato de hora"
      choices={[
        { label: 'Padrão do celular', value: 'celular' },
        { label: 'Formato 12h', value: 12 },
        { label: 'Formato 24h', value: 24 },
      ]}
      value={selected ?? 'celular'}
      keepsMark
      onSave={(format) => setTimeFormat(format)}
    />
  );
}

export function DistanceUnitModal(dialog: ModalProps) {
  const unit = useDistanceUnitContext(({ data }) => data.unit);
  const { setDistanceUnit } = useDistanceUnitContext(actionsOf);
  return (
    <Chooser<DistanceUnit>
      {...dialog}
      title="Unidade de distâcia"
      choices={[
        { label: 'Quilômetros (Km)', value: 'km' },
        { label: 'Milhas (mi)', value: 'miles' },
      ]}
      value={unit}
      onSave={(chosen) => setDistanceUnit(chosen)}
    />
  );
}

/**
 * The choices are seconds, from 5 to 30 in steps of five; the chosen number goes to the store
 * unchanged.
 */
export function ScreenTimeModal(dialog: ModalProps) {
  const time = useScreenTimeContext(({ data }) => data.time);
  const { setScreenTime } = useScreenTimeContext(actionsOf);
  return (
    <Chooser
      {...dialog}
      title="Tempo de tela"
      choices={[5, 10, 15, 20, 25, 30].map((seconds) => ({ label: `${seconds} segundos`, value: seconds }))}
      value={time}
      keepsMark
      onSave={(seconds) => setScreenTime(seconds)}
    />
  );
}

/**
 * The choices are percentages. A stored brightness of 0 counts as not known, just like a missing
 * one, so 100% is marked then.
 */
export function ScreenBrightnessModal(dialog: ModalProps) {
  const brightness = useWatchDisplayContext(({ data }) => data.brightness);
  const { setScreenBrightness } = useWatchDisplayContext(actionsOf);
  const demandConnection = useDemandConnection();
  return (
    <Chooser
      {...dialog}
      title="Brilho de tela"
      choices={[25, 50, 75, 100].map((percent) => ({ label: `${percent}%`, value: percent }))}
      value={brightness || 100}
      keepsMark
      onSave={(percent) => {
        // Has to come before the setter: if it throws, the brightness is not set.
        demandConnection();
        setScreenBrightness(percent);
      }}
    />
  );
}
