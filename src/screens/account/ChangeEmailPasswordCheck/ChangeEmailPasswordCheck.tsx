import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ProfileStackParams } from '@/navigation/params';
import { FirstPassword } from './FirstPassword';
import { PasswordCheck } from './PasswordCheck';

/** Nobody changes the address of an account without its password, so one without a password gets one first. */
export function ChangeEmailPasswordCheck() {
  const { hasCredentials } = useRoute<RouteProp<ProfileStackParams, 'ChangeEmailPasswordCheck'>>().params;
  return hasCredentials ? <PasswordCheck /> : <FirstPassword />;
}
