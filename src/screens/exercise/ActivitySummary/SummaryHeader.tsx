/*
 * Draws the top row of the summary: icon, title, time span and the button for sharing. Title and
 * icon come from the activity together with its catalogue entry, while the label is computed here
 * from the start and the duration. Both buttons hand the whole activity on as a route parameter.
 * The pencil needs an id, because the name is saved under it, and appears just for the catalogue's
 * "others" entry.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { dayjs, pixelToDP, Touchable, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { ActivityHeader, ClickableIcon } from '@/components';
import { titleOfActivity } from '@/components/exercise/useActivityData';
import { ACTIVITY_NAME } from '@/core/constants/activities';
import type { AppActivity } from '@/exercise/AppActivity';
import type { ActivityListEntry } from '@/exercise/activityLists';

const { EditSquareVector, ShareVector } = general;

type SummaryHeaderProps = {
  activity: AppActivity;
  /** Of the model's catalogue. */
  entry?: Partial<ActivityListEntry>;
  /**
   * Concerns the label alone: icon and title are shown meanwhile.
   */
  isLoading: boolean;
};

/** "07h30 a 08h15". */
function timeSpanOf({ startDate, secondsDuration = 0 }: AppActivity) {
  // Without a start there is no span to tell, and the label stays empty. A missing duration counts
  // as 0 and gives the same time twice.
  if (!startDate) return '';
  const start = dayjs(startDate);
  // The end is the start plus the duration, and the date is not shown: 23:50 with 1200 seconds
  // reads "23h50 a 00h10". The brackets keep dayjs from reading the "h" as an hour.
  return [start, start.add(secondsDuration, 'second')].map((time) => time.format('HH[h]mm')).join(' a ');
}

/** What it was and when, with the ways to its name and to sharing it. */
export function SummaryHeader({ activity, entry, isLoading }: SummaryHeaderProps) {
  const navigation = useNavigation();
  const { palette } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.header}>
        <ActivityHeader
          iconSource={entry?.ICON}
          name={titleOfActivity(activity, entry)}
          label={timeSpanOf(activity)}
          showLabelLoading={isLoading}
          activityOrigin={activity.exerciseOrigin}
          componentRightName={
            activity.id &&
            entry?.NAME === ACTIVITY_NAME.OTHERS && (
              <Touchable
                aria-label="Editar nome"
                hitSlop={16}
                onPress={() => navigation.navigate('CustomActivity', { activity })}
              >
                <EditSquareVector
                  width={pixelToDP(16)}
                  height={pixelToDP(16)}
                  color={palette.fontIconColor}
                />
              </Touchable>
            )
          }
        />
      </View>
      <ClickableIcon
        aria-label="Compartilhar"
        ImageSvg={ShareVector}
        imageSize="medium"
        onPress={() => navigation.navigate('ActivityShare', { activity })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(16) },
  header: { flex: 1 },
});
