export type SleepRespiratoryRateHomeCardProps = {
  value: number;
};

/** Stands in for the component, which is still to be built. */
export const SleepRespiratoryRateHomeCard = (_props: SleepRespiratoryRateHomeCardProps) => null;
