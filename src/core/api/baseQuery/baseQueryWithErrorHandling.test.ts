/*
 * Drives the app's base query against a played back end and checks what is sent, what the caller
 * gets and what the customer is told. A test sets the session and queues replies, sends through
 * one helper, then looks at the recorded requests and dispatched actions. The cases go from plain
 * reads over retries and token renewal to commands whose outcome may stay unknown, and end with
 * failed reads, which are told or kept quiet by the screen in view. Some doubts about commands
 * outlast a request, so the order of sends within a test matters.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { FetchArgs } from '@reduxjs/toolkit/query/react';
import { productsToComeKey } from '@/core/enrollments/productsToCome';
import { navigationRef } from '@/core/navigation/navigationRef';
import { getSession, refreshSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { readAnew } from '@/core/store/readAnew';
import { hideErrorModal, showErrorModal } from '@/core/store/slices/appSlice';
import { delay } from '@/core/time/delay';
import { getNetworkState } from '@/platform/networkState';
import { isReplyLost } from '../lostReply';
import { type ApiRequestOptions, baseQueryWithErrorHandling } from './baseQueryWithErrorHandling';
import type { ApiRequest } from './commands';

// Real random ids, as a test below checks their form and that they differ.
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
// An empty state doesn't say that the device is offline, so requests go out; the offline test
// overrides it for one call.
jest.mock('@/platform/networkState', () => ({ getNetworkState: jest.fn(async () => ({})) }));
jest.mock('@/core/session/getSession', () => ({
  getSession: jest.fn(),
  refreshSession: jest.fn(),
}));

const sessionWith = (accessToken: string) => ({ token: { accessToken } }) as Session;

/**
 * The session of the played app: the mocked `getSession` and the state in `send` both read it, and
 * a renewal replaces it.
 */
let held: Session | undefined;
/**
 * Part of the session state; raising it stands for a customer who has left. It isn't put back
 * between tests.
 */
let departures = 0;
/**
 * Answers are taken from the front; once the list is empty, a request gets 200 with `{"ok":true}`.
 */
let replies: [status: number, body: string][];
let sent: Request[];
const dispatch = jest.fn();

beforeEach(() => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  held = sessionWith('old');
  replies = [];
  sent = [];
  dispatch.mockClear();
  jest.mocked(getSession).mockImplementation(async () => held);
  // Tests count the renewals, so the calls recorded by earlier ones must go.
  jest.mocked(refreshSession).mockReset();
  jest.mocked(refreshSession).mockImplementation(async () => {
    held = sessionWith('new');
    return held;
  });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    sent.push(request as Request);
    const [status, body] = replies.shift() ?? [200, '{"ok":true}'];
    // A response's body can be read once, so a repeated request needs a new one.
    return new Response(body, { status });
  });
});

// Also covers a test that fails before it puts the real clock back.
afterEach(() => jest.useRealTimers());

const query = baseQueryWithErrorHandling('https://back.end/base');
/**
 * Sends reads as mutations too, so that their failures are told whatever screen is open. The tests
 * of failed reads build their own call of type "query", for which the screen counts.
 */
const send = (request: string | ApiRequest, options: ApiRequestOptions = {}) => {
  const { signal } = new AbortController();
  // Built anew at each call, so that a session which ends during the request is seen as ended when
  // the reply comes.
  const getState = () => ({ session: { session: held, departures } });
  return query(request, { signal, dispatch, getState, type: 'mutation' } as never, options);
};

const read = 'pockets';
const command = { url: '/banking/command', method: 'POST', body: { amount: 5 } };
const tokensSent = () => sent.map((request) => request.headers.get('authorization'));

test.each([read, `/${read}`])('%s reaches the same address, with the token', async (path) => {
  expect(await send(path)).toMatchObject({ data: { ok: true }, meta: { response: { ok: true } } });
  expect(sent[0]?.url).toBe('https://back.end/base/pockets');
  expect(tokensSent()).toEqual(['Bearer old']);
});

// Traced by the sample: `rate` and `amount` go, `members` becomes an empty list, while the null
// entry of the list, `last_transacted_datetime` and a body that is null as a whole stay. The
// strict comparison matters, as `toEqual` would take a member that is undefined for a missing one.
test('a member that is null is missing, or an empty list, but where null says something', async () => {
  const pockets = [{ id: 'a', rate: null, members: null, goal: { amount: null } }, null];
  replies = [
    [200, JSON.stringify({ pockets, last_transacted_datetime: null })],
    [200, 'null'],
  ];
  expect((await send(read)).data).toStrictEqual({
    pockets: [{ id: 'a', members: [], goal: {} }, null],
    last_transacted_datetime: null,
  });
  expect((await send(read)).data).toBeNull();
});

