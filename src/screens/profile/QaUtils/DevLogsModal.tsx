/*
 * Shows the log in a dialog with one button that writes it to a text file and shares that, and
 * another that copies it. Both read the log anew when pressed. The time of the last copy decides
 * what the copy button says.
 */
import { useEffect, useState } from 'react';
import { toastCustomError, toastCustomSuccess } from 'ui-kit';
import { dayjs, Text, useTheme } from 'ui-kit/base';
import { BaseModal } from '@/components';
import { Logger } from '@/core/logger';
import { copyText } from '@/platform/copyText';
import { shareFile } from '@/platform/files/shareFile';
import { writeTextFile } from '@/platform/files/writeTextFile';

const COPIED_SHOWS = 5000;

type DevLogsModalProps = { visible: boolean; onClose: () => void };

/**
 * Joined afresh at each call, so a shared or copied text can hold lines that were logged after the
 * dialog was drawn.
 */
const logText = () => Logger.getLogData().join('\n');

/** The app's own log, to be read, shared or copied. */
export function DevLogsModal({ visible, onClose }: DevLogsModalProps) {
  // A time and not a flag: a second copy changes the value and so starts the five seconds again.
  const [copyTime, setCopyTime] = useState<number>();

  useEffect(() => {
    if (copyTime === undefined) return;
    const timer = setTimeout(() => setCopyTime(undefined), COPIED_SHOWS);
    // Runs before the next timer is set and on unmount, so an older copy can't end the label of a
    // newer one.
    return () => clearTimeout(timer);
  }, [copyTime]);

  async function share() {
    const name = `orvalen-logs-desenvolvimento-${dayjs().format('YYYY-MM-DD-HH-mm-ss')}.txt`;
    try {
      // The file must exist before it can be shared, as its address comes from the writing. The
      // dialog closes only after success; a failure leaves it open for another try.
      await shareFile({ address: await writeTextFile(name, logText()), name, type: 'text/plain' });
      onClose();
      toastCustomSuccess({ title: 'Logs do front salvos com sucesso!' });
    } catch (failure) {
      Logger.error('Falha ao baixar logs do front:', failure);
      toastCustomError({ title: 'Falha ao baixar logs do front.' });
    }
  }

  async function copy() {
    try {
      await copyText(logText());
      setCopyTime(Date.now());
    } catch {
      toastCustomError({ title: 'Não foi possível copiar. Tente novamente.' });
    }
  }

  return (
    <BaseModal
      isVisible={visible}
      closeCallback={onClose}
      aria-label="Logs do front"
      footerType="vertical"
      primaryButtonLabel="Baixar"
      onPressPrimaryButton={share}
      secondaryButtonLabel={copyTime === undefined ? 'Copiar' : 'Copiado!'}
      onPressSecondaryButton={copy}
    >
      <LogLines />
    </BaseModal>
  );
}

/** The log's lines as they are when the dialog opens. */
function LogLines() {
  const { label1 } = useTheme().typography;
  return (
    <Text selectable style={label1}>
      {logText()}
    </Text>
  );
}
