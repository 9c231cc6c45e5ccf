import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const WebView = () => <ScreenPlaceholder name="WebView" />;
