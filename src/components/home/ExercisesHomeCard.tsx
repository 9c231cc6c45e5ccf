/*
 * Shows calories, distance and duration of the day's exercises side by side, with a summary of the
 * same sums in words. The totals come from the exercise context, but the timestamp is that of the
 * last sync. Staleness is decided once, and the three values follow from it, so old sums aren't
 * mixed with new ones.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { BaseHomeCard, formatKilometers, HomeCardDuration, spokenMinutes, TitleDrawing } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { useExerciseContext, useWatchInfoContext } from '@/container';
import { separateSecondsIntoHourMinutes } from '@/core/time';
import { ActivityInfo } from '../exercise/ActivityInfo';
import { useIsStale } from './useIsStale';

/** The sums of the day's exercises. Their history is open during a sync too. */
export function ExercisesHomeCard() {
  const navigation = useNavigation();
  const snapshot = useExerciseContext(({ data }) => data.exerciseHomeData);
  const lastSyncTime = useWatchInfoContext(({ data }) => data.lastSyncTime);
  const isStale = useIsStale(snapshot);
  // Dropping the stale totals here makes the calories and the duration below fall back to zero.
  const totals = isStale ? undefined : snapshot?.data;
  const calories = totals?.calories ?? 0;
  // A stale snapshot gives a bare '0', whereas a distance of 0 m goes through the formatter and
  // gets its decimals, as in 0,00.
  const distance = isStale ? '0' : formatKilometers(totals?.distanceMeters ?? 0);
  // 5400 seconds are 1 hour and 30 minutes. The column shows the two parts, with the minutes
  // already formatted, while the summary joins them again: 60 * 1 + 30 = 90 minutes.
  const { hours, minutes, formattedMinutes } = separateSecondsIntoHourMinutes(totals?.secondsDuration ?? 0);
  return (
    <BaseHomeCard
      title="Exercícios"
      titleIcon={<TitleDrawing Drawing={general.ExercisesVector} color="primaryColor" />}
      titleColor="primaryColor"
      timestamp={lastSyncTime}
      summary={`${calories} kcal, ${distance} km, ${spokenMinutes(60 * hours + minutes)}`}
      onPress={() => navigation.navigate('MainTab', { screen: 'ActivityHistory' })}
    >
      <View style={styles.columns}>
        <ActivityInfo
          {...COLUMN}
          iconSource={general.calorie}
          iconSize="small"
          value={calories}
          sideLabel="kcal"
        />
        <ActivityInfo
          {...COLUMN}
          customIcon={<Image source={general.yellowMarker} resizeMode="contain" style={styles.icon} />}
          value={distance}
          sideLabel="km"
        />
        <ActivityInfo
          {...COLUMN}
          customIcon={<Image source={general.greenWatch} resizeMode="contain" style={styles.icon} />}
          value={<HomeCardDuration isSmall hours={hours} minutes={formattedMinutes} />}
        />
      </View>
    </BaseHomeCard>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', marginTop: pixelToDP(4), marginRight: pixelToDP(16) },
  // A third, but a long ride's distance takes what it needs.
  column: { minWidth: '33.3%' },
  icon: { width: pixelToDP(20), height: pixelToDP(20) },
});

/**
 * What the three columns share. It reads `styles`, so it must stay below it; the component above
 * may use it because it only does so when rendered.
 */
const COLUMN = { fontSize: 'normal', iconMarginRight: 'none', style: styles.column } as const;
