/*
 * Asks whether the answer helped and reports true for 'Sim' and false for 'Não'. It keeps no state
 * and does not hide itself: the parent takes it away once the topic counts as answered.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import { MainButton } from '@/components';

export function UsefulFeedbackBanner({ onAnswer }: { onAnswer: (isUseful: boolean) => void }) {
  const styles = useStyles(bannerStyles);
  return (
    <View style={styles.banner}>
      <Text style={styles.title}>Isso foi útil?</Text>
      <MainButton label="Sim" buttonSize="small" onPress={() => onAnswer(true)} />
      <MainButton label="Não" buttonSize="small" onPress={() => onAnswer(false)} />
    </View>
  );
}

/**
 * The title's flex of 1 takes the free width and pushes both buttons to the right edge.
 */
const bannerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(8),
      marginVertical: pixelToDP(16),
      padding: pixelToDP(12),
      paddingLeft: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    title: { ...typography.h4, flex: 1 },
  });
