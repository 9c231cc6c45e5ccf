import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ActivitiesPropertiesSorter = () => <ScreenPlaceholder name="ActivitiesPropertiesSorter" />;
