import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP } from '../../base';
import { SentenceCard } from '../../health/cards/SentenceCard';
import { BrevanoLoaderIcon } from '../Buttons/BrevanoLoaderIcon';

export type NightCardState = {
  /** Whether the watch measures by itself. */
  monitoringEnabled?: boolean;
  loading?: boolean;
};

type NightCardProps = NightCardState & {
  sentence: ReactNode;
  /** What was measured, as the veil names it. */
  measure: string;
  lacksData: boolean;
  loaderColor: PaletteKey;
  testID: string;
  /** A `NightChart`. */
  children: ReactNode;
};

/** Something that was measured during one night, or why there is nothing. */
export const NightCard = ({
  measure,
  monitoringEnabled,
  loading,
  loaderColor,
  children,
  ...card
}: NightCardProps) => (
  <SentenceCard
    {...card}
    loading={loading}
    lack={
      `Não há dados de ${measure} para este período.` +
      (monitoringEnabled ? '' : `\nSeu monitoramento automático de ${measure} está desligado.`)
    }
  >
    {loading ? (
      <View style={styles.loader}>
        <BrevanoLoaderIcon backgroundColor={loaderColor} />
      </View>
    ) : (
      children
    )}
  </SentenceCard>
);

const styles = StyleSheet.create({
  loader: { minHeight: pixelToDP(200), alignItems: 'center', justifyContent: 'center' },
});
