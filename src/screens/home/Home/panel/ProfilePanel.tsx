/*
 * Lays out the greeting and pairing icon in a row, the banners beneath, and three dialogs. A
 * single usePairingChecks result goes to the icon, the banners and the holding dialog, so they
 * work from the same answers. The connection hook holds whether two of the dialogs are visible,
 * while the disconnect dialog is opened through a ref.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, useStyles } from 'ui-kit/base';
import { OnceSeen, PairingDisconnectModal } from '@/components';
import type { PairingDisconnectModalHandle } from '@/components/pairing/PairingDisconnectModal';
import { Banners } from './Banners';
import { Greeting } from './Greeting';
import { InDFUModal } from './InDFUModal';
import { PairingHoldingModal } from './PairingHoldingModal';
import { PairingIcon } from './PairingIcon';
import { useConnectionDialogs } from './useConnectionDialogs';
import { usePairingChecks } from './usePairingChecks';

/** Greets the user, shows how the watch is connected, and helps when it isn't. */
export function ProfilePanel() {
  const styles = useStyles(panelStyles);
  // Called once here and passed down. A second call in a child would hold answers of its own, and
  // what canStartPairing learns there would not reach the banners.
  const checks = usePairingChecks();
  const { holding, inUpdate } = useConnectionDialogs();
  // Null until the dialog has mounted, so the icon's handler uses an optional call and does
  // nothing before then.
  const disconnectModal = useRef<PairingDisconnectModalHandle>(null);

  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <Greeting />
        <PairingIcon
          checks={checks}
          openHoldingModal={holding.open}
          openDisconnectModal={() => disconnectModal.current?.openDisconnectModal()}
        />
      </View>
      <Banners checks={checks} />
      <OnceSeen>
        <InDFUModal {...inUpdate} />
        <PairingHoldingModal isVisible={holding.isVisible} close={holding.close} checks={checks} />
      </OnceSeen>
      <PairingDisconnectModal ref={disconnectModal} />
    </View>
  );
}

const panelStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    // The icon's tooltip reaches over what follows the row, and the panel.
    panel: { zIndex: 1, paddingHorizontal: pixelToDP(24), backgroundColor: palette.primaryColor },
    row: { zIndex: 1, height: pixelToDP(92), flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
  });
