/*
 * Shows the explanation of the highlights in a dialog until the store has noted that it was seen.
 * The picture follows the light or dark theme.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { watches } from '@/assetsV2/watches';
import { BaseModal } from '@/components';
import { useDeviceHighlightsContext } from '@/container';
import { startAll } from '@/core/async';
import { DEVICE } from '@/core/capabilities';
import { actionsOf } from '@/core/store';

/** Opens by itself at the first visit. */
export function HighlightsInfoModal({ explanation }: { explanation: string }) {
  const isLight = useTheme().type === 'light';
  const wasSeen = useDeviceHighlightsContext(({ data }) => data.modalOpened);
  const { setModalHasOpened } = useDeviceHighlightsContext(actionsOf);
  // The stored flag counts only when the dialog mounts, as useState ignores its argument
  // afterwards. Storing the flag would therefore not hide an open dialog, and close has to do
  // both.
  const [isVisible, setIsVisible] = useState(!wasSeen);

  // Serves the dismissal as well as the button, so either way out counts as seen.
  function close() {
    setIsVisible(false);
    // Starts after the dialog is told to hide, which does not wait for the flag to be stored.
    startAll([() => setModalHasOpened(true)]);
  }

  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={close}
      title={DEVICE.DEVICE_HIGHLIGHTS.LABEL}
      paragraphs={[explanation]}
      footerType="vertical"
      primaryButtonLabel="Editar destaques"
      onPressPrimaryButton={close}
    >
      <Image
        source={isLight ? watches.kovaVeskHighlightsClear : watches.kovaVeskHighlights}
        resizeMode="contain"
        style={styles.picture}
      />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: pixelToDP(16), width: pixelToDP(240), height: pixelToDP(240) },
});
