/*
 * Draws a circle and bars in the layout of the loaded card, taken from the same `cardStyles`, so
 * that frame and columns keep their places when the content arrives.
 */
import { View } from 'react-native';
import { useStyles } from '../../base';
import { BrevanoSimpleCircleSkeleton } from '../Placeholders/BrevanoSimpleCircleSkeleton';
import { BrevanoSimpleSkeleton } from '../Placeholders/BrevanoSimpleSkeleton';
import { cardStyles } from './cardStyles';

/** Stands where an exercise's card is still loading. */
export function BrevanoActivityCardSkeleton({ testID }: { testID?: string }) {
  const styles = useStyles(cardStyles);
  // One element can serve all four places, as React elements are never changed once made.
  const bar = <BrevanoSimpleSkeleton width={56} height={20} />;
  return (
    <View testID={testID} style={styles.frame}>
      <BrevanoSimpleCircleSkeleton diameter={56} />
      <View style={styles.rows}>
        {bar}
        <View style={styles.row}>
          <View style={styles.cell}>{bar}</View>
          <View style={styles.cell}>{bar}</View>
          <View style={styles.cell}>{bar}</View>
        </View>
      </View>
    </View>
  );
}
