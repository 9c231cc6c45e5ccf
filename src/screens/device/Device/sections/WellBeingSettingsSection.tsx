/*
 * Shows the cards of the health settings, without the menstrual cycle for a man whose watch has
 * the trait that hides it. The list is chosen here, and SettingsSection then narrows it to the
 * model.
 */
import { useUserContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { useTrait } from '@/watch/useTrait';
import type { SectionProps } from './FeatureCard';
import { type SectionCard, SettingsSection } from './SettingsSection';

const CARDS: SectionCard[] = [
  { feature: DEVICE.AUTOMATIC_HR, stack: 'HistoryChartsStack', screen: 'HeartRateSettings' },
  { feature: DEVICE.HAND_WASHING_REMINDER, screen: 'HandWashingReminder' },
  { feature: DEVICE.AUTOMATIC_SPO2, screen: 'AutomaticSpo2' },
  { feature: DEVICE.AUTOMATIC_STRESS, stack: 'HistoryChartsStack', screen: 'StressSettings' },
  { feature: DEVICE.MENSTRUAL_CYCLE, screen: 'MenstrualCycle' },
];

/**
 * Built once, so that a render only picks between two finished lists.
 */
const CARDS_WITHOUT_CYCLE = CARDS.filter(({ feature }) => feature !== DEVICE.MENSTRUAL_CYCLE);

export function WellBeingSettingsSection(props: SectionProps) {
  const hidesCycle = useTrait('hidesCycleFromMen');
  // Only the first letter counts, in either case.
  const isMan = useUserContext(({ data }) => /^m/i.test(data.loggedUser.gender ?? ''));
  const cards = isMan && hidesCycle ? CARDS_WITHOUT_CYCLE : CARDS;
  return <SettingsSection title="Bem estar" cards={cards} hidesWhenEmpty {...props} />;
}
