/*
 * Drives the credit card chat through its whole life with a real store, while the socket, the back
 * end and the device are replaced. Tests join, start and end chats through the same functions as
 * the app, and play the issuer by calling `Line.last.say`. What they check is the chat in the
 * store, the frames in `sent` and the PUT requests in `updates`. Timers are fake, so whatever
 * waits for the socket or a retry moves on only when a test advances time.
 */
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import type { IssuerFrame } from '@/platform/issuerChat/ChatSdk';
import { endChat, joinChat, sendChatMessage, showChat, startChat } from './supportChat';
import { getChat } from './supportChatSlice';

jest.mock('@/platform/networkState', () => ({
  getNetworkState: async () => ({ isInternetReachable: true }),
  onNetworkStateChange: () => () => {},
}));
jest.mock('@/platform/device/getDeviceId', () => ({ getDeviceId: async () => 'device' }));
jest.mock('@/platform/secureStorage/secureStorage');

/** The issuer's side of the conversation. */
class Line {
  /**
   * The class takes the place of the global `WebSocket`, so code that compares `readyState` with
   * `WebSocket.OPEN` finds the constant here.
   */
  static readonly OPEN = 1;
  static last: Line;
  /** Whether the issuer still has the conversation. */
  static isGoingOn = true;
  readyState = Line.OPEN;
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: (event: { code: number }) => void;
  close = jest.fn();
  sent: { type: string; conversationId?: string; authorizationToken?: string }[] = [];
  constructor() {
    Line.last = this;
    // The opening waits for a timer because the handlers are set only after the constructor
    // returns. Under fake timers it also needs time to be advanced.
    setTimeout(() => this.onopen?.());
  }
  send(text: string) {
    const request = JSON.parse(text);
    // Heartbeats are echoed and left out of `sent`, so tests can count on the connect request
    // being first there, with nothing but real traffic after it.
    if (request.type === 'heartbeat') return this.say(request);
    this.sent.push(request);
    if (request.type !== 'connect') return;
    if (Line.isGoingOn) this.say({ type: 'connected', conversationId: 'talk' });
    else this.say({ type: 'refused', code: 404, message: 'There is no such conversation' });
  }
  /**
   * A property and not a prototype method, so a test can silence a single line by overwriting it,
   * echoes of heartbeats included.
   */
  say = (frame: IssuerFrame) => this.onmessage?.({ data: JSON.stringify(frame) });
}

/**
 * Valid for an hour from loading, which outlasts the longest wait below, 20 minutes and a few
 * seconds.
 */
const SESSION = {
  token: { accessToken: 'last-token' },
  expirationTime: Date.now() + 3_600_000,
  enrollments: { vantu_credit_card: { id: 'card', display_status: 'ON' } },
} as unknown as Session;

type Update = { state: string; partner_interaction_id?: string; authorization: string | null };

/**
 * Holds the body of each PUT together with its authorization header, in order of arrival. Requests
 * answered with an error are in it too.
 */
let updates: Update[];
let updateStatus: number;
let tokens: number;
/** What the back end knows of the conversation, and whether another agent is free. */
let seat: object;
let isAgentFree: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  vantuStore.setStore(createStore());
  vantuStore.store.dispatch(updateSession(SESSION));
  Object.assign(globalThis, { WebSocket: Line });
  updates = [];
  updateStatus = 200;
  tokens = 0;
  seat = {};
  isAgentFree = true;
  Line.isGoingOn = true;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, options) => {
    const request = new Request(input, options);
    const { pathname } = new URL(request.url);
    // Numbered tokens let a test tell a fresh one from one that was used before.
    if (pathname.endsWith('osn-access-token')) {
      tokens += 1;
      return Response.json({ token: `issuer-token-${tokens}` });
    }
    if (pathname.endsWith('availability')) {
      return Response.json({ agentAvailability: 'DELAY', available: isAgentFree });
    }
    if (request.method === 'PUT') {
      const authorization = request.headers.get('authorization');
      updates.push({ ...(await request.json()), authorization });
      return Response.json({}, { status: updateStatus });
    }
    if (request.method === 'GET') return Response.json({ state: 'INITIALIZED' });
    return Response.json({
      contact_id: 'chat',
      product_type: 'CREDIT_CARD',
      is_requested_product_type: true,
      ...seat,
    });
  });
});

