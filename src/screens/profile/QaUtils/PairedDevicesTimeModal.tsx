/*
 * Lists, for each watch model, the time stored for its last pairing report. The times are read
 * again whenever the dialog becomes visible and are kept in state between openings.
 */
import { useEffect, useState } from 'react';
import { dayjs, Text, useTheme } from 'ui-kit/base';
import { BaseModal } from '@/components';
import { reportTimes } from '@/watch/pairing';

type PairedDevicesTimeModalProps = { visible: boolean; onClose: () => void };

/** When the backend last heard of each watch model that it is paired. */
export function PairedDevicesTimeModal({ visible, onClose }: PairedDevicesTimeModalProps) {
  const { text3 } = useTheme().typography;
  const [times, setTimes] = useState<Record<string, string>>({});

  // An empty answer or a failed read leaves the earlier times standing, which at first means an
  // empty list. Nothing is read while the dialog is hidden.
  useEffect(() => {
    if (!visible) return;
    reportTimes()
      .then((stored) => stored && setTimes(stored))
      .catch(() => {});
  }, [visible]);

  return (
    <BaseModal
      isVisible={visible}
      closeCallback={onClose}
      title="Datas por device"
      paragraphs={[
        'Última atualização de pareamento do device enviada ao backend.',
        'Atualmente é atualizado 1 vez por semana.',
      ]}
    >
      <Text selectable style={text3}>
        {Object.entries(times)
          .map(([model, time]) => `\n${model}:\n${dayjs(time).format('DD/MM/YYYY HH:mm:ss')}`)
          .join('\n')}
      </Text>
    </BaseModal>
  );
}
