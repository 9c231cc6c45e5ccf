/*
 * Wraps the kit's alarm card with this app's icons and passes on the names of its optional parts.
 */
import type { ComponentProps } from 'react';
import { BrevanoAlarmCard, BrevanoAlarmCardOptionalContentItem } from 'ui-kit';
import { general } from '@/assetsV2/general';

export const OptionalCardContentItem = BrevanoAlarmCardOptionalContentItem;

/**
 * The props are spread last, so a caller can still replace an icon.
 */
export const AlarmCard = (props: ComponentProps<typeof BrevanoAlarmCard>) => (
  <BrevanoAlarmCard
    fixedNameCardIcon={general.reminder}
    customNameCardIcon={general.pencilGreen}
    snoozeRepeatCardIcon={general.reminder}
    snoozeIntervalCardIcon={general.sleepZzzGreen}
    {...props}
  />
);