// The sign-out ends a chat that a test left open, and has to come while timers are still fake,
// before the next test makes its own store.
afterEach(() => {
  vantuStore.store.dispatch(customerLeft());
  jest.useRealTimers();
});

const join = () =>
  joinChat({ chat_origin: 'PROFILE', display_name: 'Eve', product_type: 'CREDIT_CARD' });

/**
 * Awaiting `startChat` straight away would hang, since the socket opens only once time is
 * advanced.
 */
async function openChat() {
  await join();
  const started = startChat();
  await jest.advanceTimersByTimeAsync(100);
  await started;
  expect(getChat().status).toBe('subscribed');
}

// By the time the end is noted the store holds no session, so the request has to carry the token
// that `noteEndOf` kept from before the sign-out.
test('a chat ends with the customer’s sign-out, noted with the session that was theirs', async () => {
  await openChat();
  await sendChatMessage('My card is gone');
  expect(getChat().items).toMatchObject([{ side: 'right', message: 'My card is gone' }]);
  vantuStore.store.dispatch(customerLeft());
  await jest.advanceTimersByTimeAsync(100);
  expect(Line.last.sent.at(-1)).toEqual({ type: 'disconnect' });
  expect(updates.at(-1)).toMatchObject({
    state: 'DISCONNECTED',
    authorization: 'Bearer last-token',
  });
  expect(getChat()).toMatchObject({ items: [], status: 'not_connected' });
});

