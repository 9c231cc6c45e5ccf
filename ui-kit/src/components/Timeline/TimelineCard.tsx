/*
 * Draws the card beside a timeline marker: title and subtitle, then a heart line and a detail link
 * if they are given. The title's length decides the layout of the first part. A short title shares
 * its row with the subtitle and may have a dash or dot between them; a long one takes the full
 * width and drops the separator.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { BrevanoDetailButton } from '../Buttons/BrevanoDetailButton';

/** A title from this length on fills its row: the subtitle follows on the next one. */
const LONG_TITLE = 25;

/**
 * `descriptionText` appears only along with `heart`; alone it shows nothing.
 */
export type TimelineContent = {
  title: string;
  subtitle?: string;
  heart?: string;
  /** What `heart` is about. */
  descriptionText?: string;
};

type TimelineCardProps = {
  content: TimelineContent;
  titleType?: 'line' | 'ball';
  isColorModal: boolean;
  /**
   * Its presence is what brings up the link, so a card without details must leave it undefined.
   */
  onPressDetail?: () => void;
};

export function TimelineCard({
  content: { title, subtitle, heart, descriptionText },
  titleType,
  isColorModal,
  onPressDetail,
}: TimelineCardProps) {
  const styles = useStyles(cardStyles);
  // "Corrida leve" has 12 characters and stays beside its subtitle; a title of exactly 25 already
  // counts as long. The count is of characters, not of measured width, so a shorter title may
  // still wrap.
  const isLong = title.length >= LONG_TITLE;
  return (
    <View style={[styles.card, isColorModal && styles.onDialog]}>
      <View style={styles.titles}>
        <Text style={[styles.title, isLong && styles.wholeRow]}>
          {titleType === 'line' && !isLong ? `${title} - ` : title}
        </Text>
        <View style={styles.row}>
          {titleType === 'ball' && !isLong && <View style={styles.dot} />}
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
      </View>
      {heart && (
        <View style={[styles.row, styles.heartLine]}>
          {descriptionText && <Text style={styles.text}>{descriptionText}</Text>}
          <Image source={kitAssets.general.heartRate} resizeMode="contain" style={styles.heart} />
          <Text style={styles.text}>{heart}</Text>
        </View>
      )}
      {onPressDetail && <BrevanoDetailButton label="Detalhes da corrida" onPress={onPressDetail} />}
    </View>
  );
}

/**
 * The subtitle borrows the title's line height so that the two line up when they share a row,
 * which aligns its children at the bottom.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      flex: 1,
      justifyContent: 'center',
      paddingVertical: pixelToDP(8),
      paddingHorizontal: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    onDialog: { backgroundColor: palette.surface2 },
    titles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
    title: typography.h4,
    wholeRow: { width: '100%' },
    subtitle: { ...typography.text3, lineHeight: typography.h4.lineHeight },
    row: { flexDirection: 'row', alignItems: 'center' },
    dot: {
      width: pixelToDP(4),
      height: pixelToDP(4),
      marginHorizontal: pixelToDP(4),
      borderRadius: pixelToDP(2),
      backgroundColor: palette.primaryColor,
    },
    heartLine: { marginBottom: pixelToDP(4) },
    heart: { width: pixelToDP(13), height: pixelToDP(11), marginHorizontal: pixelToDP(4) },
    text: typography.text3,
  });
