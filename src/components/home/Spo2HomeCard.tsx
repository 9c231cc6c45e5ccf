export type Spo2HomeCardProps = {
  spo2Value: number;
};

/** Stands in for the component, which is still to be built. */
export const Spo2HomeCard = (_props: Spo2HomeCardProps) => null;
