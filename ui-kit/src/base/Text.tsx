import type { ComponentProps } from 'react';
import { Text as PlatformText } from 'react-native';

/** React Native's own, but with no regard for the phone's font-size setting, which the app's layouts don't follow. */
export const Text = (props: ComponentProps<typeof PlatformText>) => (
  <PlatformText allowFontScaling={false} {...props} />
);
