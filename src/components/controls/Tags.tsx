/*
 * Writes each string with a # before it, in a row that wraps onto further lines, in the order
 * given.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';

/**
 * A tag that comes twice, such as "run" at 0 and 1, gets the keys "0run" and "1run". An empty list
 * still leaves the wrapper with its vertical margins.
 */
export function Tags({ data }: { data: readonly string[] }) {
  const styles = useStyles(tagStyles);
  return (
    <View style={styles.tags}>
      {data.map((tag, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a tag may come twice
        <Text key={`${index}${tag}`} style={styles.tag}>
          #{tag}
        </Text>
      ))}
    </View>
  );
}

const tagStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    tags: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: pixelToDP(22) },
    tag: { ...typography.h5, marginRight: pixelToDP(8) },
  });
