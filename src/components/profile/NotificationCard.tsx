export type NotificationCardProps = {
  title: string;
  content: string;
  image?: string | null;
  link: string | null;
  isNew?: boolean;
  isDeleting?: boolean;
  onDelete: () => void;
};

/** Stands in for the component, which is still to be built. */
export const NotificationCard = (_props: NotificationCardProps) => null;
