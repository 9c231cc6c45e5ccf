/*
 * Lays out a failed pairing: the title and the tips scroll, while the retry and home buttons stand
 * outside the scroll view. The caller decides what a new attempt means, as nothing here touches
 * the pairing itself.
 */
import { StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { MainButton, PairingFixTips, StyledScrollView } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';
import { GoHomeButton } from './GoHomeButton';
import { PairingScreen } from './PairingScreen';

/**
 * `onGoHome` is for leaving that takes more than navigation, such as the function `useGiveUp`
 * returns; without it GoHomeButton just leads home.
 */
type PairingTroubleProps = { title: string; deviceName?: string; onRetry: () => void; onGoHome?: () => void };

/** Tells that it didn't work, and what to try before the next attempt. */
export const PairingTrouble = ({ title, deviceName, onRetry, onGoHome }: PairingTroubleProps) => (
  <PairingScreen>
    <StyledScrollView gap={24} paddingBottom={24}>
      <H1>{title}</H1>
      <GreyText2>
        Não conseguimos encontrar nenhum dispositivo próximo. Veja abaixo alguns motivos e possíveis soluções:
      </GreyText2>
      <PairingFixTips deviceName={deviceName} />
    </StyledScrollView>
    <MainButton label="Tentar novamente" onPress={onRetry} style={styles.retry} />
    <GoHomeButton onPress={onGoHome} />
  </PairingScreen>
);

const styles = StyleSheet.create({ retry: { marginTop: pixelToDP(12) } });
