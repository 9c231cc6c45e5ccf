import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ConfigurationsSorter = () => <ScreenPlaceholder name="ConfigurationsSorter" />;
