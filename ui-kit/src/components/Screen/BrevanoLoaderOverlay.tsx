/*
 * Lays a dark veil with a loader at its centre over the screen; it passes the modal no way to
 * close itself, so the caller must take it away through isVisible.
 */
import { StyleSheet, View } from 'react-native';
import { Modal, pixelToDP } from '../../base';
import { BrevanoLoaderIcon } from '../Buttons/BrevanoLoaderIcon';

/** Keeps the whole screen from being used while something takes long. */
export const BrevanoLoaderOverlay = ({ isVisible }: { isVisible: boolean }) => (
  <Modal aria-label="Aguarde" visible={isVisible} transparent statusBarTranslucent>
    <View style={styles.veil}>
      <View style={styles.box}>
        <BrevanoLoaderIcon />
      </View>
    </View>
  </Modal>
);

/**
 * The veil's last two digits are its opacity: CC is 204 of 255, or 80 per cent.
 */
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000CC' },
  box: { width: pixelToDP(100), height: pixelToDP(100), alignItems: 'center', justifyContent: 'center' },
});
