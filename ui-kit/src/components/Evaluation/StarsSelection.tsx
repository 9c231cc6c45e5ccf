/*
 * Draws five stars as a radio group and reports the number of the pressed one. It keeps no score
 * itself: the caller must pass the new score back before the colours change.
 */
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import {
  APP,
  addOpacityToHexColor,
  pixelToDP,
  type Theme,
  Touchable,
  useBrevanoAppContext,
  useTheme,
} from '../../base';

const { StarVector } = kitAssets.evaluation;

/**
 * Each number is the score its star sets. With a score of 3 the first three are drawn in the
 * primary colour, but only the third is marked as checked, since a radio group has one choice.
 */
const STARS = [1, 2, 3, 4, 5];

/**
 * For the stars above the score.
 */
const restColor = ({ palette }: Theme, isBrevano: boolean) =>
  isBrevano ? palette.primaryColorDark : addOpacityToHexColor(palette.primaryColor, 0.4);

type StarsSelectionProps = { score: number; setScore: (score: number) => void; isEnable: boolean };

export function StarsSelection({ score, setScore, isEnable }: StarsSelectionProps) {
  const theme = useTheme();
  const isBrevano = useBrevanoAppContext() === APP.BREVANO;
  return (
    <View role="radiogroup" aria-label="Avaliação" style={styles.row}>
      {STARS.map((star) => (
        <Touchable
          key={star}
          role="radio"
          aria-label={star === 1 ? '1 estrela' : `${star} estrelas`}
          aria-checked={star === score}
          disabled={!isEnable}
          onPress={() => setScore(star)}
        >
          <StarVector
            width={pixelToDP(50)}
            height={pixelToDP(50)}
            color={star <= score ? theme.palette.primaryColor : restColor(theme, isBrevano)}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: pixelToDP(12),
    marginBottom: pixelToDP(8),
  },
});
