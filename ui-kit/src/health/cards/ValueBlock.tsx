/*
 * Stacks a grey title over a figure in the `h1` size, or two placeholders while loading. It draws
 * no frame of its own, so the place around it is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { type Figure, FigureText } from './FigureText';

type ValueBlockProps = { title?: string; figure: Figure; loading?: boolean; testID?: string };

/** The large figure that sums a chart up, under a grey title. */
export function ValueBlock({ title, figure, loading, testID }: ValueBlockProps) {
  const styles = useStyles(blockStyles);
  if (loading)
    return (
      <View testID={testID} style={styles.placeholders}>
        <BrevanoSimpleSkeleton width={140} height={16} />
        <BrevanoSimpleSkeleton width={140} height={36} />
      </View>
    );
  // The test id stands on the outer view here as in the loading branch, so the block is found in
  // both states.
  return (
    <View testID={testID}>
      <Text style={styles.title}>{title}</Text>
      <FigureText figure={figure} size="h1" unitSize="text3" />
    </View>
  );
}

const blockStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    placeholders: { gap: pixelToDP(4) },
    title: { ...typography.text3, color: palette.greyTextLabel },
  });
