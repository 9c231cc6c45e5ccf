import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const LoginApple = () => <ScreenPlaceholder name="LoginApple" />;
