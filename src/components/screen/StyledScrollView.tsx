import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';

type StyledScrollViewProps = Omit<ScrollViewProps, 'contentContainerStyle'> & {
  ref?: Ref<ScrollView>;
  /** Between the children. */
  gap?: number;
  paddingBottom?: number;
};

export const StyledScrollView = ({ gap = 0, paddingBottom = 0, style, ...props }: StyledScrollViewProps) => (
  <ScrollView
    {...props}
    style={[styles.fill, style]}
    contentContainerStyle={{ gap: pixelToDP(gap), paddingBottom: pixelToDP(paddingBottom) }}
  />
);

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
