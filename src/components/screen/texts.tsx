import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';

type TextProps = ComponentProps<typeof Text>;

// The texts of the account, integration and permission screens.

export const CenterView = ({ style, ...props }: ViewProps) => <View {...props} style={[centered, style]} />;

export const H1 = ({ style, ...props }: TextProps) => (
  <Text role="heading" {...props} style={[useStyles(textStyles).h1, style]} />
);

export const H2 = ({ style, ...props }: TextProps) => (
  <Text role="heading" {...props} style={[useStyles(textStyles).h2, style]} />
);

export const Text2 = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[useStyles(textStyles).text2, style]} />
);

type GreyText2Props = TextProps & {
  /** The margin above, and the one below. */
  mt?: number;
  mb?: number;
};

export const GreyText2 = ({ mt = 0, mb = 0, style, ...props }: GreyText2Props) => (
  <Text
    {...props}
    style={[useStyles(textStyles).grey, { marginTop: pixelToDP(mt), marginBottom: pixelToDP(mb) }, style]}
  />
);

/** Disabled, it loses its line. */
export const LinkText2 = ({ style, ...props }: TextProps) => {
  const styles = useStyles(textStyles);
  return <Text role="link" {...props} style={[styles.link, !props.disabled && styles.underlined, style]} />;
};

const centered = { alignItems: 'center' } as const;

const textStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    h1: typography.h1,
    h2: typography.h2,
    text2: typography.text2,
    grey: { ...typography.text2, color: palette.greyTextLabel },
    link: { ...typography.text2, color: palette.primaryColor },
    underlined: { textDecorationLine: 'underline', textDecorationColor: palette.primaryColor },
  });
