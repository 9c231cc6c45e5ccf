/*
 * Renders the profile screen in a real store and navigator, signs a user in, and checks what is
 * shown, who gets the testers' tools, and what signing out and changing the e-mail do. `Stores`
 * hands the contexts out to the tests, and `navigation` tells which route is open. Backend calls
 * that matter to a test are mocked on `User`.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { dayjs } from 'ui-kit/base';
import { offerUndo } from '@/components/saving/offerUndo';
import { Store, useAuthContext, useUserContext } from '@/container';
import { User } from '@/core/backend/User';
import { buildSettings } from '@/core/buildSettings';
import type { LoggedUser } from '@/core/loggedUser';
import { KitProviders } from '../../../../test/KitProviders';
import { Profile } from './Profile';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

/**
 * Has neither height nor weight, and no birthday; a test adds what it needs through `openProfile`.
 */
const NINA: LoggedUser = {
  id: '7',
  name: 'Nina',
  email: 'nina@orvalen.example',
  gender: 'Feminino',
  birthday: null,
};

/**
 * Both are set while `Stores` renders, so they can be read only after `openProfile` has rendered,
 * and they hold the values of its latest render.
 */
let user: ReturnType<typeof useUserContext>;
let auth: ReturnType<typeof useAuthContext>;

function Stores() {
  user = useUserContext();
  auth = useAuthContext();
  return null;
}

async function openProfile(details: Partial<LoggedUser> = {}) {
  render(
    <KitProviders>
      <Store>
        <Stores />
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Profile" component={Profile} />
            <Stack.Screen name="ProfileStack">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
  // Signing in comes after rendering, because the login action is reached through `user`, which
  // the render fills.
  await act(async () => {
    await user.actions.login({ ...NINA, ...details });
  });
}

/**
 * `days` moves the birthday later: `yearsAgo(30, 1)` is someone who turns 30 tomorrow and is still
 * 29.
 */
const yearsAgo = (years: number, days = 0) =>
  dayjs().subtract(years, 'year').add(days, 'day').format('DD/MM/YYYY');

// Covers the edges: a weight of 0 counts as unknown, and someone who turns one tomorrow has age 0,
// which must not appear as '0 anos'.
it.each([
  { details: { height: 180, weight: 70, birthday: yearsAgo(30) }, shown: ['1,80m', '70kg', '30 anos'] },
  { details: { height: 175, weight: 0, birthday: yearsAgo(30, 1) }, shown: ['1,75m', '_ _kg', '29 anos'] },
  { details: { height: null, birthday: yearsAgo(1, 1) }, shown: ['_ _m', '_ _kg'] },
  { details: {}, shown: ['_ _m', '_ _kg'] },
])('shows of the user what is known: $shown', async ({ details, shown }) => {
  await openProfile(details);
  // Collects every text that looks like a height, weight or age, so that one too many fails the
  // test as well. Both lists are sorted, as the order on screen doesn't matter here.
  const texts = screen.getAllByText(/^(.+m|.+kg|.+ anos)$/).map(({ props }) => props.children);
  expect(texts.sort()).toEqual(shown.sort());
});

it.each([
  ['qa', true],
  ['release', false],
])('has a %s build offer the tools of testers: %p', async (env, offered) => {
  jest.replaceProperty(buildSettings, 'ENV', env);
  await openProfile();
  expect(screen.queryByText('Utilitários de QA') !== null).toBe(offered);
});

it('carries out at once what could still be undone when the user wants to sign out', async () => {
  await openProfile();
  // Records how the offer ends: the promise resolves to false when it ended without being undone.
  const onEnd = jest.fn();
  const offer = offerUndo('Salvando...').then(onEnd);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Sair do Aplicativo' })));
  expect(onEnd).toHaveBeenCalledWith(false);
  await offer;
});

const changeEmail = () => act(async () => fireEvent.press(screen.getByText('Alterar email')));

it('leads to the e-mail change once it knows whether the account has a password', async () => {
  // The first query fails, and the user has to stay on the profile; the same button then works on
  // the second press.
  const hasCredentials = jest.spyOn(User, 'hasCredentials').mockRejectedValueOnce(new Error());
  await openProfile();
  await changeEmail();
  expect(navigation.getCurrentRoute()?.name).toBe('Profile');

  hasCredentials.mockResolvedValueOnce(false);
  const changedElsewhere = 'nina@outro.example';
  // The account's address differs from the one he signed in with, which shows that the e-mail flow
  // takes it freshly from the backend and not from the store.
  jest.spyOn(User, 'getUserInfos').mockResolvedValueOnce({ ...NINA, email: changedElsewhere });
  await changeEmail();
  expect(navigation.getCurrentRoute()?.params).toEqual({
    screen: 'ChangeEmailPasswordCheck',
    params: { hasCredentials: false },
  });
  expect(auth.data.loginFlowData.current.email).toBe(changedElsewhere);
});

it('leads nobody to the e-mail change who has left meanwhile', async () => {
  // Opens another screen while the query is still under way, then lets it succeed, as if the user
  // had left before the answer came.
  jest.spyOn(User, 'hasCredentials').mockImplementationOnce(async () => {
    navigation.dispatch(StackActions.push('ProfileStack'));
    return true;
  });
  await openProfile();
  await changeEmail();
  // The route's name alone proves nothing, since the e-mail change lives in `ProfileStack` too.
  // Undefined `params` show that it is still the screen pushed by the mock.
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'ProfileStack', params: undefined });
});
