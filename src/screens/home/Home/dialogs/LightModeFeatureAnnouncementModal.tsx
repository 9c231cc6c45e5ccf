/*
 * Announces the light theme in a dialog with a picture and two answers: keep the dark theme, which
 * only closes it, or configure, which also leads to the appearance dialog.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { BaseModal } from '@/components';
import { GreyText2, H1 } from '@/components/screen/texts';

const TITLE = 'O modo claro chegou!';

type LightModeFeatureAnnouncementModalProps = {
  isVisible: boolean;
  closeCallback: () => void;
  openAppearanceModal: () => void;
};

/**
 * What remains in frame, the visibility and the close callback, goes to BaseModal as it is;
 * openAppearanceModal is taken out first because only the second button uses it.
 */
export const LightModeFeatureAnnouncementModal = ({
  openAppearanceModal,
  ...frame
}: LightModeFeatureAnnouncementModalProps) => (
  <BaseModal
    {...frame}
    aria-label={TITLE}
    footerType="vertical"
    primaryButtonLabel="Manter tema escuro"
    onPressPrimaryButton={frame.closeCallback}
    secondaryButtonLabel="Configurar"
    onPressSecondaryButton={() => {
      // Closing comes first. useDialogsAtFocus then delays the next dialog, so the two don't
      // overlap while this one slides away.
      frame.closeCallback();
      openAppearanceModal();
    }}
  >
    <View style={styles.column}>
      <Image source={general.lightModeFeature} resizeMode="cover" style={styles.picture} />
      <H1>{TITLE}</H1>
      <GreyText2>
        Agora você tem a opção de experimentar o modo claro no aplicativo! Experimente essa novidade e
        descubra uma maneira mais confortável de interagir com o aplicativo.
      </GreyText2>
    </View>
  </BaseModal>
);

/**
 * The negative margin outweighs the gap of the column: 16 - 20 = -4, so the title begins slightly
 * over the lower edge of the picture.
 */
const styles = StyleSheet.create({
  column: { gap: pixelToDP(16) },
  picture: { width: '100%', height: pixelToDP(268), marginBottom: -pixelToDP(20) },
});
