/*
 * Runs the hook inside a real native stack, since its rules depend on which screen has the focus.
 * The form publishes the hook's latest result in `request`. Each question put to the backend stays
 * open in `asked` until a test settles it by its index, and what the user is told lands in `told`.
 * Thus a test can leave, return and let the outcome arrive in the order it needs.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useRequest } from './useRequest';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

/**
 * Assigned anew on each render of the form, so read it after an `act` and keep no copy.
 */
let request: ReturnType<typeof useRequest<string, string | undefined>>;
/** What the backend was asked, and the ways to answer it. */
let asked: { resolve: (answer: string) => void; reject: (failure: unknown) => void }[];
let told: string[];

function openForm() {
  // One test opens the form twice, so both records start empty and the indices in `asked` count
  // from 0 again.
  [asked, told] = [[], []];
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
        <Stack.Screen name="Form" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The form lies over another screen, which gives `goBack` somewhere to go.
  act(() => navigation.dispatch(StackActions.push('Form')));
}

function Form() {
  // Only 404 is among the refusals, so a 500 shows as `hasFailed` and adds nothing to `told`.
  request = useRequest(
    (_input?: string) => new Promise<string>((resolve, reject) => asked.push({ resolve, reject })),
    { onAnswer: (answer) => told.push(answer), refusals: { 404: () => told.push('refusal') } },
  );
  return null;
}

const send = (input?: string) => act(async () => request.send(input));
/**
 * Answering a question that was never asked does nothing, and neither does a second answer to the
 * same one.
 */
const answer = (which: number) => act(async () => asked[which]?.resolve(`answer ${which}`));
const fail = (status: number) => act(async () => asked[0]?.reject({ status }));
/**
 * The form stays mounted beneath the new screen and only loses the focus; `goBack` from the form
 * itself takes it away.
 */
const goOn = () => act(() => navigation.dispatch(StackActions.push('Other')));
const goBack = () => act(() => navigation.goBack());

function leaveAndReturn() {
  goOn();
  goBack();
}

describe.each([
  { outcome: 'answer 0', arrive: () => answer(0) },
  { outcome: 'refusal', arrive: () => fail(404) },
  { outcome: 'failure', arrive: () => fail(500) },
])('$outcome', ({ outcome, arrive }) => {
  it.each([
    { user: 'waits', move: () => {}, isTold: true },
    { user: 'goes back', move: goBack, isTold: false },
    { user: 'goes on', move: goOn, isTold: false },
    { user: 'leaves and returns', move: leaveAndReturn, isTold: false },
  ])('is told to a user who $user: $isTold', async ({ move, isTold }) => {
    openForm();
    await send('12345');
    await send('54321');
    move();
    await arrive();
    // The second code was sent while the first was still awaited, so it never reached the backend.
    expect(asked).toHaveLength(1);
    expect(request.hasFailed ? ['failure'] : told).toEqual(isTold ? [outcome] : []);
  });
});

// The same input takes up the question already asked, another input asks a second one, and
// undefined never counts as the same.
it.each([
  { first: '12345', second: '12345', expected: 'answer 0' },
  { first: '12345', second: '54321', expected: 'answer 1' },
  { first: undefined, second: undefined, expected: 'answer 1' },
])(
  'tells a user who left $first and returns with $second: $expected',
  async ({ first, second, expected }) => {
    // The first answer comes once before the second sending and once after it; what is told
    // mustn't depend on that.
    for (const isFirstAnswered of [true, false]) {
      openForm();
      await send(first);
      leaveAndReturn();
      expect(request.isBusy).toBe(false);
      if (isFirstAnswered) await answer(0);
      await send(second);
      await answer(0);
      await answer(1);
      expect([told, request.isBusy]).toEqual([[expected], false]);
    }
  },
);

// Nothing is kept for a repeat once the outcome has been told, nor once the request has failed,
// even if the user didn't see it.
it.each([
  { first: 'was told', move: () => {}, arrive: () => answer(0) },
  { first: 'failed unseen', move: leaveAndReturn, arrive: () => fail(500) },
])('asks anew what $first', async ({ move, arrive }) => {
  openForm();
  await send('12345');
  move();
  await arrive();
  await send('12345');
  expect(asked).toHaveLength(2);
});
