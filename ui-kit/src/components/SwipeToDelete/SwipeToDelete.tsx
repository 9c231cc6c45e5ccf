import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { DeleteAction } from './DeleteAction';
import type { Deletion } from './Deletion';
import { ignoreClickAfterDrag } from './ignoreClickAfterDrag';

type SwipeToDeleteProps = {
  /** Without it the card stays where it is. */
  deletion?: Deletion;
  /** That of the card. */
  borderRadius: number;
  testID?: string;
  children: ReactNode;
};

/** Lets a card be dragged to the left, off the button that deletes it. */
export function SwipeToDelete({ deletion, borderRadius, testID, children }: SwipeToDeleteProps) {
  const swipeable = useRef<SwipeableMethods>(null);
  const [isOpen, setIsOpen] = useState(false);
  const hasLostItsButton = isOpen && !deletion;
  useEffect(() => {
    if (hasLostItsButton) swipeable.current?.close();
  }, [hasLostItsButton]);
  return (
    <Swipeable
      ref={swipeable}
      testID={testID}
      friction={2}
      rightThreshold={100}
      overshootRight={false}
      containerStyle={{ borderRadius }}
      onSwipeableWillOpen={() => setIsOpen(true)}
      onSwipeableClose={() => setIsOpen(false)}
      renderRightActions={
        deletion &&
        ((_progress, translation, row) => <DeleteAction {...deletion} translation={translation} row={row} />)
      }
    >
      <View ref={ignoreClickAfterDrag}>
        {children}
        {/* A tap on an open row only closes it. In a browser it would reach the card too. */}
        {isOpen && <View style={StyleSheet.absoluteFill} />}
      </View>
    </Swipeable>
  );
}