test('a covered page sends nothing until the passcode was given, however long that takes', async () => {
  jest.useFakeTimers();
  held = sessionWith('');
  const opening = Promise.withResolvers<Session>();
  jest.mocked(getSession).mockReturnValueOnce(opening.promise);
  const reply = send(read);
  // Twice the minute after which a read without an answer is given up, so the wait for the
  // passcode mustn't count towards that limit.
  await jest.advanceTimersByTimeAsync(120_000);
  expect(sent).toEqual([]);
  // Set before the promise resolves, so that a later look at the session finds the same token.
  held = sessionWith('new');
  opening.resolve(held);
  expect(await reply).toMatchObject({ data: { ok: true } });
  expect(tokensSent()).toEqual(['Bearer new']);
});

test('a request before any session goes out without a token', async () => {
  // The header is a mark for the query itself: it keeps the token off and must not reach the back
  // end.
  await send({ url: read, headers: { 'skip-auth-header': 'true' } });
  expect(sent[0]?.headers.has('authorization')).toBe(false);
  expect(sent[0]?.headers.has('skip-auth-header')).toBe(false);
});

describe('sending again', () => {
  const down: [number, string] = [503, '{}'];
  const refused: [number, string] = [404, '{}'];

  // The last column counts the first try too: `maxRetries: 1` gives 2 requests, and a read without
  // a setting is sent 4 times. The endpoint's own number holds even for a 404, which a read
  // otherwise doesn't repeat.
  test.each<[string, string | FetchArgs, ApiRequestOptions, [number, string], number]>([
    ['a read, while the back end is down', read, {}, down, 4],
    ['not a read the back end has refused', read, {}, refused, 1],
    ['never a command by itself', command, {}, down, 1],
    ['a command as often as its endpoint says', command, { maxRetries: 1 }, down, 2],
    ['a refused read as often as its endpoint says', read, { maxRetries: 2 }, refused, 3],
    ['not a read whose endpoint says so', read, { maxRetries: 0 }, down, 1],
  ])('%s', async (_, request, options, reply, times) => {
    // More failures than tries, so that the default 200 can't end the row early.
    replies = Array(10).fill(reply);
    expect(await send(request, options)).toMatchObject({ error: { status: reply[0], data: {} } });
    expect(sent).toHaveLength(times);
    // The customer is told once, however many tries were made.
    expect(dispatch).toHaveBeenCalledTimes(1);
  });
});

// The played fetch settles only when its signal aborts, and then with an ordinary error. Nothing
// in the error's type tells a timeout from a lost connection, yet the caller must get
// `TIMEOUT_ERROR`, and no second request may follow.
test('a read that gets no answer within a minute isn’t asked for again, also on phones', async () => {
  jest.useFakeTimers();
  jest.mocked(fetch).mockImplementation((request) => {
    sent.push(request as Request);
    return new Promise((_, reject) => {
      // All that a phone says.
      const cancel = () => reject(new Error('fetch failed: The request was canceled'));
      (request as Request).signal.addEventListener('abort', cancel);
    });
  });
  const reply = send(read);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await reply).toMatchObject({ error: { status: 'TIMEOUT_ERROR' } });
  expect(sent).toHaveLength(1);
});

describe('a refused token', () => {
  test('is renewed once, and the read repeated', async () => {
    // One refusal is queued, so the repeat gets the default 200.
    replies = [[401, '{}']];
    expect(await send(read)).toMatchObject({ data: { ok: true } });
    expect(tokensSent()).toEqual(['Bearer old', 'Bearer new']);
    expect(dispatch).not.toHaveBeenCalled();
  });

  test('reaches the caller when the new one is refused too', async () => {
    // Neither `maxRetries: 3` nor the replies left over lead to a third request: after one renewal
    // a second 401 is final.
    replies = Array(10).fill([401, '{}']);
    expect(await send(read, { maxRetries: 3 })).toMatchObject({ error: { status: 401 } });
    expect(sent).toHaveLength(2);
    expect(refreshSession).toHaveBeenCalledTimes(1);
  });

  // A command isn't repeated after a 401, but the renewal still takes place, so that the next one
  // bears the new token.
  test('is renewed for the next command, but the refused one is not sent again', async () => {
    replies = [[401, '{}']];
    expect(await send(command)).toMatchObject({ error: { status: 401 } });
    expect(tokensSent()).toEqual(['Bearer old']);
    expect(held).toEqual(sessionWith('new'));
  });

  test('needs no renewal when another request has seen to it', async () => {
    replies = [[401, '{}']];
    // The request starts with "older" while the app already holds "old", as if another request had
    // renewed the token meanwhile. On the 401 the query finds a different token and tries that,
    // instead of renewing again.
    jest.mocked(getSession).mockResolvedValueOnce(sessionWith('older'));
    await send(read);
    expect(tokensSent()).toEqual(['Bearer older', 'Bearer old']);
    expect(refreshSession).not.toHaveBeenCalled();
  });
});

