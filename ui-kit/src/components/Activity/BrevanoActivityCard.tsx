import { BrevanoActivityCardSkeleton } from './BrevanoActivityCardSkeleton';
import { LoadedActivityCard, type LoadedActivityCardProps } from './LoadedActivityCard';

export type BrevanoActivityCardProps = Omit<LoadedActivityCardProps, 'testID'> & { loading?: boolean };

const TEST_ID = 'brevano-activity-card';

/** An exercise in a list. It is pressed to be opened, and swiped to the left to be deleted. */
export const BrevanoActivityCard = ({ loading, ...props }: BrevanoActivityCardProps) =>
  loading ? (
    <BrevanoActivityCardSkeleton testID={TEST_ID} />
  ) : (
    <LoadedActivityCard {...props} testID={TEST_ID} />
  );
