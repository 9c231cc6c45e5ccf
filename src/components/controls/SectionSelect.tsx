/*
 * Lays out a horizontal strip of tabs and scrolls the selected one into sight when its layout is
 * reported. The choice belongs to the caller: a press only reports the section and its index, and
 * the highlight moves when another selectedIndex comes back.
 */
import { useRef } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';

/**
 * The name is also the React key, so two sections in one strip must not share it.
 */
type Section = { name: string; icon?: ImageSourcePropType };

/**
 * Own keeps the caller's type, so onPress hands back the whole section with whatever fields it has
 * beyond these two.
 */
type SectionSelectProps<Own extends Section> = {
  sections: readonly Own[];
  selectedIndex: number;
  onPress: (section: Own, index: number) => void;
};

/** Chips side by side, one of them chosen. */
export function SectionSelect<Own extends Section>({
  sections,
  selectedIndex,
  onPress,
}: SectionSelectProps<Own>) {
  const styles = useStyles(sectionStyles);
  // Null until the strip is mounted, hence the optional call when scrolling.
  const strip = useRef<ScrollView>(null);

  /** With the chip before it. */
  const bringIntoSight = ({ nativeEvent }: LayoutChangeEvent) =>
    strip.current?.scrollTo({ x: Math.max(0, nativeEvent.layout.x - pixelToDP(120)), animated: false });

  return (
    <View role="tablist" style={styles.row}>
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        {sections.map((section, index) => {
          // Only the selected chip reports its layout, so only that one moves the strip. If
          // pixelToDP(120) is 120, a chip at x = 300 scrolls to 180, which leaves room for its
          // neighbour on the left; a chip at 80 would give -40 and is held at 0.
          const isSelected = index === selectedIndex;
          return (
            <Touchable
              key={section.name}
              role="tab"
              aria-selected={isSelected}
              onPress={() => onPress(section, index)}
              onLayout={isSelected ? bringIntoSight : undefined}
              style={[styles.chip, isSelected && styles.selectedChip]}
            >
              {section.icon && <Image source={section.icon} resizeMode="contain" style={styles.icon} />}
              <Text style={[styles.name, isSelected && styles.selectedName]}>{section.name}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The selected styles change colours only, so choosing another chip alters no width and no
 * position in the strip.
 */
const sectionStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { height: pixelToDP(40), flexDirection: 'row' },
    // The chips run out over the screen's margin.
    strip: { marginRight: pixelToDP(-20) },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: pixelToDP(10),
      paddingHorizontal: pixelToDP(16),
      borderRadius: pixelToDP(20),
      backgroundColor: palette.surface1,
    },
    selectedChip: { backgroundColor: palette.primaryColor },
    icon: { width: pixelToDP(16), height: pixelToDP(16), marginRight: pixelToDP(4) },
    name: { ...typography.text2, color: palette.fontIconColor },
    selectedName: { color: palette.fontIconBackgroundColor },
  });
