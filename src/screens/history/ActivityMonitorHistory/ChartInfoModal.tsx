/*
 * Explains the chart's measures in a dialog, one section for each with its icon, title and text.
 * The section on movement also gets a legend as its children, because that band's bars come in two
 * colours. Whether the dialog is open is up to the caller; the state and the closing callback are
 * only passed on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { Ball } from 'ui-kit/health';
import { BaseModal } from '@/components';
import { type Measure, MeasureIcon } from './measures';

/**
 * Spread whole over BaseModal, so these names have to be the ones it takes, and a field added here
 * would reach it too.
 */
type ChartInfoModalProps = { isVisible: boolean; closeCallback: () => void };

/** Explains the chart's three bands. */
export const ChartInfoModal = (dialog: ChartInfoModalProps) => (
  <BaseModal {...dialog} title="Atividades" footerType="none" contentSpacing="normal">
    <Section
      measure="calories"
      title="Calorias ativas"
      text="As calorias ativas são as calorias queimadas durante um exercício ou atividade, como caminhar, correr, nadar, fazer trilhas entre outros."
    />
    <Section
      measure="exerciseTime"
      title="Tempo em exercício"
      text="O tempo em exercício é o período em que você se dedica praticando exercícios com o seu relógio ou pelo aplicativo ou praticando alguma atividade ou caminhada sem necessariamente iniciar um exercício pelo relógio ou aplicativo."
    />
    <Section
      measure="movementTime"
      title="Tempo em movimento"
      text="O tempo em movimento mostra quantas horas no dia você se movimentou e atingiu seu objetivo de passos. Você consegue verificar no gráfico duas cores diferentes para as horas que você atingiu seu objetivo e as horas que você caminhou porém não conseguiu atingir seu objetivo."
    >
      <LegendRow color="tertiaryColor" text="Objetivo de passos atingido" />
      <LegendRow color="tertiaryColorDark" text="Objetivo de passos não atingido" />
    </Section>
  </BaseModal>
);

/**
 * The children follow the text inside its column, so a legend lines up with the words and not with
 * the icon.
 */
type SectionProps = { measure: Measure; title: string; text: string; children?: ReactNode };

function Section({ measure, title, text, children }: SectionProps) {
  const styles = useStyles(infoStyles);
  return (
    <View style={styles.section}>
      <MeasureIcon of={measure} size={24} />
      <View style={styles.content}>
        <Text role="heading" style={styles.heading}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        {children}
      </View>
    </View>
  );
}

/**
 * The colour is a key of the palette and not a colour value. The chart names tertiaryColorDark
 * itself for hours with too few steps; if it changes there, the legend has to change too, or it
 * explains a colour that no bar has.
 */
function LegendRow({ color, text }: { color: PaletteKey; text: string }) {
  const styles = useStyles(infoStyles);
  return (
    <View style={styles.legendRow}>
      <Ball radius={16} backgroundColor={color} />
      <Text style={[styles.heading, styles.legendText]}>{text}</Text>
    </View>
  );
}

/**
 * content takes the width that the icon leaves, so long texts wrap within the row. legendText
 * shrinks for the same reason: without it a long line could run past the edge beside its ball.
 */
const infoStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    section: { flexDirection: 'row', gap: pixelToDP(8), marginBottom: pixelToDP(16) },
    content: { flex: 1, marginRight: pixelToDP(32) },
    heading: typography.h5,
    text: { ...typography.text3, color: palette.greyTextLabel },
    legendRow: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8), marginTop: pixelToDP(16) },
    legendText: { flexShrink: 1 },
  });
