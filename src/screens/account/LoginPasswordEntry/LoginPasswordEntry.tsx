import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const LoginPasswordEntry = () => <ScreenPlaceholder name="LoginPasswordEntry" />;
