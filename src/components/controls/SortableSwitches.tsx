import { type AccessibilityActionEvent, Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { pixelToDP, Text, type Theme, Toggle, useStyles } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { touchFeedback } from '@/platform/alerts/touchFeedback';
import { GreyText2 } from '../screen/texts';

export type Switch = { id: number | string; isEnabled: boolean };

export type SortableSwitchesProps<Row extends Switch> = {
  /** Stands above the rows, and scrolls with them. */
  explanation: string;
  rows: Row[];
  labelOf: (row: Row) => string;
  onChange: (rows: Row[]) => void;
  /** So many rows stay on: the last ones can't be switched off. */
  leastOn?: number;
  /** Lets the user feel that a row is lifted, that it is switched, and that it can't be. */
  hasTouchFeedback?: boolean;
};

/** Switches that a long press lifts to drag them into another order. */
export function SortableSwitches<Row extends Switch>({
  explanation,
  rows,
  labelOf,
  onChange,
  leastOn = 1,
  hasTouchFeedback = false,
}: SortableSwitchesProps<Row>) {
  const styles = useStyles(switchesStyles);
  const scrollView = useAnimatedRef<Animated.ScrollView>();

  const feel: typeof touchFeedback = (kind) => hasTouchFeedback && touchFeedback(kind);

  function toggle(row: Row) {
    if (row.isEnabled && rows.filter(({ isEnabled }) => isEnabled).length <= leastOn)
      return feel('notificationError');
    feel('impactLight');
    onChange(rows.map((other) => (other === row ? { ...row, isEnabled: !row.isEnabled } : other)));
  }

  function move(row: Row, place: number) {
    if (place < 0 || place >= rows.length) return;
    const others = rows.filter((other) => other !== row);
    onChange([...others.slice(0, place), row, ...others.slice(place)]);
  }

  return (
    <Animated.ScrollView ref={scrollView} style={styles.list} contentContainerStyle={styles.content}>
      <GreyText2 mb={24}>{explanation}</GreyText2>
      <Sortable.Grid
        data={rows}
        keyExtractor={({ id }) => String(id)}
        rowGap={pixelToDP(16)}
        scrollableRef={scrollView}
        overDrag="vertical"
        activeItemScale={1.05}
        enableActiveItemSnap={false}
        onDragStart={() => feel('rigid')}
        onDragEnd={({ data }) => onChange(data)}
        renderItem={({ item, index }) => (
          <View style={styles.row}>
            <Handle
              label={labelOf(item)}
              place={index}
              count={rows.length}
              moveTo={(place) => move(item, place)}
            />
            <Text style={styles.label}>{labelOf(item)}</Text>
            <Toggle
              aria-label={labelOf(item)}
              isOn={item.isEnabled}
              offColor="surface3"
              onChange={() => toggle(item)}
            />
          </View>
        )}
      />
    </Animated.ScrollView>
  );
}

/** How far a key, or a screen reader's gesture, moves a row down. */
const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, increment: -1, decrement: 1 };

type HandleProps = { label: string; place: number; count: number; moveTo: (place: number) => void };

/** Shows that the row can be dragged, and moves it for those who can't drag. */
function Handle({ label, place, count, moveTo }: HandleProps) {
  const styles = useStyles(switchesStyles);
  const keys = {
    onKeyDown(event: { key: string; currentTarget: Element; preventDefault: () => void }) {
      const step = STEPS[event.key];
      if (!step) return;
      event.preventDefault();
      moveTo(place + step);
      // A browser doesn't follow the focus to where it slides.
      event.currentTarget.scrollIntoView({ block: 'center' });
    },
  };
  return (
    <View
      {...keys}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={`Posição de ${label}`}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={count - place}
      aria-valuetext={`${place + 1} de ${count}`}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        moveTo(place + (STEPS[nativeEvent.actionName] ?? 0))
      }
    >
      <Image source={general.draggable} resizeMode="contain" style={styles.handle} />
    </View>
  );
}

const switchesStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    // Across the screen's margins, or it would cut a lifted row.
    list: { marginHorizontal: -pixelToDP(24) },
    content: { paddingHorizontal: pixelToDP(24), paddingBottom: pixelToDP(16) },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(18),
      height: pixelToDP(72),
      paddingHorizontal: pixelToDP(18),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    handle: { width: pixelToDP(26), height: pixelToDP(22), pointerEvents: 'none' },
    label: { ...typography.h3, flex: 1, userSelect: 'none' },
  });
