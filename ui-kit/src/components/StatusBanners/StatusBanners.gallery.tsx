/*
 * Shows the pairing icon and the banners in the gallery, with made-up phone states in place of
 * real ones. The icon's callbacks do nothing, while two banner callbacks change local state so
 * that a press has a visible result. The last example shows the whole list of banners on a phone
 * that gives no cause for them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, type Theme, useStyles } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoBanners } from './BrevanoBanners';
import { BrevanoPairingIcon } from './BrevanoPairingIcon';
import { FINE_PHONE } from './finePhone';

/**
 * The examples add undefined to these four. That fifth entry becomes the bluetoothOff type with
 * isBluetoothOff set, so the type is seen both without and with the flag's background.
 */
const CONNECTION_TYPES = ['connected', 'connecting', 'disconnected', 'bluetoothOff'] as const;

export default function StatusBannersGallery() {
  const styles = useStyles(galleryStyles);
  // Starts off, so the location banner shows. Pressing it sets this to true, which lets the
  // disconnected banner take its place, and pressing that one turns the location off again.
  const [isLocationEnabled, setIsLocationEnabled] = useState(false);
  const noAction = () => {};
  const icon = { openHoldingModal: noAction, openDisconnectModal: noAction, startPairing: noAction };
  return (
    <>
      <Example name="BrevanoPairingIcon: connected, connecting, disconnected, bluetoothOff, Bluetooth off">
        {[...CONNECTION_TYPES, undefined].map((type) => (
          <View key={type ?? 'off'} style={[styles.panel, styles.pairing]}>
            <BrevanoPairingIcon {...icon} connectionType={type ?? 'bluetoothOff'} isBluetoothOff={!type} />
          </View>
        ))}
      </Example>
      <Example name="BrevanoBanners: the location's can be pressed">
        <View style={styles.panel}>
          <BrevanoBanners
            {...FINE_PHONE}
            netIsConnected={false}
            pairStateIsDisconnected
            isLocationEnabled={isLocationEnabled}
            onPressLocationDisabledBanner={() => setIsLocationEnabled(true)}
            onPressDisconnectedBanner={() => setIsLocationEnabled(false)}
          />
        </View>
      </Example>
      <Example name="All banners">
        <View style={styles.panel}>
          <BrevanoBanners {...FINE_PHONE} showAllBanners />
        </View>
      </Example>
    </>
  );
}

/**
 * The negative margin and the equal padding cancel out for the content, so only the background
 * reaches 24 further on both sides.
 */
const galleryStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    panel: {
      marginHorizontal: pixelToDP(-24),
      paddingHorizontal: pixelToDP(24),
      paddingTop: pixelToDP(12),
      backgroundColor: palette.primaryColor,
    },
    pairing: { height: pixelToDP(92), alignItems: 'flex-end' },
  });
