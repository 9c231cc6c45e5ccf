import { dayjs } from 'ui-kit/base';
import { figure, measure, nullable, oneOf, optional, required, type Shaped, text } from '@/bridge/shape';

/** Null means that he has yet to accept them; one that isn't told means nothing. */
const acceptedVersion = (value: unknown) => (value === null ? null : optional(text)(value));

/** The signed-in user, as the phone remembers him. */
export const loggedUserShape = {
  id: required(text),
  name: text,
  profilePicture: optional(text),
  email: text,
  gender: oneOf('Masculino', 'Feminino', 'Outro'),
  /** "DD/MM/YYYY" */
  birthday: nullable(text),
  /** In centimetres. */
  height: nullable(figure),
  /** In kilograms. */
  weight: nullable(figure),
  /** In centimetres. */
  stepSize: optional({ walk: nullable(figure), run: nullable(figure) }),
  deviceToken: optional(text),
  /** Of the legal texts that the user accepted: a whole number as text. */
  termsAndPolicyVersion: acceptedVersion,
} as const;
export type LoggedUser = Shaped<typeof loggedUserShape>;

/** In whole years, if the birthday is known. */
export function ageOf(birthday?: LoggedUser['birthday']) {
  const born = dayjs(birthday ?? '', 'DD/MM/YYYY', true);
  return born.isValid() ? dayjs().diff(born, 'year') : undefined;
}

/** What a watch works out calories and distances from. */
export type BodyData = Partial<Pick<LoggedUser, 'birthday' | 'gender' | 'height' | 'weight'>>;

/** The user as the backend names him. Without an id it is nobody: a save would write emptiness over his profile. */
export const backendUser = {
  id: required(text),
  name: optional(text),
  profile_picture: optional(text),
  email: text,
  gender: optional(text),
  birthday: optional(text),
  height: measure,
  weight: measure,
  step_size: optional({ walk: measure, run: measure }),
  device_token: optional(text),
  terms_and_policy_version: acceptedVersion,
} as const;

export type BackendUser = Shaped<typeof backendUser>;

const GENDERS = { m: 'Masculino', f: 'Feminino', o: 'Outro' } as const;

const genderOf = (letter?: string) => (letter === 'm' || letter === 'f' ? GENDERS[letter] : GENDERS.o);

const genderLetter = (gender?: string) => (gender === GENDERS.m ? 'm' : gender === GENDERS.f ? 'f' : 'o');

function reformatted(date: string | null | undefined, from: string | string[], to: string) {
  const read = dayjs(date ?? '', from, true);
  return read.isValid() ? read.format(to) : null;
}

export const UserMapper = {
  fromApiToAppObject({ user }: { user: BackendUser }): LoggedUser {
    return {
      id: user.id,
      name: user.name || 'User',
      profilePicture: user.profile_picture,
      email: user.email,
      gender: genderOf(user.gender),
      // Without its time: on the day on which summer time begins some countries have no midnight.
      birthday: reformatted(user.birthday?.slice(0, 10), 'YYYY-MM-DD', 'DD/MM/YYYY'),
      height: user.height,
      weight: user.weight,
      stepSize: user.step_size,
      deviceToken: user.device_token,
      termsAndPolicyVersion: user.terms_and_policy_version,
    };
  },

  /** The body of a profile update. */
  fromAppObjectToUpdateApiObject(user: Partial<LoggedUser>) {
    return {
      user: {
        name: user.name,
        profile_picture: user.profilePicture,
        email: user.email,
        gender: genderLetter(user.gender),
        birthday: reformatted(user.birthday, ['DD/MM/YYYY', 'YYYY-MM-DD'], 'YYYY-MM-DD'),
        height: user.height || null,
        weight: user.weight || null,
        terms_and_policy_version: user.termsAndPolicyVersion ?? null,
        step_size: { walk: user.stepSize?.walk ?? null, run: user.stepSize?.run ?? null },
      },
    };
  },

  fromAppToApiObject: (email: string, password: string) => ({ email, password }),
};
