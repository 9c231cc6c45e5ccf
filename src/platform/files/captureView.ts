import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Takes a picture of a view as it is drawn, and answers the PNG's address. On Android the view can't be `collapsable`. */
export async function captureView(view: RefObject<View | null>) {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', quality: 0.9, result: 'tmpfile' });
}
