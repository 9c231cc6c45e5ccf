/*
 * Shows a dialog that tells exercises recorded by the watch from those recorded by the phone, with
 * a picture, a title and a sentence for each. The rows come from a constant list. Visibility
 * belongs to the caller, whose flag and closing callback go on to BaseModal unchanged.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { navigation } from '@/assetsV2/navigation';
import { BaseModal } from '@/components';

/**
 * The titles are also the React keys of the rows, so no two may be equal.
 */
const ORIGINS = [
  {
    picture: navigation.watchGreen,
    title: 'Exercícios pelo relógio;',
    text: 'Atividades feitas pelo relógio, irá aparecer um ícone do relógio ao lado da sua atividade.',
  },
  {
    picture: navigation.phoneGreen,
    title: 'Exercícios pelo aplicativo;',
    text: 'Atividades feitas pelo aplicativo, irá aparecer um ícone do celular ao lado da sua atividade.',
  },
];

/** Explains the marks beside the names of past exercises. */
export function ActivityOriginInfoModal(props: { isVisible: boolean; closeCallback: () => void }) {
  const styles = useStyles(infoStyles);
  return (
    <BaseModal title="Exercícios" {...props}>
      <View style={styles.rows}>
        {ORIGINS.map(({ picture, title, text }) => (
          <View key={title} style={styles.row}>
            <Image source={picture} resizeMode="contain" style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
      </View>
    </BaseModal>
  );
}

/**
 * `flex: 1` gives the texts the width that the picture leaves, so that long sentences wrap inside
 * the row.
 */
const infoStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    rows: { gap: pixelToDP(24) },
    row: { flexDirection: 'row', gap: pixelToDP(16) },
    picture: { width: pixelToDP(29), height: pixelToDP(29) },
    texts: { flex: 1, gap: pixelToDP(4) },
    title: typography.h4,
    text: { ...typography.text3, color: palette.greyTextLabel },
  });
