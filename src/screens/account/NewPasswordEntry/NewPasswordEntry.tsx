import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const NewPasswordEntry = () => <ScreenPlaceholder name="NewPasswordEntry" />;
