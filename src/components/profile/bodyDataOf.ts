import { dayjs } from 'ui-kit/base';
import type { BodyData, LoggedUser } from '@/core/loggedUser';

export const BIRTHDAY_FORMAT = 'DD/MM/YYYY';

/** The user's body data, with his birthday in the one form, whichever it was stored in. */
export function bodyDataOf({ birthday, gender, height, weight }: Partial<LoggedUser>): BodyData {
  const day = dayjs(birthday?.slice(0, 10) ?? '', [BIRTHDAY_FORMAT, 'YYYY-MM-DD'], true);
  return { birthday: day.isValid() ? day.format(BIRTHDAY_FORMAT) : null, gender, height, weight };
}
