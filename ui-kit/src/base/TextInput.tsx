import type { ComponentProps } from 'react';
import { TextInput as PlatformTextInput } from 'react-native';

/** React Native's own, but with no regard for the phone's font-size setting, which the app's layouts don't follow. */
export const TextInput = (props: ComponentProps<typeof PlatformTextInput>) => (
  <PlatformTextInput allowFontScaling={false} {...props} />
);
