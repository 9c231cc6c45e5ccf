/*
 * Shows three tooltips in a row, so that the bubble's placement can be seen at the left edge, in
 * the middle and at the right edge. They share one state: pressing any of the icons hides or shows
 * all three.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoClickableIcon } from '../Buttons/BrevanoClickableIcon';
import { BrevanoMainTooltip } from './BrevanoMainTooltip';

const { InfoVector } = kitAssets.general;

export default function TooltipGallery() {
  const [isVisible, setIsVisible] = useState(true);
  // One element used three times; React mounts a separate icon for each place.
  const anchor = (
    <BrevanoClickableIcon
      aria-label="Informações"
      ImageSvg={InfoVector}
      onPress={() => setIsVisible(!isVisible)}
    />
  );
  return (
    <Example name="BrevanoMainTooltip: below at both edges, above in the middle">
      <View style={styles.row}>
        <BrevanoMainTooltip isVisible={isVisible} alignment="bottom" popoverContent="Relógio conectado">
          {anchor}
        </BrevanoMainTooltip>
        <BrevanoMainTooltip
          isVisible={isVisible}
          popoverContent="Mantenha pressionado para finalizar"
          backgroundColor="surface3"
        >
          {anchor}
        </BrevanoMainTooltip>
        <BrevanoMainTooltip isVisible={isVisible} alignment="bottom" popoverContent="Ajustes">
          {anchor}
        </BrevanoMainTooltip>
      </View>
    </Example>
  );
}

/**
 * The bubbles take no room in the layout, so the margin keeps space for them above and below the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: pixelToDP(60) },
});
