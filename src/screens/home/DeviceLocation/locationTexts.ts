import { dayjs } from 'ui-kit/base';
import type { DeviceLocationEntry } from '@/bridge/records';

// Of a link's location only name and address are known to be texts: whatever else can't be read is left out.

export const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

export function formatLastSeen({ lastPairDate }: DeviceLocationEntry, format: string) {
  const date = dayjs(textOf(lastPairDate));
  return date.isValid() ? date.format(format) : '';
}

export const placeAndTimeOf = (entry: DeviceLocationEntry) =>
  [textOf(entry.city), entry.isCurrentDevice ? 'Hoje' : formatLastSeen(entry, 'DD/MM/YYYY [às] HH:mm')]
    .filter(Boolean)
    .join(' - ');
