/*
 * Lists the exercise settings as data and leaves the drawing of the cards to SettingsSection.
 */
import { DEVICE } from '@/core/capabilities';
import type { SectionProps } from './FeatureCard';
import { type SectionCard, SettingsSection } from './SettingsSection';

/**
 * Two features, AGPS_UPDATE and EPO_GPS_UPDATE, open the same AgpsUpdate screen; the second names
 * its own contentType. The params of an entry belong to the screen it names.
 */
const CARDS: SectionCard[] = [
  { feature: DEVICE.SMART_WORKOUT, screen: 'SmartWorkout' },
  { feature: DEVICE.AUTOMATIC_PAUSE_AND_END_ACTIVITY, screen: 'AutomaticPauseAndEndActivity' },
  {
    feature: DEVICE.ACTIVITIES_ON_WATCH,
    screen: 'ActivitiesOnTheWatch',
    params: { fromDefineMetrics: false },
  },
  { feature: DEVICE.ACTIVITIES_PROPERTIES_ON_WATCH, screen: 'ActivitiesPropertiesOnTheWatch' },
  { feature: DEVICE.AGPS_UPDATE, screen: 'AgpsUpdate' },
  { feature: DEVICE.EPO_GPS_UPDATE, screen: 'AgpsUpdate', contentType: 'dispositivo_EpogpsUpdate' },
  { feature: DEVICE.MAX_HEART_RATE, screen: 'MaxActivityHeartRate' },
];

export const ExerciseSettingsSection = (props: SectionProps) => (
  <SettingsSection title="Configurações de exercícios" cards={CARDS} hidesWhenEmpty {...props} />
);
