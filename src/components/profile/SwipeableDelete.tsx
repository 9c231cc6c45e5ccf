import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SwipeToDelete } from 'ui-kit';
import { pixelToDP } from 'ui-kit/base';

type SwipeableDeleteProps = {
  /** Tells a screen reader what is deleted. */
  name: string;
  onDelete: () => void;
  swipeDisabled?: boolean;
  /** The distance to what follows. */
  mb?: number;
  children?: ReactNode;
};

/** Lets a round card of a list be dragged to the left, off the button that deletes it. */
export const SwipeableDelete = ({
  name,
  onDelete,
  swipeDisabled = false,
  mb = 0,
  children,
}: SwipeableDeleteProps) => (
  <View style={{ marginBottom: pixelToDP(mb) }}>
    <SwipeToDelete deletion={swipeDisabled ? undefined : { name, onDelete }} borderRadius={pixelToDP(16)}>
      {children}
    </SwipeToDelete>
  </View>
);
