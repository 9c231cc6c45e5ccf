import { ScreenPlaceholder } from '@/components/ScreenPlaceholder';

export const ChangePasswordCodeConfirmation = () => (
  <ScreenPlaceholder name="ChangePasswordCodeConfirmation" />
);
