import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Strava = () => <ScreenPlaceholder name="Strava" />;
