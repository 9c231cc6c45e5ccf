import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ContactUsEmail = () => <ScreenPlaceholder name="ContactUsEmail" />;
