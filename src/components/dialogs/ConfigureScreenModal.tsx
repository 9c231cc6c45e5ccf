/*
 * Shows a picture, a heading, an explanation and two buttons inside the base dialog. It keeps no
 * state: the owner sets `isVisible` and learns the user's choice from one of two callbacks.
 */
import { Image, StyleSheet, View } from 'react-native';
import { BrevanoMainButton, BrevanoSecondaryButton } from 'ui-kit';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { BaseModal } from './BaseModal';

/**
 * Used twice: as the heading under the picture and as the dialog's accessible name, which is
 * needed because `BaseModal` gets no `title` here.
 */
const TITLE = 'Configure a sua tela!';

type ConfigureScreenModalProps = {
  isVisible: boolean;
  onPress: () => void;
  /**
   * Reaches the main button only; the button that keeps the default takes no notice of it.
   */
  loading?: boolean;
  /** The default is kept. */
  closeCallbak: () => void;
};

/** Offers to choose what the bike exercise shows. */
export function ConfigureScreenModal({
  isVisible,
  onPress,
  loading,
  closeCallbak,
}: ConfigureScreenModalProps) {
  const styles = useStyles(configureScreenStyles);
  return (
    <BaseModal isVisible={isVisible} aria-label={TITLE} contentSpacing="none">
      <Image source={general.imgConfigureScreen} style={styles.picture} />
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <Text style={styles.text}>
          Agora você tem a opção de configurar a tela de exercício de bike. Toque no botão abaixo para
          configurar ou manter o padrão. Você pode alterar sempre que quiser tocando no botão de engrenagem no
          canto superior da tela de início de exercício.
        </Text>
        <BrevanoMainButton label="Configurar" onPress={onPress} loading={loading} />
        <BrevanoSecondaryButton
          label="Manter configuração padrão"
          onPress={closeCallbak}
          style={styles.secondButton}
        />
      </View>
    </BaseModal>
  );
}

/**
 * The base dialog is asked for no content spacing so that the picture can fill its width. The 24
 * units at the sides therefore come from `content`, and anything placed outside that view would
 * touch the edges.
 */
const configureScreenStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    picture: { width: '100%', height: pixelToDP(250) },
    content: { marginHorizontal: pixelToDP(24) },
    title: { ...typography.h1, marginTop: pixelToDP(12), marginBottom: pixelToDP(10) },
    text: { ...typography.text2, marginBottom: pixelToDP(24) },
    secondButton: { marginTop: pixelToDP(12) },
  });