describe('the customer', () => {
  test.each<[string, ApiRequestOptions, unknown[]]>([
    ['hears of a failure', {}, [showErrorModal()]],
    [
      'in the look of the product',
      { errorModalProduct: 'Invest' },
      [showErrorModal({ product: 'Invest' })],
    ],
    ['unless the screen tells it', { showErrorModal: false }, []],
  ])('%s', async (_, options, actions) => {
    replies = [[400, '{"type":"RISK_DENIED"}']];
    expect(await send(command, options)).toMatchObject({
      error: { status: 400, data: { type: 'RISK_DENIED' } },
    });
    expect(dispatch.mock.calls.flat()).toEqual(actions);
  });

  // The renewal leaves no session, so the customer, signed in when the command began, isn't signed
  // in at the reply. The caller still gets the 401, but no modal is shown.
  test('hears nothing more of a command whose session has ended', async () => {
    replies = [[401, '{}']];
    jest.mocked(refreshSession).mockImplementation(async () => {
      held = undefined;
      return undefined;
    });
    expect(await send(command)).toMatchObject({ error: { status: 401 } });
    expect(dispatch).not.toHaveBeenCalled();
  });
});

describe('a command', () => {
  const gone: [number, string] = [404, '{}'];
  // A gateway's answer, not the service's own: the command may have been carried out behind it.
  const broken: [number, string] = [502, '<html>Bad gateway</html>'];
  const conflict: [number, string] = [409, '{}'];
  const unsure = 'We’re not sure that worked';

  /** Removes a card of which the books know by then. */
  async function remove(reply: [number, string] | 'lost', isGone?: boolean) {
    if (reply === 'lost') {
      // A rejected fetch, as when the connection breaks before an answer arrives.
      jest.mocked(globalThis.fetch).mockRejectedValueOnce(new TypeError('Failed to fetch'));
    } else replies = [reply];
    // Undefined stands for a command that has no means of looking up whether it was done, unlike
    // one that looks and finds that it wasn't.
    const isDone = isGone === undefined ? undefined : async () => isGone;
    const { error } = await send({ ...command, isDone, touches: ['BankingCards'] });
    // What it has touched is also read on.
    const [touched, modal] = dispatch.mock.calls
      .flat()
      .filter((action) => typeof action !== 'function');
    // Destructuring relies on the order: the renewed reading of what the command touches comes
    // first, the modal after it. It is expected for refused and lost commands as well as for made
    // ones.
    expect(touched).toEqual(readAnew(['BankingCards']));
    return { error, isLost: isReplyLost(error), header: modal?.payload?.headerText };
  }

  // The last column is "made" for no error, the unsure header, or undefined for a refusal told
  // without a header of its own. What the books show outweighs the reply: the same 404 counts as
  // made or as refused depending on `isDone`.
  test.each<[string, [number, string] | 'lost', boolean | undefined, string | undefined]>([
    ['is made where the books show it though the reply was lost', 'lost', true, 'made'],
    ['is made where an earlier try has done it', gone, true, 'made'],
    ['is refused by the service’s own answer', gone, false, undefined],
    ['may be made where the reply was lost', 'lost', undefined, unsure],
    ['may still be made where the books don’t show it yet', broken, false, unsure],
  ])('%s', async (_, reply, isGone, ending) => {
    const { error, isLost, header } = await remove(reply, isGone);
    expect(error === undefined ? 'made' : header).toBe(ending);
    expect(isLost).toBe(ending === unsure);
  });

  test('stays in doubt while its repeat is only turned away', async () => {
    // A plain success first, which settles doubts that earlier tests have left about this same
    // command.
    await send(command);
    // The same 409 is read in two ways. Before the 502 it is a clear refusal; after it, the
    // refusal may be due to the first try having worked, so the outcome stays unknown. With
    // another customer it is a clear refusal again.
    expect((await remove(conflict, false)).isLost).toBe(false);
    dispatch.mockClear();
    expect((await remove(broken, false)).isLost).toBe(true);
    dispatch.mockClear();
    expect((await remove(conflict, false)).isLost).toBe(true);
    dispatch.mockClear();
    // The next customer has sent nothing yet.
    departures += 1;
    expect((await remove(conflict, false)).isLost).toBe(false);
  });

  // `shownAfter` is when the books show the command, `readingTakes` how long a look at them lasts,
  // both in milliseconds. Shown at 2000, the command ends at 2000; shown at 60000, or with a look
  // that takes 60000, it ends at 4000, and still as a success, since the back end has said yes.
  test.each([
    ['once that shows it', { shownAfter: 2000, readingTakes: 0 }, 2000],
    ['four seconds later at the latest', { shownAfter: 60_000, readingTakes: 0 }, 4000],
    ['no later where reading takes long', { shownAfter: 0, readingTakes: 60_000 }, 4000],
  ])('that touches something ends after a yes %s', async (_, bank, endsAfter) => {
    jest.useFakeTimers();
    const sentAt = Date.now();
    const isDone = async () => {
      if (bank.readingTakes > 0) await delay(bank.readingTakes);
      return Date.now() - sentAt >= bank.shownAfter;
    };
    const ended = (async () => {
      const reply = await send({ ...command, isDone, touches: ['BankingCards'] });
      return { reply, after: Date.now() - sentAt };
    })();
    await jest.runAllTimersAsync();
    jest.useRealTimers();
    expect(await ended).toMatchObject({ reply: { data: {} }, after: endsAfter });
  });

  // With `mustShow` a yes from the back end isn't enough: while `isDone` keeps giving false, the
  // command ends as one whose reply was lost.
  test('isn’t made as long as the back end doesn’t show it', async () => {
    jest.useFakeTimers();
    const ending = send({ ...command, isDone: async () => false, mustShow: true });
    await jest.runAllTimersAsync();
    jest.useRealTimers();
    expect(isReplyLost((await ending).error)).toBe(true);

    // By the next try it shows after all, and isn't sent again.
    const isDone = jest.fn().mockResolvedValue(true).mockResolvedValueOnce(false);
    // The first look still finds nothing and a later one does, so the command ends without being
    // sent; its data is null because there is no reply to give.
    expect(await send({ ...command, isDone, mustShow: true })).toMatchObject({ data: null });
    // The one request is that of the first try.
    expect(sent).toHaveLength(1);
  });

  // The caller's own key lets the back end recognise the repeat, so unlike a plain command this
  // one is sent again after a 502, under the same key.
  test('under a key is asked again for a reply that got lost', async () => {
    replies = [broken, [200, '"made"']];
    const headers = { 'idempotency-key': 'k-1' };
    expect(await send({ ...command, headers })).toMatchObject({ data: 'made' });
    expect(sent.map((request) => request.headers.get('idempotency-key'))).toEqual(['k-1', 'k-1']);
  });

  test('bears a key of its own each time it is given, by which the app doesn’t ask again', async () => {
    const keyed = { ...command, body: { idempotency_key: 'k-1' } };
    const remove = { url: '/banking/goal', method: 'DELETE' };
    for (const request of [command, command, remove, keyed, read]) {
      replies = [gone];
      await send(request);
    }
    replies = [broken];
    await send(command);
    const keys = sent.map((request) => request.headers.get('idempotency-key'));
    const uuid = expect.stringMatching(/^[\da-f-]{36}$/);
    // In order: two equal commands with different keys, a DELETE with its own, a command that has
    // a key in its body and a read, both without the header, and a command that got a 502 and
    // wasn't repeated.
    expect(keys).toEqual([uuid, uuid, uuid, null, null, uuid]);
    // Four different ids and null make five.
    expect(new Set(keys).size).toBe(5);
  });

  // The first send gets two 502s, both under k-1, and stays unknown. Another code goes out under
  // its own k-2 and is refused. The first code, now given with k-3, is sent under k-1 again, so
  // that the back end can tell that it is the same try; this time it is answered, which frees the
  // code to go out under k-4.
  test('that spends a proof keeps its key until an answer comes, and no other takes it', async () => {
    const sendUnder = (key: string, otp: string) =>
      send({ ...command, body: { otp }, headers: { 'idempotency-key': key }, spendsProof: true });
    replies = [broken, broken, [400, '{}']];
    expect(isReplyLost((await sendUnder('k-1', '123456')).error)).toBe(true);
    await sendUnder('k-2', '654321');
    await sendUnder('k-3', '123456');
    await sendUnder('k-4', '123456');
    const keys = sent.map((request) => request.headers.get('idempotency-key'));
    expect(keys).toEqual(['k-1', 'k-1', 'k-2', 'k-1', 'k-4']);
  });

  test.each<[string, [number, string], boolean]>([
    ['is on its way once it is made', [200, '{}'], true],
    ['may be on its way where nobody knows', broken, true],
    ['doesn’t come where it is refused', gone, false],
  ])('what it opens %s', async (_, reply, isToCome) => {
    // The note of what is to come is kept by user id, so the session needs one.
    held = { ...sessionWith('old'), userId: 'anna' };
    await AsyncStorage.clear();
    replies = [reply];
    const product = 'vantu_credit_builder';
    await send({ ...command, opens: () => ({ product, heldBefore: ['first'] }) });
    const noted = JSON.parse((await AsyncStorage.getItem(productsToComeKey('anna'))) ?? '{}');
    // The list given by `opens` is stored with the note; after a refusal no note may remain.
    expect(noted[product]?.heldBefore).toEqual(isToCome ? ['first'] : undefined);
  });

  // Nothing was sent, so the outcome is known: the command isn't in doubt, and the customer hears
  // of the missing network instead.
  test('never leaves a device without a network', async () => {
    jest.mocked(getNetworkState).mockResolvedValueOnce({ isConnected: false });
    const { error } = await send(command);
    expect(isReplyLost(error)).toBe(false);
    expect(sent).toHaveLength(0);
    expect(dispatch.mock.calls[0]?.[0].payload.headerText).toBe('You’re offline');
  });
});

