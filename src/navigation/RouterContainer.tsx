import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';

/** The app has no screens yet: its name stands where they will be. */
export function RouterContainer() {
  const styles = useStyles(screenStyles);
  return (
    <View style={styles.screen}>
      <Text role="heading" style={styles.title}>
        Orvalen Smartwatches
      </Text>
    </View>
  );
}

const screenStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: pixelToDP(24),
      backgroundColor: palette.background,
    },
    title: typography.h2,
  });
