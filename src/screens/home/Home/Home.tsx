import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Home = () => <ScreenPlaceholder name="Home" />;
