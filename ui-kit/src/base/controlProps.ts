import type { AccessibilityProps } from 'react-native';

/** What a control needs beyond its own properties to be told and worked like any other: on a phone, nothing. */
export const controlProps = (_control: AccessibilityProps) => ({});
