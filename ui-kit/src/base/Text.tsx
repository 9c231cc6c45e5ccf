import type { ComponentProps } from 'react';
import { Text as PlatformText } from 'react-native';
import { controlProps } from './controlProps';
import { unlessTapTaken } from './tapShield';
import { unbrokenTitle } from './unbrokenTitle';

/** React Native's own, but with no regard for the phone's font-size setting, which the app's layouts don't follow. */
export function Text({ onPress, ...props }: ComponentProps<typeof PlatformText>) {
  const { role, children, disabled } = props;
  return (
    <PlatformText
      allowFontScaling={false}
      // A browser's text doesn't know `disabled`.
      aria-disabled={disabled}
      onPress={disabled ? undefined : unlessTapTaken(onPress)}
      {...props}
      {...(onPress && controlProps(props))}
      {...(role === 'heading' && typeof children === 'string' && unbrokenTitle(children))}
    />
  );
}
