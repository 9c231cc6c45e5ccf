export type ActivityCardProps = {
  activity: object;
  onPress?: () => void;
  onDelete?: () => void;
};

/** Stands in for the component, which is still to be built. */
export const ActivityCard = (_props: ActivityCardProps) => null;
