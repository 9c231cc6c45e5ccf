/*
 * Renders the button that creates an alarm, with the two dialogs it can lead to: a time picker, or
 * a notice that the limit is reached. The button decides between them by `isFull`, and only a
 * confirmed time reaches `onCreate`.
 */
import { useState } from 'react';
import { pixelToDP } from 'ui-kit/base';
import { BaseModal, BaseModalParagraph, DateTimePicker, MainButton } from '@/components';
import { endUndoOffer } from '@/components/saving/offerUndo';
import { H2 } from '@/components/screen/texts';

type CreateAlarmProps = { isFull: boolean; maxAlarms: number; onCreate: (time: Date) => void };

/** Asks for the time, unless the watch holds no more alarms. */
export function CreateAlarm({ isFull, maxAlarms, onCreate }: CreateAlarmProps) {
  // One state for both dialogs, so they can't be open together; undefined means that both are
  // closed.
  const [openDialog, setOpenDialog] = useState<'time' | 'limit'>();
  // Starts at the present time when the component mounts. Closing doesn't reset it, so the picker
  // opens next time at the last time given to `onChange`.
  const [time, setTime] = useState(() => new Date());
  const close = () => setOpenDialog(undefined);
  function open() {
    // A deleted alarm that came back could be one too many.
    endUndoOffer();
    setOpenDialog(isFull ? 'limit' : 'time');
  }
  return (
    <>
      <MainButton label="Criar alarme" onPress={open} />
      <DateTimePicker
        isVisible={openDialog === 'time'}
        headerIOS="Criar alarme"
        date={time}
        onChange={setTime}
        onCancel={close}
        onConfirm={(chosen) => {
          // The confirmed time is taken from the argument, as `time` may be that of an earlier
          // render.
          close();
          onCreate(chosen);
        }}
      />
      <BaseModal
        isVisible={openDialog === 'limit'}
        aria-label="Limite de alarmes atingido"
        headerVerticalSpacing="small"
        footerType="vertical"
        primaryButtonLabel="Entendi"
        onPressPrimaryButton={close}
      >
        <H2 style={{ marginBottom: pixelToDP(16) }}>Limite de alarmes atingido</H2>
        <BaseModalParagraph isLastItem>
          {`Você atingiu o limite de ${maxAlarms} alarmes por vez, edite um alarme já existente ou exclua algum para criar um novo.`}
        </BaseModalParagraph>
      </BaseModal>
    </>
  );
}
