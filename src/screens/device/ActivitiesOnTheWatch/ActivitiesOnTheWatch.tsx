import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivitiesOnTheWatch = () => <ScreenPlaceholder name="ActivitiesOnTheWatch" />;
