/*
 * Shows the recovery time in hours beside a picture, with a dialog that explains it. ResultCard
 * owns the dialog's open state and passes it to the explain callback, which spreads it into
 * RecoveryTimeModal; it also swaps the figure for a loader while loading.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP } from '../../base';
import { FigureText } from '../../health/cards/FigureText';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { Explanation } from './Explanation';
import { type InfoModalProps, ResultCard } from './ResultCard';

type BrevanoRecoveryTimeCardProps = { recoveryTimeInHour: number; isLoading?: boolean };

/**
 * Shared by the card, the dialog and the paragraph inside it, so a change here renames all three.
 */
const TITLE = 'Tempo de recuperação';

/** How long the body needs to recover from an exercise. */
export function BrevanoRecoveryTimeCard({ recoveryTimeInHour, isLoading }: BrevanoRecoveryTimeCardProps) {
  return (
    <ResultCard
      title={TITLE}
      height={120}
      isLoading={isLoading}
      explain={(dialog) => <RecoveryTimeModal {...dialog} />}
    >
      <View style={styles.icon}>
        <Image source={kitAssets.activities.recoveryTime} resizeMode="contain" style={styles.picture} />
      </View>
      <FigureText figure={{ value: recoveryTimeInHour, unit: 'h' }} size="h2" unitSize="text1" />
    </ResultCard>
  );
}

const RecoveryTimeModal = ({ isVisible, onClose }: InfoModalProps) => (
  <BrevanoBaseModal isVisible={isVisible} closeCallback={onClose} title={TITLE}>
    <Explanation
      icon={kitAssets.activities.recoveryTime}
      subtitle={TITLE}
      description="Tempo necessário para o corpo se recuperar e voltar ao estado de descanso após o exercício."
    />
  </BrevanoBaseModal>
);

/**
 * The picture is centred in a fifth of the row's width, and the figure follows it.
 */
const styles = StyleSheet.create({
  icon: { width: '20%', alignItems: 'center' },
  picture: { width: pixelToDP(25), height: pixelToDP(25) },
});
