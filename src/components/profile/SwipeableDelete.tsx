import type { ReactNode } from 'react';

export type SwipeableDeleteProps = {
  children?: ReactNode;
  onDelete: () => void;
  swipeDisabled?: boolean;
  mb?: number;
};

/** Stands in for the component, which is still to be built. */
export const SwipeableDelete = (_props: SwipeableDeleteProps) => null;
