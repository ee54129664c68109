/*
 * Runs the whole form stack in a real store and navigator, with only fetch and a few platform
 * modules replaced. fillIn renders the form for Ann and answers both questions, so that each test
 * starts at the submit button with its own list of replies. The tests then check where a reply
 * leads, what the customer is told, and which keys and bodies were sent. Timers are fake, so
 * nothing that waits moves on until pass is called.
 */
import { NavigationContainer, type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { navigationRef } from '@/core/navigation/navigationRef';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { getNetworkState } from '@/platform/networkState';
import { option, question } from '../form/questionsForTests';
import { TransactionDisputeFormStack } from './TransactionDisputeFormStack';

// The keys have to differ from one another, since the tests count how many were used.
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
// An empty state doesn't say that the device is offline; one test overrides it for a single call.
jest.mock('@/platform/networkState', () => ({ getNetworkState: jest.fn(async () => ({})) }));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

const Stack = createNativeStackNavigator<ParamListBase>();
/**
 * Stands in for the screens outside the form and prints the params they were opened with.
 */
const Params = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

const Form = () => (
  <TransactionDisputeFormStack route={{ params: { purchase: { transactionId: 'coffee' } } }} />
);

/**
 * Two questions deep: 'fraud' leads to 'Where?', which ends with 'lost'. The user's name in the
 * first one shows whose questionnaire is on screen.
 */
const questionnaireOf = (user: string) => ({
  questions: [question(`Why, ${user}?`, [option('fraud', question('Where?', [option('lost')]))])],
});

/**
 * Advances the fake clock inside act, and lets pending promises settle even at 0 ms.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const button = (name: string) => screen.getByRole('button', { name });
async function answer(name: string) {
  await fireEvent.press(screen.getByRole('radio', { name }));
}

/** Goes up to the last press. Each submit takes the next of the replies, or the last one. */
async function fillIn(...replies: (() => Response | Promise<Response>)[]) {
  const submits: { claim_id: string; key: string | null }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    const body = await request.json();
    // Only a submit carries a form; a request without one asks for the questionnaire.
    if (!body.form) {
      const { user_id } = body;
      return Response.json({ questionnaire: questionnaireOf(user_id), claim_id: `of ${user_id}` });
    }
    submits.push({ ...body, key: request.headers.get('idempotency-key') });
    // The submit was pushed just before, so the first one reads index 0. Once the list is used up
    // its last reply repeats, and with no replies at all the result is a network error.
    return (replies[submits.length - 1] ?? replies.at(-1) ?? Response.error)();
  });
  const store = createStore();
  store.dispatch(updateUserId('Ann'));
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'Home' }, { name: 'Form' }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Params} />
          <Stack.Screen name="Form" component={Form} />
          <Stack.Screen name="WebView" component={Params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Kept as a function because the next customer has to answer everything again.
  const answerAll = async () => {
    await pass();
    await answer('fraud');
    await fireEvent.press(button('Continue'));
    await answer('lost');
  };
  await answerAll();
  return {
    store,
    submits,
    answerAll,
    async submit(name = 'Submit dispute') {
      await fireEvent.press(button(name));
      await pass();
    },
    modal: () => store.getState().app.errorModal.headerText,
  };
}

const reply =
  (body: object, status = 200) =>
  () =>
    Response.json(body, { status });
const lost = () => Promise.reject(new TypeError('Network request failed'));
const MESSAGE = { status: 'SUBMITTED', title: 'Thank you', message: 'We have it.' };
/**
 * Leaves 500 ms of fake time in which a test can act before the reply is there.
 */
const late = async () => {
  await new Promise((resolve) => setTimeout(resolve, 500));
  return Response.json({ status: 'DOCUMENTS_NEEDED', url: 'https://docs.example/ann' });
};
const routeName = () => navigationRef.getCurrentRoute()?.name;

