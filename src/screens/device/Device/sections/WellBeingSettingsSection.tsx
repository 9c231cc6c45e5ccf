import { usePairingContext, useUserContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import type { SectionProps } from './FeatureCard';
import { type SectionCard, SettingsSection } from './SettingsSection';

const CARDS: SectionCard[] = [
  { feature: DEVICE.AUTOMATIC_HR, stack: 'HistoryChartsStack', screen: 'HeartRateSettings' },
  { feature: DEVICE.HAND_WASHING_REMINDER, screen: 'HandWashingReminder' },
  { feature: DEVICE.AUTOMATIC_SPO2, screen: 'AutomaticSpo2' },
  { feature: DEVICE.AUTOMATIC_STRESS, stack: 'HistoryChartsStack', screen: 'StressSettings' },
  { feature: DEVICE.MENSTRUAL_CYCLE, screen: 'MenstrualCycle' },
];

const CARDS_WITHOUT_CYCLE = CARDS.filter(({ feature }) => feature !== DEVICE.MENSTRUAL_CYCLE);

/** The other models offer the menstrual cycle to everybody. */
const HIDES_CYCLE_FROM_MEN = DEVICE_MODEL.KOVA_VESK_PIRO;

export function WellBeingSettingsSection(props: SectionProps) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const isMan = useUserContext(({ data }) => /^m/i.test(data.loggedUser.gender ?? ''));
  const cards = isMan && model === HIDES_CYCLE_FROM_MEN ? CARDS_WITHOUT_CYCLE : CARDS;
  return <SettingsSection title="Bem estar" cards={cards} hidesWhenEmpty {...props} />;
}
