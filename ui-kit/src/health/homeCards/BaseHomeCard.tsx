import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import {
  dayjs,
  type PaletteKey,
  pixelToDP,
  Text,
  type Theme,
  Touchable,
  useStyles,
  useTheme,
  type VectorDrawing,
} from '../../base';
import { useTitleColor } from '../useTitleColor';
import { useToday } from '../useToday';

/** What every card takes, and hands on to its frame. */
export type HomeCardProps = {
  /** When the values were taken. */
  timestamp?: Date | number | string | null;
  onPress?: () => void;
};

type BaseHomeCardProps = HomeCardProps & {
  title: string;
  titleIcon?: ReactNode;
  titleColor?: PaletteKey;
  /** Whether a time of another day is shown with its date. */
  showFullDate?: boolean;
  /** The values in words, for screen readers; without it they read the texts as they stand. */
  summary?: string;
  children?: ReactNode;
};

function timeText(timestamp: HomeCardProps['timestamp'], showFullDate: boolean, today: number) {
  if (!timestamp) return '';
  const hasDate = showFullDate && !dayjs(today).isSame(timestamp, 'day');
  return dayjs(timestamp).format(hasDate ? 'DD/MM HH[h]mm' : 'HH[h]mm');
}

/** The frame of a card on the home screen: title, time and arrow above a row that the card fills. */
export function BaseHomeCard({
  title,
  titleIcon,
  titleColor = 'fontIconBackgroundColor',
  timestamp,
  showFullDate = false,
  summary,
  onPress,
  children,
}: BaseHomeCardProps) {
  const styles = useStyles(frameStyles);
  const { palette } = useTheme();
  const color = useTitleColor(titleColor);
  const { RightArrowVector } = kitAssets.navigation;
  const time = timeText(timestamp, showFullDate, useToday());
  const name = summary && `${title}: ${summary}${time && `. Atualização: ${time}`}`;
  return (
    <Touchable aria-label={name} style={styles.card} onPress={onPress}>
      <View style={styles.header}>
        {titleIcon}
        <Text numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </Text>
        <Text style={styles.time}>{time}</Text>
        <RightArrowVector width={pixelToDP(16)} height={pixelToDP(16)} color={palette.fontIconColor} />
      </View>
      <View style={styles.panel}>{children}</View>
    </Touchable>
  );
}

/** The picture before a card's title. `size` is a design length. */
export const TitleIcon = ({ source, size = 18 }: { source: ImageSourcePropType; size?: number }) => (
  <Image source={source} resizeMode="contain" style={iconBox(size)} />
);

/** A drawing before a card's title. */
export function TitleDrawing({ Drawing, color }: { Drawing: VectorDrawing; color: PaletteKey }) {
  const { palette } = useTheme();
  return (
    <View style={iconBox(18)}>
      <Drawing width="100%" height="100%" color={palette[color]} />
    </View>
  );
}

const iconBox = (size: number) => ({
  width: pixelToDP(size),
  height: pixelToDP(size),
  marginRight: pixelToDP(2),
});

const frameStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      height: pixelToDP(96),
      padding: pixelToDP(8),
      paddingLeft: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    header: { flexDirection: 'row', alignItems: 'center', marginBottom: pixelToDP(8) },
    title: { ...typography.h5, flex: 1 },
    time: { ...typography.label1, color: palette.greyTextLabel },
    panel: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', overflow: 'hidden' },
  });
