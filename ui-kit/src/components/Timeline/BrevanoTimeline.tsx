import { ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { TimelineCard, type TimelineContent } from './TimelineCard';
import { TimelineMarker, type TimelineMarkerProps } from './TimelineMarker';

export type TimelineEntry = Pick<TimelineMarkerProps, 'date' | 'icon'> & {
  /** An entry without it is one of rest. */
  content?: TimelineContent | null;
};

type BrevanoTimelineProps = {
  data: TimelineEntry[];
  /** What stands between title and subtitle: a dash or a dot. */
  titleType?: 'line' | 'ball';
  /** Makes room for icons in the markers. */
  withIcon?: boolean;
  /** Set on a dialog, whose surface has another colour than a screen. */
  isColorModal?: boolean;
  /** Gives every card a link that calls `onPress`. */
  showDetail?: boolean;
  onPress?: (entry: TimelineEntry) => void;
  textNotContent?: string;
};

export function BrevanoTimeline({
  data,
  titleType,
  withIcon = false,
  isColorModal = false,
  showDetail = false,
  onPress,
  textNotContent = 'Descansar',
}: BrevanoTimelineProps) {
  const styles = useStyles(timelineStyles);
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <View style={[styles.line, withIcon && styles.lineThroughIcons]} />
      {data.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may be alike in everything but their place
        <View key={place} style={styles.entry}>
          <TimelineMarker
            date={entry.date}
            icon={entry.icon}
            isActive={!!entry.content}
            withIcon={withIcon}
            isColorModal={isColorModal}
          />
          {entry.content ? (
            <TimelineCard
              content={entry.content}
              titleType={titleType}
              isColorModal={isColorModal}
              onPressDetail={showDetail ? () => onPress?.(entry) : undefined}
            />
          ) : (
            <Text style={styles.rest}>{textNotContent}</Text>
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const SPACE_AROUND = pixelToDP(16);
const SPACE_BELOW_ENTRY = pixelToDP(20);

const timelineStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    list: { paddingVertical: SPACE_AROUND },
    line: {
      position: 'absolute',
      top: SPACE_AROUND,
      // The line ends behind the last marker.
      bottom: SPACE_AROUND + SPACE_BELOW_ENTRY + pixelToDP(16),
      left: pixelToDP(27),
      width: 1,
      backgroundColor: palette.greyTextLabel,
    },
    lineThroughIcons: { left: pixelToDP(32) },
    entry: { flexDirection: 'row', marginLeft: pixelToDP(10), marginBottom: SPACE_BELOW_ENTRY },
    rest: { ...typography.h3, flex: 1, alignSelf: 'center', color: palette.greyTextLabel },
  });
