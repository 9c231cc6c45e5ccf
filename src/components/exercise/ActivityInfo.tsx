export type ActivityInfoProps = {
  value: string;
  name: string;
  sideLabel?: string;
  fontSize?: number;
};

/** Stands in for the component, which is still to be built. */
export const ActivityInfo = (_props: ActivityInfoProps) => null;
