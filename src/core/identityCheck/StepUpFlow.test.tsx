/*
 * Tests the step-up's modal with a real store, while `fetch` answers from a list and the clock is
 * moved by hand. A test sets `replies`, shows the modal, presses the button and lets seconds pass,
 * then looks at which of the modal's callbacks were called. `requests` both counts the calls and
 * picks the next reply.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import {
  IDV_ERROR_MESSAGES,
  IDVCancelledError,
  IDVFailedError,
  isIDVPollingMaxError,
} from './idvErrors';
import { IDVStepUpModal, type IDVStepUpModalProps } from './StepUpFlow';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

/**
 * Undefined makes a reply without a state, as JSON leaves such a field out.
 */
type DecisionReply = string | undefined | number;

let store: ReturnType<typeof createStore>;
/** The state in each reply, or the status of a failure; the last one repeats. */
let replies: DecisionReply[];
let requests: number;

beforeEach(() => {
  jest.useFakeTimers();
  store = createStore();
  // `replies` isn't reset here, so a test that waits for a decision has to set its own.
  requests = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    // With three replies, requests 0, 1 and 2 each take their own, and request 3 takes number 2
    // again.
    const reply = replies[Math.min(requests, replies.length - 1)];
    requests += 1;
    return typeof reply === 'number'
      ? new Response('{}', { status: reply })
      : Response.json({ step_up_decision_state: reply });
  });
});
afterEach(() => {
  // This comes before the real timers are back, so that a timer cleared by it is still one of the
  // fake ones.
  store.dispatch(customerLeft());
  jest.useRealTimers();
});

/**
 * Time moves in quarters of a second, 6 steps for 1.5 seconds, so that replies and renders can
 * settle in between as they would on a device.
 */
async function pass(seconds: number) {
  for (let passed = 0; passed < seconds * 1000; passed += 250) {
    await act(() => jest.advanceTimersByTimeAsync(250));
  }
}

/**
 * `props` come last and win: with a `startIDVFlow` among them, the mock that is returned here is
 * never called.
 */
async function showStepUp(props: Partial<IDVStepUpModalProps> = {}) {
  const ends = { onSuccess: jest.fn(), onError: jest.fn(), onClose: jest.fn() };
  const startIDVFlow = jest.fn(async () => {});
  await renderInKit(
    <Provider store={store}>
      <IDVStepUpModal
        visible
        decisionId="decision"
        loading={false}
        productType="Brand"
        startIDVFlow={startIDVFlow}
        {...ends}
        {...props}
      />
    </Provider>,
  );
  const press = () => fireEvent.press(screen.getByTestId('start-identity-verification'));
  return { ...ends, startIDVFlow, press };
}

test('the customer goes on once the third reply brings the decision, and only then', async () => {
  replies = [undefined, 'PENDING', 'COMPLETED'];
  const { press, startIDVFlow, onSuccess, onError } = await showStepUp();
  await press();
  // A second press during the run must not start a second check, which the count below proves.
  await press();
  await pass(1.5);
  expect(onSuccess).not.toHaveBeenCalled();
  await pass(3);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(startIDVFlow).toHaveBeenCalledTimes(1);
  expect(onError).not.toHaveBeenCalled();
});

/**
 * One error for both sides of its row below: the check rejects with it, and `onError` has to get
 * it.
 */
const cancelled = new IDVCancelledError(IDV_ERROR_MESSAGES.USER_CANCELED, 'inquiry', 'secret');

test.each<[string, DecisionReply[], Partial<IDVStepUpModalProps>, Error]>([
  ['another decision', ['', 'FAILED'], {}, new IDVFailedError(IDV_ERROR_MESSAGES.NOT_FOUND)],
  ['a failed request', [404], {}, new IDVFailedError(IDV_ERROR_MESSAGES.POLLING_ERROR)],
  ['a cancelled check', [], { startIDVFlow: () => Promise.reject(cancelled) }, cancelled],
  [
    'any other failure',
    [],
    { startIDVFlow: () => Promise.reject(new IDVFailedError('')) },
    new IDVFailedError(IDV_ERROR_MESSAGES.GENERIC),
  ],
])('%s is told as what it is', async (_, decisions, props, error) => {
  replies = decisions;
  const { press, onError, onSuccess } = await showStepUp(props);
  await press();
  await pass(4);
  expect(onError.mock.calls).toEqual([[error]]);
  // `toEqual` doesn't compare classes, and callers tell a cancelled check from a failed one by its
  // class.
  expect(onError.mock.lastCall?.[0].constructor).toBe(error.constructor);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('after two minutes without a decision the wait is over', async () => {
  replies = ['PENDING'];
  const { press, onError } = await showStepUp();
  await press();
  await pass(115);
  expect(onError).not.toHaveBeenCalled();
  await pass(10);
  expect(isIDVPollingMaxError(onError.mock.lastCall?.[0])).toBe(true);
  // 120 requests in two minutes come to one a second.
  expect(requests).toBe(120);
});

test('closing ends the wait, and nothing is reported after it', async () => {
  // The third reply would bring success, so a wait that outlived the closing would be noticed.
  replies = ['PENDING', 'PENDING', 'COMPLETED'];
  const { press, onClose, onSuccess, onError } = await showStepUp();
  await press();
  await pass(1);
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  const before = requests;
  await pass(5);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(requests).toBe(before);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onError).not.toHaveBeenCalled();
});

test('a log line never shows the token of a cancelled check', () => {
  expect(cancelled.localSessionToken).toBe('secret');
  // A spread copies an object's own fields, and neither a private field nor a getter of the class
  // is one.
  expect(JSON.stringify({ ...cancelled })).not.toContain('secret');
});
