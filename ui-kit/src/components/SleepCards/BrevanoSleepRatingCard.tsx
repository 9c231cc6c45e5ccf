/*
 * Shows a card that opens a dialog for rating a night, and once there is a rating, its legend and
 * a marked scale on the card. The rating belongs to the caller: saving only calls onSave, and the
 * card changes when the new rating comes back as a prop. Apart from that the card keeps whether
 * the dialog is open and which choice is marked in it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, type PaletteKey, pixelToDP, Text, Touchable, useBrevanoAppContext, useTheme } from '../../base';
import { MarkedScale } from '../../health/cards/MarkedScale';
import { BrevanoSimpleCard } from '../ListCards/BrevanoSimpleCard';
import { BrevanoChoiceModal } from '../ReadyModals/BrevanoChoiceModal';

type BrevanoSleepRatingCardProps = {
  /** The id of an option; none while the night isn't rated. */
  rating?: number;
  /** Relaxed, sleepy and tired have the ids 1 to 3. */
  ratingOptions: readonly { id: number; legend: string }[];
  /**
   * Not called when the dialog saves without a choice, as can be when there are no options.
   */
  onSave: (rating: number) => void;
  /** While it isn't known which night would be rated. */
  disabled?: boolean;
};

/**
 * In the order of the ids: the first colour belongs to id 1.
 */
const BAND_COLORS: readonly PaletteKey[] = ['sleep1', 'sleep2', 'sleep3'];
const ORVALEN_BAND_COLORS: readonly PaletteKey[] = ['stressRelaxed', 'sleepScore2', 'sleepScore1'];

/** How its sleeper felt after a night. A press opens the dialog in which he says so. */
export function BrevanoSleepRatingCard({
  rating,
  ratingOptions,
  onSave,
  disabled,
}: BrevanoSleepRatingCardProps) {
  const { palette } = useTheme();
  const [isChoosing, setIsChoosing] = useState(false);
  // A rating that is taken back, as when it couldn't be saved, stays marked in the dialog.
  const [choice, setChoice] = useState(rating ?? ratingOptions[0]?.id);
  // Setting state while rendering makes React render again at once, before the old mark is seen.
  // The comparison ends this after one round, and an undefined rating leaves the mark alone.
  if (rating !== undefined && rating !== choice) setChoice(rating);

  // Compared with undefined, so that a 0 would count as rated too. TypeScript also narrows the
  // rating by this constant, which lets it be passed to Rating, where it is required.
  const isRated = rating !== undefined;
  const { StarVector } = kitAssets.evaluation;
  const { RightArrowVector } = kitAssets.navigation;
  // Once rated, the icons and the label shrink to make room for the rating below them.
  const starSize = pixelToDP(isRated ? 14 : 28);
  const arrowSize = pixelToDP(isRated ? 16 : 24);
  return (
    <>
      <Touchable disabled={disabled} onPress={() => setIsChoosing(true)}>
        <BrevanoSimpleCard
          darkenCard={disabled}
          label="Classifique seu sono"
          fontSize={isRated ? 'small' : 'normal'}
          color={isRated ? 'primaryColor' : 'fontIconColor'}
          iconComponent={
            <View style={styles.star}>
              <StarVector width={starSize} height={starSize} color={palette.primaryColor} />
            </View>
          }
          componentRight={
            <RightArrowVector width={arrowSize} height={arrowSize} color={palette.fontIconColor} />
          }
          componentBottom={isRated && <Rating {...{ rating, ratingOptions }} />}
        />
      </Touchable>
      <BrevanoChoiceModal
        isVisible={isChoosing}
        closeCallback={() => setIsChoosing(false)}
        title="Classifique o sono"
        paragraph="Selecione a opção que descreve como você se sentiu após o seu sono."
        choices={ratingOptions.map(({ id, legend }) => ({ value: id, label: legend }))}
        value={choice}
        keepsMark
        onSave={(id) => id !== undefined && onSave(id)}
      />
    </>
  );
}

/**
 * Rendered only for a rated night, so the rating is required here. An id that no option has leaves
 * the legend empty.
 */
function Rating({
  rating,
  ratingOptions,
}: Required<Pick<BrevanoSleepRatingCardProps, 'rating' | 'ratingOptions'>>) {
  const { typography } = useTheme();
  const colors = useBrevanoAppContext() === APP.ORVALEN ? ORVALEN_BAND_COLORS : BAND_COLORS;
  // The marker stands at the middle of its band: of three options, 2 gives 100 * 1.5 / 3 = 50, and
  // 1 gives about 16.7. This holds while the ids count up from 1 and there are as many options as
  // colours. Bands other than the rated one are dimmed.
  return (
    <View style={styles.rating}>
      <Text style={typography.h2}>{ratingOptions.find(({ id }) => id === rating)?.legend}</Text>
      <View style={styles.scale}>
        <MarkedScale
          isRound
          bands={colors.map((color, index) => ({ color, isDimmed: index + 1 !== rating }))}
          position={(100 * (rating - 0.5)) / ratingOptions.length}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  star: { marginLeft: pixelToDP(8) },
  rating: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8), marginTop: pixelToDP(4) },
  scale: { flex: 1, alignItems: 'flex-end' },
});
