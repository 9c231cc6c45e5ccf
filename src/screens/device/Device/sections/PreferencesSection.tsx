/*
 * Lists the general preferences as data for SettingsSection, choosing one of two lists by
 * platform. Both lists are built once when the module loads, so they stay the same arrays from one
 * render to the next.
 */
import { system } from 'ui-kit/base';
import { DEVICE } from '@/core/capabilities';
import {
  DistanceUnitModal,
  ScreenBrightnessModal,
  ScreenTimeModal,
  TimeFormatModal,
} from '../preferences/choosers';
import { FindPhoneSwitch, GestureSwitch, MusicSwitch, NotDisturbSwitch } from '../preferences/switches';
import type { SectionProps } from './FeatureCard';
import { type SectionCard, SettingsSection } from './SettingsSection';

/**
 * An entry names its feature and one way to act on it: a screen to open, a Card that is a switch
 * of its own, or a Modal in which a value is chosen. The array is in the order meant for the
 * section.
 */
const CARDS: SectionCard[] = [
  { feature: DEVICE.NOTIFICATION, screen: 'Notifications' },
  { feature: DEVICE.GESTURE, Card: GestureSwitch },
  { feature: DEVICE.MUSIC, Card: MusicSwitch },
  { feature: DEVICE.FIND_PHONE, Card: FindPhoneSwitch },
  {
    feature: DEVICE.FIND_PHONE_OVERLAY_PERMISSION,
    screen: 'FindPhoneOverlayPermission',
    contentType: 'FindPhoneOverlayPermission',
  },
  { feature: DEVICE.NOT_DISTURB, Card: NotDisturbSwitch },
  { feature: DEVICE.AUTOMATIC_NOT_DISTURB, screen: 'AutomaticNotDisturb' },
  { feature: DEVICE.TIME_FORMAT, Modal: TimeFormatModal },
  { feature: DEVICE.DISTANCE_UNIT, Modal: DistanceUnitModal },
  { feature: DEVICE.SCREEN_TIME, Modal: ScreenTimeModal },
  { feature: DEVICE.AUTOMATIC_BRIGHTNESS, screen: 'AutomaticBrightness' },
  { feature: DEVICE.SCREEN_BRIGHTNESS, Modal: ScreenBrightnessModal },
  { feature: DEVICE.DEVICE_HIGHLIGHTS, screen: 'DeviceHighlights' },
];

/** An iPhone has no such permission. */
const CARDS_ON_IOS = CARDS.filter(({ feature }) => feature !== DEVICE.FIND_PHONE_OVERLAY_PERMISSION);

/**
 * The props bring only the lock check, so spreading them last doesn't replace the title or the
 * cards.
 */
export const PreferencesSection = (props: SectionProps) => (
  <SettingsSection title="Preferências" cards={system.isIos ? CARDS_ON_IOS : CARDS} {...props} />
);
