/*
 * Lays out up to six chosen values of an exercise in a grid of two columns. The chosen keys are
 * turned into tiles that hold icon, colour, label, unit and a function for the text; the remaining
 * props are handed to that function to get the value shown. A tile without such a function is a
 * place to add a value. Whether places can be added to or emptied depends on the handlers given.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitGeneralAssets } from '../../assets/general';
import {
  APP,
  pixelToDP,
  Text,
  type Theme,
  Touchable,
  useBrevanoAppContext,
  useStyles,
  useTheme,
} from '../../base';
import { ADD, type GoalTile, type GoalValues, tilesOf } from './goalTiles';

const MOST_TILES = 6;

export type BrevanoGoalLargeCardProps = GoalValues & {
  /** Which values to show, in this order: "bpm", "distance", "calories", "average_pace", "average_speed", "elevation". */
  exerciseData: readonly string[];
  /** Given, it is what the free places offer. */
  handleAdd?: () => void;
  /** Given, each value can be removed by its place. */
  handleRemove?: (place: number) => void;
  /**
   * Hides the remove buttons even when handleRemove is given.
   */
  noRemove?: boolean;
};

/** The values of a live exercise that its user has chosen, to be read from afar. */
export function BrevanoGoalLargeCard({
  exerciseData,
  handleAdd,
  handleRemove,
  noRemove = false,
  ...values
}: BrevanoGoalLargeCardProps) {
  const styles = useStyles(cardStyles);
  // Six free places are added regardless of how many values there are, and the cut below removes
  // the surplus: two values keep four of them, six keep none. Without handleAdd there are none,
  // and the grid ends after the last value.
  const freePlaces = handleAdd ? Array(MOST_TILES).fill(ADD) : [];
  // The cut comes after the conversion, because a key that has no tile drops out there and mustn't
  // use up a place. More than six values lose those at the end.
  const tiles = tilesOf([...exerciseData, ...freePlaces], useBrevanoAppContext()).slice(0, MOST_TILES);
  return (
    <View style={styles.grid}>
      {tiles.map((tile, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a value may be there twice
        <View key={place} style={styles.cell}>
          {handleAdd && !tile.textOf ? (
            <AddTile {...tile} onPress={handleAdd} />
          ) : (
            <ValueTile {...tile} value={tile.textOf?.(values)} />
          )}
          {handleRemove && !noRemove && tile.textOf && (
            <Touchable
              testID="brevano-remove-speedometer"
              aria-label={`Remover ${tile.label}`}
              hitSlop={10}
              onPress={() => handleRemove(place)}
              style={styles.remove}
            >
              <Image source={kitGeneralAssets.removeItem} style={styles.removeIcon} />
            </Touchable>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The unit is optional; the pace, for one, has none. Value and unit are aligned at the top of a
 * line of fixed height, so a top margin pushes the smaller unit down, by 20 or 12 depending on the
 * app. Unit and label share one colour.
 */
function ValueTile({ Icon, color, label, unit, value }: GoalTile & { value?: string }) {
  const styles = useStyles(cardStyles);
  const { palette } = useTheme();
  const app = useBrevanoAppContext();
  const textColor = { color: app === APP.BREVANO ? palette.greyTextLabel : palette.fontIconColor };
  const unitTop = { marginTop: pixelToDP(app === APP.BREVANO || app === APP.QUENDA ? 20 : 12) };
  return (
    <View style={styles.tile}>
      <Icon width={pixelToDP(32)} height={pixelToDP(32)} color={palette[color]} />
      <View style={styles.texts}>
        <View style={styles.valueLine}>
          <Text style={styles.value}>{value}</Text>
          {unit && <Text style={[styles.unit, textColor, unitTop]}>{unit}</Text>}
        </View>
        <Text style={[styles.label, textColor]}>{label}</Text>
      </View>
    </View>
  );
}

/**
 * Has the height of a value's cell, so free places line up with filled ones. The icon has no text
 * beside it, so the button needs its own label for screen readers.
 */
function AddTile({ Icon, color, onPress }: GoalTile & { onPress: () => void }) {
  const styles = useStyles(cardStyles);
  const { palette } = useTheme();
  return (
    <Touchable
      testID="brevano-add-speedometer"
      aria-label="Adicionar informação"
      onPress={onPress}
      style={styles.add}
    >
      <Icon width={pixelToDP(45)} height={pixelToDP(45)} color={palette[color]} />
    </Touchable>
  );
}

/**
 * The grid's margin of -8 cancels the outer padding of the cells, so the tiles reach the
 * container's edges and still keep 16 between the columns. The "25" appended to the primary colour
 * is a hexadecimal alpha of 37 / 255, about 15 %, which works only while the palette gives that
 * colour as six hex digits. The remove button is placed absolutely and sits 8 above its cell, so
 * it takes no room from the value.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: pixelToDP(16), marginHorizontal: pixelToDP(-8) },
    cell: { width: '50%', minHeight: pixelToDP(73), paddingHorizontal: pixelToDP(8) },
    tile: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
    texts: { flex: 1 },
    valueLine: { flexDirection: 'row', height: pixelToDP(44) },
    value: {
      fontFamily: typography.h1.fontFamily,
      fontSize: pixelToDP(36),
      lineHeight: pixelToDP(40),
      color: palette.fontIconColorTwo,
    },
    unit: { ...typography.text1, marginLeft: pixelToDP(4) },
    label: typography.text3,
    add: {
      height: pixelToDP(73),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pixelToDP(16),
      backgroundColor: `${palette.primaryColor}25`,
    },
    remove: { position: 'absolute', top: pixelToDP(-8), right: 0 },
    removeIcon: { width: pixelToDP(24), height: pixelToDP(24) },
  });
