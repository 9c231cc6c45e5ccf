/*
 * Shows the parts of a screen, first put together and then one by one. The first example nests
 * header, scrolling rows and a button row in the background container, as a real screen would. The
 * header follows with its tooltip and other variants, then the rows with each spacing, and last
 * the loader overlay, which is opened by hand and closes by a timer.
 */
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { Example, OpenableExample } from '../../gallery/Example';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoLoaderOverlay } from './BrevanoLoaderOverlay';
import { BrevanoMainBackgroundContainer } from './BrevanoMainBackgroundContainer';
import { BrevanoMainHeader } from './BrevanoMainHeader';
import { BrevanoMainRow } from './BrevanoMainRow';

export default function ScreenGallery() {
  const styles = useStyles(galleryStyles);
  // The container grows with flex: 1, so its window needs a fixed height to give it room within
  // the page. The scroll view gets what the header and the button row leave. Plain text follows
  // the header with the tooltip, to show that the tooltip is drawn over what comes next.
  return (
    <>
      <Example name="A whole screen, while its keyboard is open">
        <View style={styles.window}>
          <BrevanoMainBackgroundContainer backgroundColor="surface1">
            <BrevanoMainHeader
              title="Alerta de lavar as mãos"
              showBackButton
              showHelpButton
              buttonBackgroundColor="background"
            />
            <ScrollView>
              <Rows />
            </ScrollView>
            <BrevanoMainRow spaceAbove>
              <BrevanoMainButton label="Salvar" />
            </BrevanoMainRow>
          </BrevanoMainBackgroundContainer>
        </View>
      </Example>
      <Example name="BrevanoMainHeader: with a tooltip for its settings">
        <BrevanoMainHeader
          title="Sono"
          showBackButton
          showSettingsButton
          showHelpButton
          labelTooltipSettings="Ajuste sua meta de sono"
        />
        <Text style={styles.text}>O que vem abaixo fica sob a dica.</Text>
      </Example>
      <Example name="BrevanoMainHeader: info button, picture for a title, own colour and back image">
        <BrevanoMainHeader title="Notificações" showBackButton showInfoButton showHelpButton />
        <BrevanoMainHeader
          title={<Image source={kitAssets.general.running} style={styles.picture} />}
          buttonColor="primaryColor"
          showHelpButton
          showBackButton
          backButtonImage={kitAssets.general.heartRate}
        />
      </Example>
      <Example name="BrevanoMainRow: big, normal, small, none">
        <Rows />
      </Example>
      <OpenableExample name="BrevanoLoaderOverlay for three seconds">
        {(isVisible, close) => <BriefOverlay isVisible={isVisible} close={close} />}
      </OpenableExample>
    </>
  );
}

/**
 * Used both inside the example screen and alone. Each row has a background of its own, which makes
 * the distances between them visible.
 */
function Rows() {
  const styles = useStyles(galleryStyles);
  // The const assertion keeps the names as literals, as the spacing prop takes no other strings.
  return (['big', 'normal', 'small', 'none'] as const).map((spacing) => (
    <BrevanoMainRow key={spacing} spacing={spacing}>
      <Text style={styles.row}>{spacing}</Text>
    </BrevanoMainRow>
  ));
}

/**
 * Takes the overlay away again by itself, as it covers the screen and has no button to close it.
 */
function BriefOverlay({ isVisible, close }: { isVisible: boolean; close: () => void }) {
  useEffect(() => {
    if (!isVisible) return;
    // The effect depends on close, so a different function given meanwhile starts the three
    // seconds over.
    const timer = setTimeout(close, 3000);
    // Runs when the overlay is hidden or unmounted too, so that no late timer calls close.
    return () => clearTimeout(timer);
  }, [isVisible, close]);
  return <BrevanoLoaderOverlay isVisible={isVisible} />;
}

const galleryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    window: { height: pixelToDP(340) },
    text: typography.text2,
    picture: { width: pixelToDP(32), height: pixelToDP(32) },
    row: { ...typography.text2, padding: pixelToDP(8), backgroundColor: palette.surface2 },
  });
