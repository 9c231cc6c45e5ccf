import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const Spo2History = () => <ScreenPlaceholder name="Spo2History" />;
