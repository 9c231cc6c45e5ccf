import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { APP, type AppBrand, pixelToDP, type Theme, useBrevanoAppContext, useStyles } from '../../base';
import { NoDataVeil } from './NoDataVeil';

export const ORVALEN_ONLY: readonly AppBrand[] = [APP.ORVALEN];

/** Whether this brand's corners are the round ones. */
export const useIsRound = (roundFor: readonly AppBrand[] = [APP.ORVALEN, APP.QUENDA]) =>
  roundFor.includes(useBrevanoAppContext());

export type CardFrameProps = {
  /** Why there is nothing to show: with such a message the content lies under the veil. */
  veil?: string | false;
  /** The brands that have round corners, if not Orvalen and Quenda. */
  roundFor?: readonly AppBrand[];
  style?: StyleProp<ViewStyle>;
  /** In place of a padding of 16 around a column. */
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/** The surface that a health card stands on. */
export function CardFrame({ veil, roundFor, style, contentStyle, testID, children }: CardFrameProps) {
  const styles = useStyles(frameStyles);
  const borderRadius = pixelToDP(useIsRound(roundFor) ? 16 : 8);
  const content = <View style={[styles.content, contentStyle]}>{children}</View>;
  return (
    <View testID={testID} style={[styles.frame, { borderRadius }, style]}>
      {veil ? <NoDataVeil message={veil}>{content}</NoDataVeil> : content}
    </View>
  );
}

/** The line between a card's sentence and its figures. */
export const CardDivider = () => <View style={useStyles(frameStyles).divider} />;

const frameStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    frame: { backgroundColor: palette.surface1, overflow: 'hidden' },
    content: { flexGrow: 1, padding: pixelToDP(16) },
    divider: { height: pixelToDP(1), marginVertical: pixelToDP(16), backgroundColor: palette.surface3 },
  });
