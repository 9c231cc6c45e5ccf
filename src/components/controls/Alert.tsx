/*
 * Puts an icon and a text into one pill that is pressable as a whole. It holds no state: what it
 * says and what a press does come from the props.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';

type AlertProps = { text: string; iconSource: ImageSourcePropType; onPress: () => void };

/** Says what is wrong; a press does something about it. */
export function Alert({ text, iconSource, onPress }: AlertProps) {
  const styles = useStyles(alertStyles);
  return (
    <Touchable onPress={onPress} style={styles.alert}>
      <Image source={iconSource} resizeMode="contain" style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

/**
 * The radius is half the height, which makes the ends round, so the two change together. `color`
 * stands after the spread so that white replaces any colour the typography brings.
 */
const alertStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    alert: {
      height: pixelToDP(40),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      marginTop: pixelToDP(24),
      borderRadius: pixelToDP(20),
      backgroundColor: palette.heartRate,
    },
    icon: { width: pixelToDP(24), height: pixelToDP(24) },
    text: { ...typography.label1, color: palette.white },
  });