// In order: a message wins over a url, a title alone gives way to the url, a url that isn't a web
// address isn't opened, and a reply with neither is explained in a modal.
test.each([
  [{ ...MESSAGE, url: 'https://docs.example/1' }, 'TransactionDisputeInfo'],
  [{ title: 'Thank you', url: 'https://docs.example/1' }, 'WebView'],
  [{ url: 'javascript:alert(1)' }, 'TransactionDisputeQuestion'],
  [{ status: 'SUBMITTED' }, 'TransactionDisputeQuestion'],
])('the reply %j leads to %s', async (body, route) => {
  const { submit, modal } = await fillIn(reply(body));
  await submit();
  expect(routeName()).toBe(route);
  const staysInForm = route === 'TransactionDisputeQuestion';
  expect(modal() === 'We have your answers').toBe(staysInForm);
  // Even a reply that leads nowhere means the form has arrived, so it can't be submitted again.
  expect(screen.queryByRole('button', { name: 'Submit dispute' })).toBeNull();
});

test('nobody leaves the form before the reply is there', async () => {
  const { submit } = await fillIn(late);
  // preventNativeDismiss is the prop with which a native screen refuses to be swiped away.
  const heldScreens = () => screen.container.queryAll(({ props }) => props.preventNativeDismiss);
  expect(heldScreens()).toHaveLength(0);
  await submit();
  // A swipe on an iPhone would otherwise be over before anything here is asked.
  expect(heldScreens()).not.toHaveLength(0);
  await act(async () => navigationRef.goBack());
  expect(routeName()).toBe('TransactionDisputeQuestion');
  await pass(500);
  // The form is gone from the root stack, so going back from the web page leads to Home and not to
  // a form already sent.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Home', 'WebView']);
});

test.each([
  ['the first reply', reply(MESSAGE), 'Thank you'],
  ['that other answers had arrived', reply({ type: 'IDEMPOTENCY_KEY_REUSED' }, 422), /You’ve sent/],
])('a dispute that nobody knows about hasn’t failed; checking brings %s', async (_, last, text) => {
  const { submit, submits, modal } = await fillIn(lost, lost, last);
  await submit();
  await pass(1000);
  expect(screen.getByText(/can’t tell yet/)).toBeOnTheScreen();
  expect(modal()).toBeUndefined();

  // Being offline now says nothing about the earlier attempt, so this check mustn't report the
  // dispute as not sent.
  jest.mocked(getNetworkState).mockResolvedValueOnce({ isConnected: false });
  await submit('Check again');
  expect(modal()).toBeUndefined();
  await submit('Check again');
  expect(screen.getAllByText(text)).not.toHaveLength(0);
  // The strings hold the key as well as the answers, so a size of 1 means that each attempt
  // repeated the same request.
  expect(new Set(submits.map((body) => JSON.stringify(body))).size).toBe(1);
});

test('a form that was refused is sent anew, not taken for the one before', async () => {
  const { submit, submits } = await fillIn(reply({ type: 'INVALID_FORM' }, 400), reply(MESSAGE));
  await submit();
  await submit();
  // A refusal is a definite answer, so the second attempt gets a key of its own.
  expect(new Set(submits.map(({ key }) => key)).size).toBe(2);
  expect(screen.getAllByText('Thank you')).not.toHaveLength(0);
});

test('the next customer gets nothing of the form, nor its reply', async () => {
  const { store, submit, submits, answerAll } = await fillIn(late, reply(MESSAGE));
  await submit();
  // Ann's submit is still waiting for its reply when Bob takes over.
  await act(async () => store.dispatch(updateUserId('Bob')));
  await pass(500);
  // Ann's reply has come by now, and would have opened the web page had it not been dropped.
  expect(routeName()).toBe('TransactionDisputeEntryPoint');
  expect(screen.getByText('Why, Bob?')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: 'fraud' })).not.toBeChecked();

  await answerAll();
  await submit();
  // Index 0 is Ann's submit; Bob's carries his own claim.
  expect(submits[1]).toMatchObject({ user_id: 'Bob', claim_id: 'of Bob' });
});
