/*
 * Shows a picture that fits the light or dark theme, and says that the watch needs no update. It
 * checks nothing itself, so the parent must render it only once that is known.
 */
import { Image, StyleSheet } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { help } from '@/assetsV2/help';
import { StyledScrollView } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';

export const UpToDate = () => (
  <StyledScrollView gap={16} paddingBottom={24} showsVerticalScrollIndicator={false}>
    <Image
      source={useTheme().type === 'light' ? help.firmwareUpdatedLight : help.firmwareUpdatedDark}
      resizeMode="contain"
      style={styles.picture}
    />
    <H1>Relógio atualizado!</H1>
    <GreyText2>
      Seu relógio não possui nenhuma atualização disponível no momento. Não se preocupe, vamos te avisar caso
      tenha uma nova atualização.
    </GreyText2>
  </StyledScrollView>
);

/**
 * The height follows from the width: a square, no wider than pixelToDP(342).
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', maxWidth: pixelToDP(342), aspectRatio: 1, alignSelf: 'center' },
});
