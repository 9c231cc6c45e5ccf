/*
 * Provides the frame that the metrics' history screens share: header, tabs, date picker and the
 * loading of the chosen period. HistoryScreen keeps the selected unit and finds its loader;
 * ShownPeriod runs that loader through usePeriod and gives the result to the caller's Blocks, or
 * shows a retry when loading has failed. A change of unit or time zone mounts ShownPeriod anew,
 * which drops the old start date and figures. The end of a sync refreshes the figures in place.
 */
import {
  type ComponentProps,
  type ComponentType,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { dayjs } from 'ui-kit/base';
import { useToday } from 'ui-kit/health';
import {
  AnnualHorizontalArrowPicker,
  DailyHorizontalArrowPicker,
  MainBackgroundContainer,
  MainHeader,
  MainRow,
  MonthlyHorizontalArrowPicker,
  SegmentedButton,
  StyledScrollView,
  WeeklyHorizontalArrowPicker,
} from '@/components';
import { useWatchInfoContext } from '@/container';
import { SYNC_STATUS } from '@/core/constants/sync';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import { PeriodMissing } from './PeriodMissing';
import { type Load, type Period, type Unit, usePeriod } from './usePeriod';

/** What the blocks of a period are drawn from. */
export type PeriodProps<Figures, Offered extends Unit = Unit> = Period<Figures> & { unit: Offered };

type Settings = {
  /** Without it there is no button. */
  onPress?: () => void;
  /** Tells of the button once in a user's life. */
  tooltip: string;
  /**
   * Only an explicit false lets the tooltip appear.
   */
  hasSeenTooltip: boolean;
  setHasSeenTooltip: (hasSeen: boolean) => void;
};

/**
 * The colours are taken from SegmentedButton's own props and passed through to it untouched.
 */
type HistoryScreenProps<Figures, Offered extends Unit> = Pick<
  ComponentProps<typeof SegmentedButton>,
  'backgroundColor' | 'buttonBackgroundColor' | 'textColor' | 'selectedTextColor'
> & {
  title: string;
  settings?: Settings;
  /** One for each tab; the first opens with the screen. */
  loads: { [Each in Offered]?: Load<Figures> };
  /** The blocks below the date. */
  Blocks: ComponentType<PeriodProps<Figures, Offered>>;
};

/**
 * Covers every unit, though a screen shows tabs just for the keys in its loads.
 */
const TABS = { day: 'Diário', week: 'Semanal', month: 'Mensal', year: 'Anual' };

/** One metric's days, weeks, months or years. */
export function HistoryScreen<Figures, Offered extends Unit>({
  title,
  settings,
  loads,
  Blocks,
  ...colors
}: HistoryScreenProps<Figures, Offered>) {
  // Object.keys keeps the order in which the keys were written, so loads also sets the order of
  // the tabs. The cast is needed because it returns plain strings.
  const units = Object.keys(loads) as Offered[];
  // With empty loads this is undefined, and then no period is drawn below the tabs.
  const [unit, setUnit] = useState(units[0]);
  const load = unit && loads[unit];
  // After a journey the midnights of the old time zone would lead to wrong days: the new one begins at its today.
  const timeZone = dayjs(useToday()).utcOffset();

  // Frozen at the first render: the effect below marks the tooltip as seen at once, and reading
  // the live flag would take the tooltip away as soon as the store updates.
  const [isTooltipNew] = useState(settings?.hasSeenTooltip === false);
  // An effect event reads the current settings without being a dependency, so the effect can run
  // on mount alone.
  const markAsSeen = useEffectEvent(() => settings?.setHasSeenTooltip(true));
  useEffect(() => markAsSeen(), []);

  return (
    <MainBackgroundContainer>
      <MainHeader
        title={title}
        showBackButton
        showHelpButton
        showSettingsButton={Boolean(settings?.onPress)}
        onSettingsButtonPress={settings?.onPress}
        labelTooltipSettings={isTooltipNew && settings?.tooltip}
      />
      <StyledScrollView showsVerticalScrollIndicator={false}>
        <MainRow spaceAbove spacing="big">
          <SegmentedButton
            {...colors}
            options={units.map((id) => ({ id, text: TABS[id] }))}
            selectedId={unit}
            onPress={setUnit}
          />
        </MainRow>
        {load && <ShownPeriod key={`${unit} ${timeZone}`} unit={unit} load={load} Blocks={Blocks} />}
      </StyledScrollView>
    </MainBackgroundContainer>
  );
}

type ShownPeriodProps<Figures, Offered extends Unit> = {
  unit: Offered;
  load: Load<Figures>;
  Blocks: ComponentType<PeriodProps<Figures, Offered>>;
};

/**
 * The picker stands outside the choice between figures and failure, so the user can still move to
 * another period when one couldn't be loaded.
 */
function ShownPeriod<Figures, Offered extends Unit>({
  unit,
  load,
  Blocks,
}: ShownPeriodProps<Figures, Offered>) {
  // What remains in period goes to Blocks as it is; setStart and hasFailed are taken out because
  // they are used here.
  const { setStart, hasFailed, ...period } = usePeriod(unit, load);
  // Reduced to a boolean, so the effect below runs when a sync completes or a new one begins, not
  // at every other change of status.
  const isSyncOver = useWatchInfoContext(({ data }) => data.syncStatus === SYNC_STATUS.COMPLETED);
  useEffectWithCounter(
    (earlierRuns) => {
      // The first run is skipped, since opening the period has already loaded it; otherwise a sync
      // completed earlier would cause a second request.
      if (isSyncOver && earlierRuns > 0) period.refresh();
    },
    [isSyncOver],
  );
  // The last period doesn't fade out: for that time the page would have its buttons twice.
  return (
    <Animated.View entering={FadeIn}>
      {PICKERS[unit](period.start, setStart)}
      {hasFailed ? <PeriodMissing onRetry={period.reload} /> : <Blocks unit={unit} {...period} />}
    </Animated.View>
  );
}

/**
 * A plain function that is called during the render, not a component, so it must not use hooks
 * itself.
 */
type Picker = (start: dayjs.Dayjs, setStart: (start: dayjs.Dayjs) => void) => ReactNode;

/**
 * Evens out the pickers' differing prop names, so that ShownPeriod can treat all units alike.
 */
const PICKERS: Record<Unit, Picker> = {
  day: (start, setStart) => <DailyHorizontalArrowPicker dayDate={start} setDayDate={setStart} />,
  week: (start, setStart) => (
    <WeeklyHorizontalArrowPicker weekStartDate={start} setWeekStartDate={setStart} />
  ),
  month: (start, setStart) => (
    <MonthlyHorizontalArrowPicker monthStartDate={start} setMonthStartDate={setStart} />
  ),
  year: (start, setStart) => (
    <AnnualHorizontalArrowPicker yearStartDate={start} setYearStartDate={setStart} />
  ),
};
