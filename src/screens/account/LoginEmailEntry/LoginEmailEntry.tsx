import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const LoginEmailEntry = () => <ScreenPlaceholder name="LoginEmailEntry" />;
