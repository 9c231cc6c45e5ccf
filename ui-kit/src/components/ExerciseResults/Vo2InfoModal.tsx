/*
 * Explains VO2 max in a dialog and shows where the user's range lies among the others. The dialog
 * splits its props: the visible flag and the close callback go to the modal, the rest to Ranges.
 * There the current range gives the sentence and the arrow, and the list of all ranges gives both
 * the labelled scale and the descriptions under it.
 */
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from '../../base';
import { Ball } from '../../health/Ball';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { BrevanoColorBar } from './BrevanoColorBar';
import { Explanation } from './Explanation';
import type { InfoModalProps } from './ResultCard';
import { getItemLabel, type Vo2Range } from './vo2Ranges';

const DEFINITION =
  'A quantidade máxima de O2 que pode ser tomada e utilizada por unidade de tempo quando o sistema respiratório e circulatório do corpo humano atinge a carga mais alta na intensidade máxima do exercício. O VO2 máximo depende da idade e do gênero e pode ser melhorado por meio de treinamento sistemático de longo prazo.';

/**
 * currentRange should be an element of availableRanges. It is looked up with indexOf, so an equal
 * copy would give -1, which leaves no arrow and dims each segment.
 */
type RangesProps = { availableRanges: readonly Vo2Range[]; currentRange?: Vo2Range };

/** What the figure means, and every range that it may lie in. */
export const Vo2InfoModal = ({ isVisible, onClose, ...ranges }: InfoModalProps & RangesProps) => (
  <BrevanoBaseModal isVisible={isVisible} closeCallback={onClose} title="Volume máximo de oxigenação">
    <Explanation icon={kitAssets.activities.o2Icon} subtitle="VO2 máximo" description={DEFINITION} />
    <Ranges {...ranges} />
  </BrevanoBaseModal>
);

/**
 * Without a current range the arrow stands over the first segment, which then stays undimmed. The
 * labels are the keys of the list and so must differ.
 */
function Ranges({ availableRanges, currentRange }: RangesProps) {
  const styles = useStyles(rangesStyles);
  // The scale needs real colour values, so each range's colour key is looked up in the palette
  // here, while Ball is given the key itself.
  const { palette } = useTheme();
  return (
    <View style={styles.panel}>
      <Text style={styles.sentence}>
        Atualmente você está no período de idade {getItemLabel(currentRange)}
      </Text>
      <View style={styles.scale}>
        <BrevanoColorBar
          segments={availableRanges.map((range) => ({
            color: palette[range.color] ?? '',
            label: getItemLabel(range),
          }))}
          selectedIndex={currentRange ? availableRanges.indexOf(currentRange) : 0}
          changeOpacity
        />
      </View>
      {availableRanges.map(({ color, label, description }) => (
        <View key={label} accessible>
          <View style={styles.row}>
            <Ball backgroundColor={color} />
            <Text style={styles.label}>{label}</Text>
          </View>
          <Text style={styles.label}>{description}</Text>
        </View>
      ))}
    </View>
  );
}

const rangesStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    panel: {
      gap: pixelToDP(12),
      padding: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface2,
    },
    sentence: typography.h5,
    scale: {
      height: pixelToDP(60),
      justifyContent: 'center',
      paddingHorizontal: pixelToDP(8),
      borderRadius: pixelToDP(8),
      backgroundColor: palette.surface3,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
    label: typography.label1,
  });
