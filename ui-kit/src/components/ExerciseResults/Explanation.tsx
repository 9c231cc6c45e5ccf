/*
 * Lays out an optional picture beside a subtitle and a paragraph. Without an icon the texts take
 * the whole width, so paragraphs with and without one can be stacked in the same dialog.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';

type ExplanationProps = { icon?: ImageSourcePropType; subtitle: string; description: string };

/** A paragraph of a result's dialog, under its own title. */
export function Explanation({ icon, subtitle, description }: ExplanationProps) {
  const styles = useStyles(explanationStyles);
  return (
    <View style={styles.row}>
      {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <View style={styles.texts}>
        <Text role="heading" style={styles.subtitle}>
          {subtitle}
        </Text>
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the icon leaves, so long descriptions wrap beside it; the bottom
 * margin separates stacked paragraphs.
 */
const explanationStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: pixelToDP(12), marginBottom: pixelToDP(16) },
    icon: { width: pixelToDP(24), height: pixelToDP(24) },
    texts: { flex: 1, gap: pixelToDP(4) },
    subtitle: typography.text2,
    description: { ...typography.text1, color: palette.greyTextLabel },
  });
