/*
 * Keeps its own open state, which a press on the title flips; the parent hears of each press but
 * can't set the state. The arrow's turn is animated here, while `Unfolding` gets `isOpen` and the
 * content.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { navigation } from '@/assetsV2/navigation';
import { UNFOLDING, Unfolding } from './Unfolding';

type AccordionProps = {
  title: string;
  children?: ReactNode;
  /** Told whether the press opens the card. */
  onPress?: (opens: boolean) => void;
};

/** A card whose content slides out from under its title. */
export function Accordion({ title, children, onPress }: AccordionProps) {
  const styles = useStyles(accordionStyles);
  const { palette } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  // Runs from 0, closed, to 1, open. As a shared value it moves the arrow without a render for
  // each frame.
  const openness = useSharedValue(0);
  // Adds to the fixed quarter turn of the view inside, which makes the right arrow point down: at
  // 0 it points down, at 1 it has turned by 180 degrees and points up.
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 * openness.get()}deg` }] }));

  function toggle() {
    // `isOpen` keeps its value from before the press throughout this function, so `!isOpen` is the
    // new state here and below, whatever the order of the lines.
    onPress?.(!isOpen);
    openness.set(withTiming(isOpen ? 0 : 1, UNFOLDING));
    setIsOpen(!isOpen);
  }

  return (
    <View style={styles.card}>
      <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.header}>
        <Text style={styles.title}>{title}</Text>
        <Animated.View style={turn}>
          <View style={styles.downwards}>
            <navigation.RightArrowVector
              width={pixelToDP(24)}
              height={pixelToDP(24)}
              color={palette.fontIconColor}
            />
          </View>
        </Animated.View>
      </Touchable>
      <Unfolding isOpen={isOpen}>{children}</Unfolding>
    </View>
  );
}

const accordionStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      marginBottom: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    header: {
      minHeight: pixelToDP(72),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: pixelToDP(16),
    },
    title: { ...typography.h4, flex: 1 },
    downwards: { transform: [{ rotate: '90deg' }] },
  });
