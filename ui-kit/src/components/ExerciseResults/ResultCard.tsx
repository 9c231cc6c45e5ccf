/*
 * Frames one exercise result with a title, an info button and a divider, and shows either a loader
 * or the result under them. The card keeps whether the explanation is open and passes that state
 * to the dialog that its caller builds. The info button works while loading too, as the
 * explanation doesn't wait for the result.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, Touchable, useTheme } from '../../base';
import { CardDivider, CardFrame, ORVALEN_ONLY } from '../../health/cards/CardFrame';
import { BrevanoLoaderIcon } from '../Buttons/BrevanoLoaderIcon';

const { InfoVector } = kitAssets.general;

/**
 * The contract between the card and its dialogs: a dialog only reports that it wants to close, and
 * the card changes the state.
 */
export type InfoModalProps = { isVisible: boolean; onClose: () => void };

type ResultCardProps = {
  title: string;
  /**
   * A minimum, scaled by pixelToDP; longer content makes the card grow.
   */
  height: number;
  isLoading?: boolean;
  /** The dialog that explains the result. */
  explain: (props: InfoModalProps) => ReactNode;
  children: ReactNode;
};

/** One result of an exercise, under its title; the button beside that opens its explanation. */
export function ResultCard({ title, height, isLoading, explain, children }: ResultCardProps) {
  const { palette, typography } = useTheme();
  // explain is called on each render, open or not, so a dialog must go by isVisible and not by
  // being rendered.
  const [isExplaining, setIsExplaining] = useState(false);
  return (
    <CardFrame roundFor={ORVALEN_ONLY} style={{ minHeight: pixelToDP(height) }}>
      <View style={styles.header}>
        <Text role="heading" style={typography.text2}>
          {title}
        </Text>
        <Touchable
          testID="info-button"
          aria-label={`Saiba mais: ${title}`}
          hitSlop={12}
          onPress={() => setIsExplaining(true)}
        >
          <InfoVector width={pixelToDP(18)} height={pixelToDP(18)} color={palette.fontIconColor} />
        </Touchable>
      </View>
      <CardDivider />
      {isLoading ? (
        <View testID="loader" style={styles.loader}>
          <BrevanoLoaderIcon />
        </View>
      ) : (
        <View style={styles.content}>{children}</View>
      )}
      {explain({ isVisible: isExplaining, onClose: () => setIsExplaining(false) })}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
  loader: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
});
