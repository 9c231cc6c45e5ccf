import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { BrevanoLoaderOverlay } from 'ui-kit';

/** Keeps its screen from being used while something takes long, but not one above it, such as the help. */
export function LoaderOverlay({ isVisible }: ComponentProps<typeof BrevanoLoaderOverlay>) {
  const isFocused = useIsFocused();
  return <BrevanoLoaderOverlay isVisible={isVisible && isFocused} />;
}
