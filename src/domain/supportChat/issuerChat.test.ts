import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import type { IssuerFrame } from '@/platform/issuerChat/ChatSdk';
import { endChat, joinChat, sendChatMessage, startChat } from './supportChat';
import { getChat } from './supportChatSlice';

jest.mock('@/platform/networkState', () => ({
  getNetworkState: async () => ({ isInternetReachable: true }),
  onNetworkStateChange: () => () => {},
}));
jest.mock('@/platform/device/getDeviceId', () => ({ getDeviceId: async () => 'device' }));
jest.mock('@/platform/secureStorage/secureStorage');

/** The issuer's side of the conversation. */
class Line {
  static readonly OPEN = 1;
  static last: Line;
  readyState = Line.OPEN;
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: (event: { code: number }) => void;
  close = jest.fn();
  sent: { type: string; conversationId?: string }[] = [];
  constructor() {
    Line.last = this;
    setTimeout(() => this.onopen?.());
  }
  send(text: string) {
    const request = JSON.parse(text);
    this.sent.push(request);
    if (request.type === 'connect') this.say({ type: 'connected', conversationId: 'talk' });
  }
  say = (frame: IssuerFrame) => this.onmessage?.({ data: JSON.stringify(frame) });
}

const SESSION = {
  token: { accessToken: 'last-token' },
  expirationTime: Date.now() + 3_600_000,
  enrollments: { vantu_credit_card: { id: 'card', display_status: 'ON' } },
} as unknown as Session;

type Update = { state: string; partner_interaction_id?: string; authorization: string | null };

let updates: Update[];
let updateStatus: number;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  vantuStore.setStore(createStore());
  vantuStore.store.dispatch(updateSession(SESSION));
  Object.assign(globalThis, { WebSocket: Line });
  updates = [];
  updateStatus = 200;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, options) => {
    const request = new Request(input, options);
    const { pathname } = new URL(request.url);
    if (pathname.endsWith('osn-access-token')) return Response.json({ token: 'issuer-token' });
    if (pathname.endsWith('availability')) {
      return Response.json({ agentAvailability: 'DELAY', available: true });
    }
    if (request.method === 'PUT') {
      const authorization = request.headers.get('authorization');
      updates.push({ ...(await request.json()), authorization });
      return Response.json({}, { status: updateStatus });
    }
    if (request.method === 'GET') return Response.json({ state: 'INITIALIZED' });
    const seat = { contact_id: 'chat', is_requested_product_type: true };
    return Response.json({ ...seat, product_type: 'CREDIT_CARD' });
  });
});

afterEach(() => {
  vantuStore.store.dispatch(customerLeft());
  jest.useRealTimers();
});

const join = () =>
  joinChat({ chat_origin: 'PROFILE', display_name: 'Eve', product_type: 'CREDIT_CARD' });

async function openChat() {
  await join();
  const started = startChat();
  await jest.advanceTimersByTimeAsync(100);
  await started;
  expect(getChat().status).toBe('subscribed');
}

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
  const started = expect(startChat()).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(60_000);
  await started;
  expect(getChat()).toMatchObject({ status: 'not_connected', items: [] });
  updateStatus = 200;
  await openChat();
});

test('an agent who leaves ends the chat, once', async () => {
  await openChat();
  Line.last.say({ type: 'messages', conversationId: 'talk', actionType: 'AGENT_LEFT' });
  await jest.advanceTimersByTimeAsync(100);
  expect(getChat().status).toBe('ended');
  expect(getChat().items.map(({ type }) => type)).toEqual(['end-mark']);
  const left = endChat();
  await jest.advanceTimersByTimeAsync(100);
  await left;
  const ends = updates.filter(({ state }) => state === 'DISCONNECTED');
  expect(ends).toHaveLength(1);
  expect(ends[0]?.partner_interaction_id).toBe('talk');
});

test('a lost line comes back to the same conversation', async () => {
  await openChat();
  Line.last.onclose?.({ code: 1006 });
  expect(getChat().status).toBe('closed');
  await jest.advanceTimersByTimeAsync(3000);
  expect(getChat().status).toBe('subscribed');
  const all = { type: 'messages', conversationId: 'talk', fullConversation: true } as const;
  Line.last.say({ ...all, messages: [] });
  expect(getChat().banner).toBeDefined();
  expect(Line.last.sent[0]).toMatchObject({
    conversationId: 'talk',
    reConnectToExistingChat: true,
  });
});
