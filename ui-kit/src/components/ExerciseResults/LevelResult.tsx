import { StyleSheet, View } from 'react-native';
import { Text, type Theme, useStyles } from '../../base';
import { BrevanoColorBar, type BrevanoColorBarProps } from './BrevanoColorBar';

type LevelResultProps = BrevanoColorBarProps & {
  /** From where to where the level reaches. */
  range: string;
  /** Under the range. */
  caption?: string;
};

/** The level that a result lies in, in figures and on its scale. */
export function LevelResult({ range, caption, ...bar }: LevelResultProps) {
  const styles = useStyles(levelStyles);
  return (
    <>
      <View accessible style={styles.half}>
        <Text style={styles.range}>{range}</Text>
        <Text style={styles.caption}>{caption}</Text>
      </View>
      <View style={styles.half}>
        <BrevanoColorBar {...bar} />
      </View>
    </>
  );
}

const levelStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    half: { flex: 1 },
    range: typography.h2,
    caption: { ...typography.label1, color: palette.greyTextLabel },
  });
