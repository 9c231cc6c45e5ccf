/*
 * Runs the social sign-in hook inside the real store and a small navigator, and checks both ways
 * to sign in with Apple. The system's dialog is answered by a mocked Alert, and Apple's page by a
 * mocked Linking. A tiny Login component hands the hook's results out to module variables, which
 * the tests call and read.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { system } from 'ui-kit/base';
import { Store, useAuthContext, useUserContext } from '@/container';
import { buildSettings } from '@/core/buildSettings';
import { phone } from '@/platform/phone';
import { KitProviders } from '../../../../test/KitProviders';
import { useSocialSignIn } from './useSocialSignIn';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

/**
 * Assigned anew at each render of Login, so they have to be read after act or waitFor; a copy
 * taken earlier would keep the old state.
 */
let social: ReturnType<typeof useSocialSignIn>;
let auth: ReturnType<typeof useAuthContext>;
let user: ReturnType<typeof useUserContext>;

function Login() {
  social = useSocialSignIn();
  auth = useAuthContext();
  user = useUserContext();
  return null;
}

/**
 * The platform and version are replaced before rendering, so the hook meets the wanted phone from
 * the start. TermsAcceptance is registered, though empty, because the hook navigates to it by
 * name.
 */
function openLogin(phoneIs: { isIos: boolean; systemVersion: string }) {
  jest.replaceProperty(system, 'isIos', phoneIs.isIos);
  jest.replaceProperty(phone, 'systemVersion', phoneIs.systemVersion);
  render(
    <KitProviders>
      <Store>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="Login" component={Login} />
            <Stack.Screen name="TermsAcceptance">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Store>
    </KitProviders>,
  );
}

/** Whoever signs in presses the button of the name. */
const answerWith = (name: string) =>
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => {
    // Calls the handler within alert itself, so the answer is there without waiting. A name that
    // no button bears presses nothing.
    buttons?.find(({ text }) => text === name)?.onPress?.();
  });

/** Presses twice, as the hasty do. */
async function signInWithApple() {
  // Both presses fall into one act, so the second comes before a new render could show that the
  // first is busy.
  act(() => {
    social.signInWithApple();
    social.signInWithApple();
  });
  // The backend in software needs a moment to start.
  await waitFor(() => expect(social.isBusy).toBe(false), { timeout: 10_000 });
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
});

// The steps build on each other in one store: cancelling, failing, entering as a new user, and
// entering once more when the account exists.
it('signs in with the sign-in of an iPhone: a new user over the terms, a known one at once', async () => {
  openLogin({ isIos: true, systemVersion: '13.0' });
  const asked = answerWith('Cancelar');
  await signInWithApple();
  // Two presses, one question: the second is dropped while the first request runs.
  expect(asked).toHaveBeenCalledTimes(1);
  expect([social.hasFailed, navigation.getCurrentRoute()?.name]).toEqual([false, 'Login']);

  answerWith('Falhar');
  await signInWithApple();
  expect(social.hasFailed).toBe(true);

  answerWith('Entrar');
  await signInWithApple();
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'TermsAcceptance',
    params: { provider: 'APPLE' },
  });
  // A new user has only been led to the terms and isn't signed in yet.
  expect(user.actions.userIsLogged()).toBe(false);

  // Does what accepting the terms would lead to: the account is created from the Apple data that
  // the hook has left in the store. The next sign-in then finds a known user.
  await act(async () => {
    await auth.actions.appleSignIn();
    navigation.goBack();
  });
  await signInWithApple();
  expect(user.data.loggedUser).toMatchObject({ email: 'bia.ramos@orvalen.example', name: 'Bia Ramos' });
});

// Version 13.0 on an iPhone has the built-in sign-in, 12.5.7 has not. The second case shows that
// the number alone doesn't decide: 14 is higher, but the phone is no iPhone.
it.each([
  { isIos: true, systemVersion: '12.5.7' },
  { isIos: false, systemVersion: '14' },
])("opens Apple's page, without a loader, on a phone that has no such sign-in (%p)", async (oldPhone) => {
  // With no BASE_URL openApplePage would take its other branch and never call openURL.
  jest.replaceProperty(buildSettings, 'BASE_URL', 'https://api.orvalen.example');
  const openURL = jest
    .spyOn(Linking, 'openURL')
    .mockResolvedValueOnce(undefined)
    .mockRejectedValueOnce(new Error());
  openLogin(oldPhone);
  act(() => social.signInWithApple());
  expect(social.isBusy).toBe(false);
  await waitFor(() =>
    expect(openURL).toHaveBeenCalledWith(
      expect.stringMatching(
        /^https:.*\/auth\/authorize\?.*redirect_uri=.*apple%2Fredirect&scope=openid%20name%20email$/,
      ),
    ),
  );
  expect(social.hasFailed).toBe(false);

  // The second press meets the rejected openURL, and the failure has to come through to hasFailed.
  act(() => social.signInWithApple());
  await waitFor(() => expect(social.hasFailed).toBe(true));
});
