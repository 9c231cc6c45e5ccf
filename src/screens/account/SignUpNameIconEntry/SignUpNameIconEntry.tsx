import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const SignUpNameIconEntry = () => <ScreenPlaceholder name="SignUpNameIconEntry" />;
