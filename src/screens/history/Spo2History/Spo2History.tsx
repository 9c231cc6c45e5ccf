/*
 * Shows blood oxygen by day and week. Spo2History binds the user's id into the two loaders and
 * hands them to HistoryScreen, which loads the chosen period and passes its record to Spo2Blocks.
 * There the unit picks the chart and the labels, and the record gives the mean, the lowest and the
 * highest value. The settings button depends on what the watch can do.
 */
import { useNavigation } from '@react-navigation/native';
import { DailySpo2Chart, HighlightTile, ValueBlock, WeeklySpo2Chart } from 'ui-kit/health';
import { general } from '@/assetsV2/general';
import { MainRow } from '@/components';
import { useAutomaticSpo2MonitoringContext, useSpo2HistoryContext, useUserContext } from '@/container';
import { actionsOf } from '@/core/store';
import type { Spo2ByRange } from '@/sync/histories/spo2/Spo2ByRange';
import { useTrait } from '@/watch/useTrait';
import { ChartBlock, SectionTitle, Tiles } from '../shared/blocks';
import { HistoryScreen, type PeriodProps } from '../shared/HistoryScreen';

/**
 * The keys of loads and those of PERIODS have to stay the same two units, as Spo2Blocks accepts no
 * others.
 */
export function Spo2History() {
  const { getDailyHistory, getWeeklyHistory } = useSpo2HistoryContext(actionsOf);
  // Falls back to 0 while the logged user has no id, so the loaders get a number in any case.
  const userId = useUserContext(({ data }) => data.loggedUser.id ?? 0);
  // When the trait is missing, onPress below is undefined and HistoryScreen leaves the settings
  // button out.
  const hasSettings = useTrait('hasSpo2Settings');
  const hasSeenTooltip = useAutomaticSpo2MonitoringContext(({ data }) => data.hasSeenSpo2SettingsTooltip);
  const { updateHasSeenSpo2SettingsTooltip } = useAutomaticSpo2MonitoringContext(actionsOf);
  const navigation = useNavigation();
  return (
    <HistoryScreen
      title="Oxigênio no sangue"
      settings={{
        onPress: hasSettings
          ? () => navigation.navigate('DeviceStack', { screen: 'AutomaticSpo2' })
          : undefined,
        tooltip: 'Oxigenação automática',
        hasSeenTooltip,
        setHasSeenTooltip: updateHasSeenSpo2SettingsTooltip,
      }}
      loads={{
        // These actions take the user's id before the first day, so the loader is wrapped to
        // supply it.
        day: (firstDay) => getDailyHistory(userId, firstDay),
        week: (firstDay) => getWeeklyHistory(userId, firstDay),
      }}
      Blocks={Spo2Blocks}
    />
  );
}

/**
 * The type of the blocks' unit is derived from these keys: a further tab needs an entry here and a
 * loader above.
 */
const PERIODS = {
  day: { Chart: DailySpo2Chart, label: 'diário', highlights: 'Destaques do dia' },
  week: { Chart: WeeklySpo2Chart, label: 'semanal', highlights: 'Destaques da semana' },
};

function Spo2Blocks({ unit, loading, record }: PeriodProps<Spo2ByRange, keyof typeof PERIODS>) {
  // Chart is a component taken from the table; both charts accept the same loading and slots
  // props.
  const { Chart, label, highlights } = PERIODS[unit];
  // All three are 0 without a record. The mean is rounded for its card, so 96.4 reads '96%', while
  // min and max go to their tiles unrounded.
  const { mean = 0, min = 0, max = 0 } = record ?? {};
  // What both tiles have in common; 'as const' keeps the colour a literal type instead of widening
  // it to string.
  const tile = { loading, color: 'oxigenation', icon: general.o2 } as const;
  return (
    <>
      <ChartBlock
        loading={loading}
        color="primaryColor"
        card={
          <ValueBlock
            loading={loading}
            title="Média de oxigenação"
            figure={{ value: `${Math.round(mean)}%`, unit: label }}
          />
        }
      >
        <Chart loading={loading} slots={record?.items} />
      </ChartBlock>
      <MainRow>
        <SectionTitle loading={loading}>{highlights}</SectionTitle>
        <Tiles>
          <HighlightTile {...tile} title="Mín. de oxigenação" figure={{ value: min, unit: '%' }} />
          <HighlightTile {...tile} title="Máx. de oxigenação" figure={{ value: max, unit: '%' }} />
        </Tiles>
      </MainRow>
    </>
  );
}
