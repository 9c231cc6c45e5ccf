import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
import { Explanation } from './Explanation';
import { type InfoModalProps, ResultCard } from './ResultCard';

export type BrevanoRecoveryTimeCardProps = { recoveryTimeInHour: number; isLoading?: boolean };

const TITLE = 'Tempo de recuperação';

/** How long the body needs to recover from an exercise. */
export function BrevanoRecoveryTimeCard({ recoveryTimeInHour, isLoading }: BrevanoRecoveryTimeCardProps) {
  const styles = useStyles(recoveryStyles);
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
      <Text style={styles.hours}>
        {recoveryTimeInHour} <Text style={styles.unit}>h</Text>
      </Text>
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

const recoveryStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    icon: { width: '20%', alignItems: 'center' },
    picture: { width: pixelToDP(25), height: pixelToDP(25) },
    hours: typography.h2,
    unit: {
      fontFamily: typography.text1.fontFamily,
      fontSize: typography.h3.fontSize,
      color: palette.greyTextLabel,
    },
  });
