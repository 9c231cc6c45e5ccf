import { usePairingContext } from '@/container';
import { WATCH_SDK } from '@/core/constants/deviceModels';
import { DeviceLocationCard } from './DeviceLocationCard';
import { Section } from './Section';

/** Without a watch, those of the past may still be looked for. */
const SDKS_WITH_LOCATIONS: (string | undefined)[] = [WATCH_SDK.IDO, WATCH_SDK.CRP, undefined];

export function DeviceLocationSection() {
  const hasLocations = usePairingContext(({ data }) => SDKS_WITH_LOCATIONS.includes(data.currentWatchSdk));
  if (!hasLocations) return null;
  return (
    <Section title="Localização">
      <DeviceLocationCard />
    </Section>
  );
}
