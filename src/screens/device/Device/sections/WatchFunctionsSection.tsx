/*
 * Lists the cards of the watch's functions and leaves it to SettingsSection to show those that
 * suit the paired model.
 */
import { DEVICE } from '@/core/capabilities';
import { CameraCard } from './CameraCard';
import type { SectionProps } from './FeatureCard';
import { type SectionCard, SettingsSection } from './SettingsSection';

/**
 * The order here is the order on the screen. An entry without a `stack` opens in DeviceStack.
 */
const CARDS: SectionCard[] = [
  { feature: DEVICE.SWITCH_WATCH_DISPLAY, screen: 'SwitchWatchDisplay' },
  { feature: DEVICE.SEDENTARISM, screen: 'Sedentarism' },
  { feature: DEVICE.MOVEMENT_REMINDER, screen: 'MovementReminder' },
  { feature: DEVICE.REMINDER, screen: 'Reminder' },
  { feature: DEVICE.CAMERA_CONTROL, Card: CameraCard },
  { feature: DEVICE.WATER_REMINDER, screen: 'WaterReminder' },
];

export const WatchFunctionsSection = (props: SectionProps) => (
  <SettingsSection title="Funções" cards={CARDS} {...props} />
);
