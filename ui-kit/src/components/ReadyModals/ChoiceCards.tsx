import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP } from '../../base';
import { BrevanoCardWithRadioBtn } from '../ListCards/BrevanoCardWithRadioBtn';

const GAP = pixelToDP(16);

export type Choices<Value> = {
  title: string;
  /** One that is taken looks chosen, and can't be chosen again. */
  choices: readonly { label: string; value: Value; isTaken?: boolean }[];
  /** One that isn't among the choices marks no card, and is saved as it is. */
  value: Value;
};

/** A list that is too long mustn't end between two cards, where it would look whole: so much it is cut shorter. */
function cutIntoCard(room: number, length: number, count: number) {
  const step = (length + GAP) / count;
  const shownOfLast = (room % step) / step;
  const looksWhole = shownOfLast < 0.15 || shownOfLast > 0.7;
  return length > room + 1 && room > 2 * step && looksWhole ? 0.45 * step : 0;
}

/** The card that is marked at the opening lies in the middle, as far as the list's ends allow. */
export function ChoiceCards<Value>({
  title,
  choices,
  value,
  onMark,
}: Choices<Value> & { onMark: (value: Value) => void }) {
  const list = useRef<ScrollView>(null);
  const [firstValue] = useState(value);
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const [listHeight, setListHeight] = useState(0);
  const [cardMiddle, setCardMiddle] = useState(0);

  useEffect(() => {
    if (listHeight > 0)
      list.current?.scrollTo({ y: Math.max(0, cardMiddle - listHeight / 2), animated: false });
  }, [cardMiddle, listHeight]);

  const measureCard = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setCardMiddle(layout.y + layout.height / 2);

  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)} style={styles.room}>
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label={title}
        alwaysBounceVertical={false}
        onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setLength(height)}
        style={[styles.list, { marginBottom: cutIntoCard(room, length, choices.length) }]}
        contentContainerStyle={styles.cards}
      >
        {choices.map((choice) => (
          <View key={choice.label} onLayout={choice.value === firstValue ? measureCard : undefined}>
            <BrevanoCardWithRadioBtn
              label={choice.label}
              selected={choice.isTaken || choice.value === value}
              disabled={choice.isTaken}
              onPress={() => onMark(choice.value)}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ room: { flexShrink: 1 }, list: { flexGrow: 0 }, cards: { gap: GAP } });