test('a connection that the back end can’t note fails, and can be tried again', async () => {
  updateStatus = 500;
  await join();
  // The expectation is attached before time moves, or the rejection would come with nobody
  // handling it. A minute covers the first attempt and both retries, a second apart.
  const started = expect(startChat()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(60_000);
  await started;
  expect(getChat()).toMatchObject({ status: 'not_connected', items: [] });
  updateStatus = 200;
  await openChat();
});

// `findAgent` throws before any connection is made, so the one update is the end, with no
// CONNECTED before it.
test('a chat for which no agent is free keeps no other help away', async () => {
  isAgentFree = false;
  await join();
  const started = expect(startChat()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(100);
  await started;
  expect(updates).toMatchObject([{ state: 'DISCONNECTED' }]);
  expect(getChat().participant).toBeUndefined();
});

// `noteEndOf` unsubscribes before it notes the end, so the later `endChat` adds no second update.
// The id is there because the participant is read again from the store after connecting.
test('an agent who leaves ends the chat, once', async () => {
  await openChat();
  Line.last.say({ type: 'messages', conversationId: 'talk', actionType: 'AGENT_LEFT' });
  await jest.advanceTimersByTimeAsync(100);
  expect(getChat().status).toBe('ended');
  expect(getChat().items.map(({ type }) => type)).toEqual(['end-mark']);
  const left = endChat();
  await jest.advanceTimersByTimeAsync(100);
  await left;
  expect(endsNoted()).toMatchObject([{ partner_interaction_id: 'talk' }]);
});

const endsNoted = () => updates.filter(({ state }) => state === 'DISCONNECTED');

/**
 * Code 1006 counts as a lost line, where 1002 with the right text would end the chat. Three
 * seconds leave time for the new connection.
 */
async function loseLine() {
  Line.last.onclose?.({ code: 1006 });
  expect(getChat().status).toBe('closed');
  await jest.advanceTimersByTimeAsync(3000);
}

/** The issuer tells all that was said whenever a conversation is rejoined. */
const tellAll = (...said: [messageId: string, sentBy: string, content: string][]) =>
  Line.last.say({
    type: 'messages',
    conversationId: 'talk',
    fullConversation: true,
    messages: said.map(([messageId, sentBy, content], index) => ({
      messageId,
      sentBy,
      content,
      createdOn: new Date(index).toISOString(),
    })),
  });

const textsOf = () => getChat().items.map((item) => item.type === 'message' && item.message);

// Opening asks for two tokens, one for the availability and one to connect with, so the first
// connect carries `issuer-token-2`. Rejoining skips the availability and connects with
// `issuer-token-3`.
test('a lost line comes back to the same conversation, with a new token', async () => {
  await openChat();
  const { authorizationToken: first } = Line.last.sent[0] ?? {};
  await loseLine();
  expect(getChat().status).toBe('subscribed');
  // An empty transcript holds nothing from an agent, so the waiting banner has to survive it.
  tellAll();
  expect(getChat().banner).toBeDefined();
  const [rejoined] = Line.last.sent;
  expect(rejoined).toMatchObject({ conversationId: 'talk', reConnectToExistingChat: true });
  expect(rejoined?.authorizationToken).not.toBe(first);
});

// With a conversation id at hand, the failed search for an agent is swallowed and the connection
// goes ahead.
test('who comes back to a conversation needs no further agent', async () => {
  seat = { partner_interaction_id: 'talk' };
  isAgentFree = false;
  await openChat();
  expect(Line.last.sent[0]).toMatchObject({ reConnectToExistingChat: true });
});

// The rejoining gets a 404, which `converse` turns into an empty id and not an error. "Bye" has no
// answer below it, so it's marked as unsure before the end mark follows.
test('a conversation that ended while the line was lost is over, and makes room for the next', async () => {
  await openChat();
  await sendChatMessage('Bye');
  Line.isGoingOn = false;
  await loseLine();
  expect(getChat().items).toMatchObject([{ message: 'Bye', isUnsure: true }, { type: 'end-mark' }]);
  expect(getChat()).toMatchObject({ status: 'ended', news: 'ended', banner: undefined });
  expect(endsNoted()).toHaveLength(1);
  Line.isGoingOn = true;
  const left = endChat();
  await jest.advanceTimersByTimeAsync(100);
  await left;
  seat = { contact_id: 'next' };
  await openChat();
  expect(endsNoted()).toHaveLength(1);
});

// The back end still hands out the old conversation because each attempt to note its end failed.
// Starting it again is refused by the issuer, which ends the chat and has the end noted anew.
test('a chat whose end the back end never noted stands in nobody’s way for ever', async () => {
  await openChat();
  updateStatus = 500;
  void endChat();
  await jest.advanceTimersByTimeAsync(60_000);
  updateStatus = 200;
  seat = { partner_interaction_id: 'talk' };
  Line.isGoingOn = false;
  const joined = join();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await joined).toBe(true);
  // Failed attempts are counted as well, so only the difference from here on tells anything.
  const ended = endsNoted().length;
  void startChat();
  await jest.advanceTimersByTimeAsync(100);
  expect(getChat().status).toBe('ended');
  expect(endsNoted()).toHaveLength(ended + 1);
});

test('what was written on a dead line is said again, and what was heard isn’t', async () => {
  await openChat();
  await sendChatMessage('Hi');
  await sendChatMessage('My card was stolen');
  // No close tells of a dead line.
  Line.last.say = () => {};
  await jest.advanceTimersByTimeAsync(25_000);
  expect(getChat().status).toBe('subscribed');
  tellAll(['1', 'Customer', 'Hi'], ['2', 'Agent', 'Hello']);
  // "Hi" comes back under the issuer's id 1 and is matched by its text. The second message has no
  // match, so it's put last and sent once more.
  expect(textsOf()).toEqual(['Hi', 'Hello', 'My card was stolen']);
  const again = { type: 'message', conversationId: 'talk', content: 'My card was stolen' };
  expect(Line.last.sent.slice(1)).toEqual([again]);
  // Now id 3 matches the message that was sent again, so nothing is left unheard and the list
  // stays at three.
  tellAll(['1', 'Customer', 'Hi'], ['2', 'Agent', 'Hello'], ['3', 'Customer', again.content]);
  expect(Line.last.sent).toHaveLength(2);
  expect(getChat().items).toHaveLength(3);
});

test('whoever waits elsewhere in the app keeps their place, and hears of the agent after a lost line', async () => {
  await openChat();
  // The chat is shown and left at once, so what comes later counts as news.
  showChat()();
  await jest.advanceTimersByTimeAsync(20 * 60_000);
  expect(getChat().status).toBe('subscribed');
  await loseLine();
  tellAll(['1', 'Agent', 'Are you still there?']);
  expect(getChat()).toMatchObject({ news: 'message', banner: undefined });
});

test('an answer stands below its question though the device’s clock is fast', async () => {
  await openChat();
  await sendChatMessage('Is my card blocked?');
  // Two minutes before the question by the device's clock. Sorting by time would put the answer on
  // top, so new messages must be appended as they come.
  const createdOn = new Date(Date.now() - 120_000).toISOString();
  const messages = [{ messageId: '1', sentBy: 'Agent', content: 'Yes, it is', createdOn }];
  Line.last.say({ type: 'messages', conversationId: 'talk', messages });
  expect(textsOf()).toEqual(['Is my card blocked?', 'Yes, it is']);
});
