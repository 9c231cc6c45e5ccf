import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Login = () => <ScreenPlaceholder name="Login" />;
