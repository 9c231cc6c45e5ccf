/*
 * Draws the card of a loaded exercise: a picture, a line with its name, device and day, and under
 * it a row of columns with its figures. `activityCells` makes the columns once, and both the drawn
 * cells and the spoken label come from that result, so they can't drift apart. One deletion object
 * likewise serves the swipe and the screen reader. The layout comes from `cardStyles`, while
 * corner radius and typography depend on the brand.
 */
import { Fragment } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import {
  APP,
  dayjs,
  pixelToDP,
  Text,
  type Theme,
  useBrevanoAppContext,
  useStyles,
  useTheme,
} from '../../base';
import { BrevanoPressableShadowing } from '../Buttons/BrevanoPressableShadowing';
import { offerToScreenReader } from '../SwipeToDelete/Deletion';
import { SwipeToDelete } from '../SwipeToDelete/SwipeToDelete';
import { type ActivityCell, type ActivityValues, activityCells } from './activityCells';
import { cardStyles } from './cardStyles';
import { describeOrigin, OriginIcon } from './OriginIcon';

const { RightArrowVector } = kitAssets.navigation;

export type LoadedActivityCardProps = ActivityValues & {
  name: string;
  image: ImageSourcePropType;
  startDate?: Date | string;
  /** "Watch" or "Phone". */
  activityOrigin?: string;
  onPress?: () => void;
  /** Without it the card can't be swiped. */
  onDelete?: () => void;
  testID?: string;
};

export function LoadedActivityCard({
  name,
  image,
  startDate,
  activityOrigin,
  onPress,
  onDelete,
  testID,
  ...values
}: LoadedActivityCardProps) {
  const layout = useStyles(cardStyles);
  const styles = useStyles(loadedStyles);
  const look = useBrandLook();
  const { palette } = useTheme();

  // Without a date this is falsy, and both the title and the corner of the card leave the day out;
  // 2026-05-06 gives "06/05".
  const day = startDate && dayjs(startDate).format('DD/MM');
  const cells = activityCells(values);
  const title = day ? `${name} de ${day}` : name;
  // Undefined without a handler. The name carries the day, to tell apart exercises that are called
  // the same.
  const deletion = onDelete && { name: `Excluir ${title}`, onDelete };
  // In the spoken label `filter(Boolean)` drops the device when it is unknown or not given. A
  // missing `thirdItemType` adds an empty cell, which keeps the two columns at a third of the
  // width each; with "none" they take half.
  return (
    <SwipeToDelete deletion={deletion} borderRadius={look.frame.borderRadius}>
      <BrevanoPressableShadowing
        testID={testID}
        aria-label={[title, ...cells.map(describeCell), describeOrigin(activityOrigin)]
          .filter(Boolean)
          .join(', ')}
        {...offerToScreenReader(deletion)}
        onPress={onPress}
        style={[layout.frame, look.frame]}
      >
        <Image
          testID="brevano-activity-card-image"
          source={image}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={layout.rows}>
          <View style={layout.row}>
            <View style={[layout.row, styles.namePart]}>
              <Text numberOfLines={1} style={[look.name, styles.name]}>
                {name}
              </Text>
              {!!activityOrigin && (
                <>
                  <Text style={[look.name, styles.dash]}> - </Text>
                  <OriginIcon origin={activityOrigin} />
                </>
              )}
            </View>
            {!!day && <Text style={styles.day}>{day}</Text>}
            <RightArrowVector width={pixelToDP(16)} height={pixelToDP(16)} color={palette.fontIconColor} />
          </View>
          <View style={layout.row}>
            {cells.map((cell) => (
              <Cell key={cell.caption} {...cell} />
            ))}
            {!values.thirdItemType && <View style={layout.cell} />}
          </View>
        </View>
      </BrevanoPressableShadowing>
    </SwipeToDelete>
  );
}

/**
 * Flattens the pairs of value and unit: [[1, 'h'], ['02', 'min']] becomes "Tempo: 1 h 02 min".
 */
const describeCell = ({ caption, amounts }: ActivityCell) => `${caption}: ${amounts.flat().join(' ')}`;

/**
 * The unit serves as the key, so no two amounts of a cell may share one.
 */
function Cell({ caption, amounts }: ActivityCell) {
  const layout = useStyles(cardStyles);
  const styles = useStyles(loadedStyles);
  const look = useBrandLook();
  return (
    <View style={layout.cell}>
      <View style={styles.amounts}>
        {amounts.map(([value, unit]) => (
          <Fragment key={unit}>
            <Text style={styles.value}>{value}</Text>
            <Text style={[look.unit, styles.unit]}>{unit}</Text>
          </Fragment>
        ))}
      </View>
      <Text style={look.caption}>{caption}</Text>
    </View>
  );
}

/**
 * The brand picks the argument, not the hook, so the hooks run in the same order for each brand.
 */
const useBrandLook = () => useStyles(useBrevanoAppContext() === APP.ORVALEN ? orvalenLook : otherBrandsLook);

const orvalenLook = ({ palette, typography }: Theme) => ({
  frame: { borderRadius: pixelToDP(16) },
  name: typography.h5,
  unit: { ...typography.h5, paddingTop: pixelToDP(4) },
  caption: { ...typography.label1, color: palette.greyTextLabel },
});

/**
 * This radius of 8 wins over the 16 of `cardStyles`, as `look.frame` comes later in the card's
 * style list.
 */
const otherBrandsLook = ({ palette, typography }: Theme) => ({
  frame: { borderRadius: pixelToDP(8) },
  name: typography.h4,
  unit: { ...typography.label1, paddingTop: pixelToDP(7) },
  caption: { ...typography.label1, color: palette.fontIconColor },
});

/**
 * The name may shrink and is cut to one line, while the dash after it keeps its width.
 */
const loadedStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    picture: { width: pixelToDP(56), height: pixelToDP(56) },
    namePart: { flex: 1, marginRight: pixelToDP(16) },
    name: { flexShrink: 1 },
    dash: { flexShrink: 0 },
    day: { ...typography.label1, color: palette.greyTextLabel },
    amounts: { flexDirection: 'row' },
    value: typography.h3,
    unit: { marginHorizontal: pixelToDP(2), color: palette.greyTextLabel },
  });
