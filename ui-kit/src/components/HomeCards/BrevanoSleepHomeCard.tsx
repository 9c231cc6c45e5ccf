/*
 * Shows the night's length, a bar with a segment for each stage, and the goal under it.
 * `stageBars` turns the minutes into shares of one common scale, and `goalText` words the goal.
 * The total is shown as given and is not compared with the sum of the stages.
 */
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP } from '../../base';
import { separateMinutesIntoHourMinutes } from '../../base/dates';
import { BaseHomeCard, type HomeCardProps, TitleDrawing } from '../../health/homeCards/BaseHomeCard';
import {
  HomeCardBar,
  HomeCardContent,
  HomeCardDuration,
  HomeCardLabel,
} from '../../health/homeCards/homeCardParts';
import { shareOf } from '../../health/shareOf';
import { spokenMinutes } from '../../health/spoken';
import { BrevanoProgressBar } from '../ProgressBar/BrevanoProgressBar';
import type { Bar } from '../ProgressBar/stackBars';

type BrevanoSleepHomeCardProps = HomeCardProps & {
  totalSleepMinutes: number;
  deepSleepMinutes: number;
  lightSleepMinutes: number;
  remSleepMinutes: number;
  /**
   * Time awake has a segment and counts towards the length of the bar.
   */
  wakeUpMinutes: number;
  sleepGoalMinutes: number;
  /** Whether the watch tells REM sleep from the other stages. */
  haveRemSleep: boolean;
};

/** Each stage's share of the goal, or of the night where that was longer. */
function stageBars(night: BrevanoSleepHomeCardProps): Bar[] {
  // The order here is the order of the segments. Without REM sleep its minutes count as 0 but the
  // entry stays, so there are four bars either way.
  const stages = [
    ['sleep3', night.deepSleepMinutes],
    ['sleep1', night.lightSleepMinutes],
    ['sleep2', night.haveRemSleep ? night.remSleepMinutes : 0],
    ['fontIconColor', night.wakeUpMinutes],
  ] as const;
  const measured = stages.reduce((sum, [, minutes]) => sum + minutes, 0);
  // Taking the larger of the two keeps the shares from adding up to more than 1. With 90, 180, 45
  // and 45 minutes and a goal of 450 the scale is 450, and deep sleep takes 0.2. With 100, 250,
  // 100 and 50 and a goal of 425 it is the measured 500, and deep sleep again takes 0.2. `|| 0` is
  // for a goal of NaN, which would make the whole scale NaN.
  const scale = Math.max(measured, night.sleepGoalMinutes || 0);
  return stages.map(([barColor, minutes]) => ({ barColor, percentage: shareOf(minutes, scale) }));
}

/**
 * Leaves out the minutes of a full hour: 360 gives `Meta 6h`, while 425 gives `Meta 7h 05min`,
 * with the padded text. The number is what gets compared.
 */
function goalText(goalMinutes: number) {
  const { hours, minutes, formattedMinutes } = separateMinutesIntoHourMinutes(goalMinutes);
  return minutes > 0 ? `Meta ${hours}h ${formattedMinutes}min` : `Meta ${hours}h`;
}

/** How long the last night was, and its stages against the goal. */
export function BrevanoSleepHomeCard(props: BrevanoSleepHomeCardProps) {
  // `props` stays whole because `stageBars` needs the stages. Only `timestamp` and `onPress` are
  // handed on to the frame, so a further frame prop would have to be added by hand.
  const { totalSleepMinutes, sleepGoalMinutes, timestamp, onPress } = props;
  const { hours, formattedMinutes } = separateMinutesIntoHourMinutes(totalSleepMinutes);
  return (
    <BaseHomeCard
      title="Sono"
      titleIcon={<TitleDrawing Drawing={kitAssets.general.MoonVector} color="sleep2" />}
      titleColor="sleep2"
      timestamp={timestamp}
      summary={`${spokenMinutes(totalSleepMinutes)}, meta de ${spokenMinutes(sleepGoalMinutes)}`}
      onPress={onPress}
    >
      <HomeCardContent>
        <HomeCardDuration hours={hours} minutes={formattedMinutes} />
        <HomeCardBar>
          <BrevanoProgressBar
            style={styles.bar}
            backgroundBarColor="greyTextLabel"
            internalBars={stageBars(props)}
          />
          <View style={styles.goal}>
            <HomeCardLabel>{goalText(sleepGoalMinutes)}</HomeCardLabel>
          </View>
        </HomeCardBar>
      </HomeCardContent>
    </BaseHomeCard>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: pixelToDP(12) },
  goal: { alignSelf: 'flex-end', marginTop: pixelToDP(4) },
});
