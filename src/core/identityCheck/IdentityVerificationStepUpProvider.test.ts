/*
 * Tests the sending of requests without drawing anything. `setUp` scripts the replies and keeps
 * what would be shown, and each test then plays the customer by calling the props of the step-up
 * it finds there.
 */
import { createCallWithStepUp, type StepUp } from './IdentityVerificationStepUpProvider';

const refusal = {
  status: 403,
  data: { type: 'IDENTITY_STEP_UP_REQUIRED', decision_id: 'decision' },
};

function setUp(replies: (() => Promise<string>)[]) {
  // Each request takes the next reply from the front, and one too many is rejected.
  const request = jest.fn((_decisionId?: string) => replies.shift()?.() ?? Promise.reject());
  const ends = { onSuccess: jest.fn(), onExit: jest.fn(), onError: jest.fn() };
  const shown: StepUp[] = [];
  const hide = jest.fn();
  const callWithStepUp = createCallWithStepUp({ show: (stepUp) => shown.push(stepUp), hide });
  return { ...ends, request, shown, hide, send: () => callWithStepUp({ request, ...ends }) };
}

const refuse = () => Promise.reject(refusal);
const accept = async () => 'done';

test('a refused request is sent again with its decision once the customer is verified', async () => {
  const { send, request, shown, hide, onSuccess, onError } = setUp([refuse, accept]);
  await send();
  expect(onSuccess).not.toHaveBeenCalled();
  // The step-up has to stay until the request behind it is answered.
  expect(hide).not.toHaveBeenCalled();
  await shown[0]?.props.onVerified();
  // The first request is recorded as `[undefined]`, not `[]`, since `send` hands on the decision
  // it doesn't have.
  expect(request.mock.calls).toEqual([[undefined], ['decision']]);
  expect(onSuccess.mock.calls).toEqual([['done']]);
  expect(hide).toHaveBeenCalled();
  expect(onError).not.toHaveBeenCalled();
});

test('what needs no step-up, or fails otherwise, asks nothing of the customer', async () => {
  const accepted = setUp([accept]);
  await accepted.send();
  expect(accepted.onSuccess).toHaveBeenCalledTimes(1);
  const failed = setUp([() => Promise.reject({ status: 500 })]);
  await failed.send();
  expect(failed.onError.mock.calls).toEqual([[{ status: 500 }]]);
  expect([...accepted.shown, ...failed.shown]).toEqual([]);
});

// The second reply would be accepted, so a request sent after closing would show in the count.
test('closing the step-up leaves the request unsent', async () => {
  const { send, request, shown, onExit } = setUp([refuse, accept]);
  await send();
  shown[0]?.props.onClose();
  expect(onExit).toHaveBeenCalledTimes(1);
  expect(request).toHaveBeenCalledTimes(1);
});
