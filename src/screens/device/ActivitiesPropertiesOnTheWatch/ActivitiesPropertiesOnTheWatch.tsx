import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivitiesPropertiesOnTheWatch = () => (
  <ScreenPlaceholder name="ActivitiesPropertiesOnTheWatch" />
);
