/*
 * Explains respiratory rate in a dialog, either with the definition alone or with the definition,
 * the usual range, a colour legend and the limits of the measurement. The texts are constants and
 * nothing is measured or looked up here. `informationMode` chooses between the two bodies, and the
 * longer one contains the shorter, so the definition is written once.
 */
import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { Ball } from 'ui-kit/health';
import { BaseModal } from './BaseModal';

/**
 * Appears in both modes, so it must make sense without the heading that only the full mode puts
 * above it.
 */
const DEFINITION =
  'A frequência respiratória é o número de respirações por minuto. Cada respiração é uma expansão e uma retração do tórax: ao inspirar, levamos oxigênio aos pulmões; ao expirar, eliminamos dióxido de carbono. A frequência varia conforme a atividade e sua intensidade. Em repouso, o normal é de 12-20 respirações por minuto em adultos e de 18-30 em crianças. Durante o sono ela costuma diminuir, mas pode aumentar no sono REM. Idade, gênero, peso, condições do coração e dos pulmões, ansiedade e posição ao dormir também influenciam. Acompanhá-la durante o sono é importante para a sua saúde.';

const RANGE =
  'Para pessoas com mais de 7 anos, a frequência normal é de 12-20 respirações por minuto em adultos e de 18-30 em crianças. Durante o sono ela diminui, podendo aumentar no sono REM. Esses valores são uma referência geral e não servem para diagnóstico ou tratamento. Em caso de desconforto ou problemas de saúde, procure um médico.';

/**
 * Shown below the legend in the full mode only. It tells the user that the figures are for
 * reference and not for diagnosis.
 */
const LIMITS =
  'Medir a frequência respiratória com precisão é difícil, e o dispositivo a mede somente durante o sono. Posição ao dormir, baixa perfusão sanguínea, pelos no braço, tatuagens, pele flácida, tremores, uso incorreto do relógio e baixas temperaturas afetam a medição. Este produto não é um dispositivo médico: os dados são apenas para referência e não devem ser usados para diagnóstico.';

/**
 * The colours are palette keys and not colour values. Each text also serves as the React key of
 * its row, so two entries must not share the same text.
 */
const LEGEND: { color: PaletteKey; text: string }[] = [
  { color: 'sleepRespirationRate2', text: 'Demasiado lento: 1 - 11 respirações/min' },
  { color: 'sleepRespirationRate1', text: 'Normal: 12 - 35 respirações/min' },
];

type RespiratoryRateInfoModalProps = {
  isVisible: boolean;
  closeCallback: () => void;
  /**
   * Anything but `full` gives the short body, and so does leaving it out.
   */
  informationMode?: 'full' | 'partial';
};

export const RespiratoryRateInfoModal = ({
  isVisible,
  closeCallback,
  informationMode,
}: RespiratoryRateInfoModalProps) => (
  <BaseModal isVisible={isVisible} closeCallback={closeCallback} title="Frequência respiratória">
    {informationMode === 'full' ? <FullInfo /> : <PartialInfo />}
  </BaseModal>
);

/**
 * The whole body in the partial mode and the first section's text in the full one.
 */
const PartialInfo = () => <Text style={useStyles(infoStyles).text}>{DEFINITION}</Text>;

/**
 * Two sections, each with its own heading. The second holds the range, then the legend, then the
 * limits.
 */
function FullInfo() {
  const styles = useStyles(infoStyles);
  return (
    <View style={styles.sections}>
      <View style={styles.section}>
        <Text role="heading" style={styles.heading}>
          O que é frequência respiratória ?
        </Text>
        <PartialInfo />
      </View>
      <View style={styles.section}>
        <Text role="heading" style={styles.heading}>
          Gama da frequência respiratória
        </Text>
        <Text style={styles.text}>{RANGE}</Text>
        <View style={styles.legend}>
          {LEGEND.map(({ color, text }) => (
            <View key={text} style={styles.legendRow}>
              <Ball radius={16} backgroundColor={color} />
              <Text style={styles.legendText}>{text}</Text>
            </View>
          ))}
        </View>
        <Text style={styles.text}>{LIMITS}</Text>
      </View>
    </View>
  );
}

/**
 * Spacing comes mostly from `gap`: 24 between sections and 12 inside one. The legend adds a margin
 * of 8 above and below, so it stands 20 from the text on either side. `flexShrink` lets a long
 * legend text wrap beside its ball instead of running out of the row.
 */
const infoStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    sections: { gap: pixelToDP(24) },
    section: { gap: pixelToDP(12) },
    heading: typography.h4,
    text: { ...typography.text3, color: palette.greyTextLabel },
    legend: { gap: pixelToDP(12), marginVertical: pixelToDP(8) },
    legendRow: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
    legendText: { ...typography.h5, flexShrink: 1 },
  });