describe('a failed read', () => {
  // A stack counts as opened by the customer from index 1 on: here "cards" lies over "home", while
  // `landed` shows the first screen alone.
  const opened = { index: 1, routes: [{ key: 'home' }, { key: 'cards' }] };
  const landed = { index: 0, routes: [{ key: 'home' }] };
  // A real store, as the rule compares the modal's state at the start of the read with that at its
  // end. The query still gets the mocked `dispatch`, so its own modal is recorded but doesn't
  // change this state.
  const store = createStore();
  const { getState } = store;

  const readOn = async (screen: object, startReason = 'initial', meanwhile?: () => void) => {
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    const view = jest.spyOn(navigationRef, 'getRootState');
    // The stack lies within a tab, whose index doesn't count as something opened.
    const inTabs = { type: 'tab', index: 0, routes: [{ state: { type: 'stack', ...screen } }] };
    view.mockReturnValue(inTabs as never);
    replies = [[404, '{}']];
    const { signal } = new AbortController();
    const api = { signal, dispatch, getState, type: 'query', startReason };
    // Not awaited yet, so that `meanwhile` can change the screen or the modal while the read is
    // under way.
    const reply = query(read, api as never, {});
    meanwhile?.();
    await reply;
    return dispatch.mock.calls.length > 0;
  };

  test.each<[string, object, string, boolean]>([
    ['is told on a screen that the customer opened', opened, 'initial', true],
    ['is left to its place where nobody asked for it', landed, 'initial', false],
    ['is left to its place when it only renews what is shown', opened, 'poll', false],
  ])('%s', async (_, screen, startReason, isTold) => {
    expect(await readOn(screen, startReason)).toBe(isTold);
  });

  // The modal is closed again by the time the read fails, but its state is no longer the one the
  // read began with, so the customer isn't told twice. A read that begins afterwards compares with
  // the new state and is told.
  test('is told once with all that were under way', async () => {
    const tellAndClose = () => {
      store.dispatch(showErrorModal());
      store.dispatch(hideErrorModal());
    };
    expect(await readOn(opened, 'initial', tellAndClose)).toBe(false);
    expect(await readOn(opened)).toBe(true);
  });

  // When the reply comes, "cards" is no longer among the opened screens.
  test('is no matter any more once its screen is left', async () => {
    const leave = () => jest.mocked(navigationRef.getRootState).mockReturnValue(landed as never);
    expect(await readOn(opened, 'initial', leave)).toBe(false);
  });
});

// The body isn't JSON, yet the error must bear the number 404: a text in place of the status would
// be taken for a missing answer by `hasNoAnswer`.
test("a gateway's error page counts by its status", async () => {
  replies = [[404, '<html>Not found</html>']];
  expect(await send(read)).toMatchObject({ error: { status: 404 } });
});
