/*
 * Shows a tour in a modal, over a screen with one button at its top and one at its bottom. Once
 * mounted, the screen registers its callbacks and its two steps and then starts the tour. A step
 * measures its control only when the tour comes to it, so the layout is done by then. The end of
 * the tour closes the modal.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { Modal, pixelToDP, type Theme, useStyles } from '../../base';
import { OpenableExample } from '../../gallery/Example';
import { BrevanoIconButton } from '../Buttons/BrevanoIconButton';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoTourOverlay, useBrevanoTourOverlay } from './BrevanoTourOverlay';

/**
 * Turns the callback of `measureInWindow` into a promise of window coordinates, which are what
 * `getHole` starts from. Without a mounted view the promise stays pending.
 */
const measure = ({ current: view }: { current: View | null }) =>
  new Promise<{ x: number; y: number; width: number; height: number }>((resolve) => {
    view?.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

function TouredScreen({ onStop }: { onStop: () => void }) {
  const styles = useStyles(galleryStyles);
  const { registerSteps, registerStateCallbacks, startTour } = useBrevanoTourOverlay();
  const sync = useRef<View>(null);
  const start = useRef<View>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: begins with the screen
  useEffect(() => {
    // The order counts: `startTour` throws while no steps are registered, and callbacks set after
    // it would miss the start.
    registerStateCallbacks({ onStop });
    registerSteps([
      async () => {
        // `x` and `y` are the corner of the control's box, not the circle's centre. The width
        // serves as the diameter, so 48 gives a radius of 24.
        const { x, y, width } = await measure(sync);
        return {
          format: 'circle',
          x,
          y,
          radius: width / 2,
          title: 'Sincronize seu relógio',
          content: 'Toque aqui para trazer os dados mais novos.',
        };
      },
      async () => ({
        format: 'rectangle',
        ...(await measure(start)),
        title: 'Comece um exercício',
        content: 'O relógio acompanha você, mesmo com a tela apagada.',
      }),
    ]);
    startTour();
  }, []);

  return (
    <View style={styles.screen}>
      <View ref={sync} style={styles.sync}>
        <BrevanoIconButton
          aria-label="Sincronizar"
          ImageSvg={kitAssets.general.WatchVector}
          imageColor="fontIconBackgroundColor"
        />
      </View>
      <View ref={start}>
        <BrevanoMainButton label="Começar" />
      </View>
    </View>
  );
}

/**
 * The veil and the card take 300 ms to fade out; closing the modal at once would cut that short.
 */
export default function TourOverlayGallery() {
  return (
    <OpenableExample name="A tour over two buttons">
      {(isVisible, close) => (
        <Modal aria-label="A toured screen" visible={isVisible}>
          <BrevanoTourOverlay>
            <TouredScreen onStop={() => setTimeout(close, 300)} />
          </BrevanoTourOverlay>
        </Modal>
      )}
    </OpenableExample>
  );
}

const galleryStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      justifyContent: 'space-between',
      padding: pixelToDP(24),
      backgroundColor: palette.background,
    },
    sync: { alignSelf: 'flex-start' },
  });
