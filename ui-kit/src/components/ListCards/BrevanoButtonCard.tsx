/*
 * Wraps a simple card in one touchable, so a press anywhere on the row calls the handler. The
 * card's end slot is filled here with an optional dot and an arrow, while the icon and label props
 * pass through unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Touchable, useTheme } from '../../base';
import { BrevanoSimpleCard, type BrevanoSimpleCardProps } from './BrevanoSimpleCard';

const { RightArrowVector } = kitAssets.navigation;

/**
 * The slots and looks left out here are settled by this card or by the simple card's defaults, so
 * a caller can't replace the arrow.
 */
type BrevanoButtonCardProps = Omit<
  BrevanoSimpleCardProps,
  'backgroundColor' | 'darkenCard' | 'componentRight' | 'componentBottom'
> & {
  onPress?: () => void;
  /** Tells that something new waits behind the card. */
  redDot?: boolean;
  arrowSize?: 'medium';
};

/** A card that leads to a screen of its own. */
export function BrevanoButtonCard({ onPress, redDot = false, arrowSize, ...card }: BrevanoButtonCardProps) {
  const { palette } = useTheme();
  // Without a size the arrow is 24 units wide and high; 'medium' makes it 16.
  const size = pixelToDP(arrowSize === 'medium' ? 16 : 24);
  return (
    <Touchable testID="brevano-button-card" onPress={onPress}>
      <BrevanoSimpleCard
        {...card}
        componentRight={
          <>
            {redDot && (
              <View
                role="img"
                aria-label="Novidade"
                style={[styles.dot, { backgroundColor: palette.secondaryColor }]}
              />
            )}
            <RightArrowVector width={size} height={size} color={palette.fontIconColor} />
          </>
        }
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  dot: {
    width: pixelToDP(8),
    height: pixelToDP(8),
    marginRight: pixelToDP(10),
    borderRadius: pixelToDP(4),
  },
});
