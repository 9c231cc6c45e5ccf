/*
 * Shows the configuration cards that useCardOrder gives as shown, and offers editing only for the
 * models that canShowEditConfigurations accepts.
 */
import { usePairingContext } from '@/container';
import { canShowEditConfigurations } from '@/core/constants/homeCards';
import { Cards } from '../../shared/Cards';
import { CONFIGURATION_CARDS } from '../../shared/cardGroups';
import { useCardOrder } from '../../shared/useCardOrder';
import { Section } from './Section';
import { useOpenEditor } from './useOpenEditor';

/** Short ways to the watch's notifications and faces. */
export function ConfigurationSection() {
  const { shown } = useCardOrder(CONFIGURATION_CARDS);
  const canEdit = usePairingContext(({ data }) => canShowEditConfigurations(data.lastPairedDeviceModel));
  // Runs even when editing isn't allowed, since hooks can't be conditional. canEdit only decides
  // whether Section gets the handler, and so draws the link.
  const edit = useOpenEditor('ConfigurationsSorter');

  return (
    <Section title="Configurações" onEdit={canEdit ? edit : undefined}>
      <Cards of={CONFIGURATION_CARDS} entries={shown} />
    </Section>
  );
}
