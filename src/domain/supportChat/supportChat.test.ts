import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { vantuStore } from '@/core/store/vantuStore';
import type { ChatParticipant } from './endpoints';
import { endChat, joinChat, showChat, startChat } from './supportChat';
import { getChat } from './supportChatSlice';

jest.mock('@/platform/networkState', () => ({
  getNetworkState: async () => ({ isInternetReachable: true }),
  onNetworkStateChange: () => () => {},
}));
jest.mock('@/platform/device/getDeviceId', () => ({ getDeviceId: async () => 'device' }));
jest.mock('@/platform/secureStorage/secureStorage');

const REQUEST = { chat_origin: 'PROFILE', display_name: 'Carlos' };

/** The back end's side of the one socket that is open. */
class Line {
  static last: Line;
  static open = 0;
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: () => void;
  send = jest.fn();
  isOpen = true;
  constructor() {
    Line.last = this;
    Line.open += 1;
    setTimeout(() => {
      this.onopen?.();
      this.say({ topic: 'aws/subscribe' });
      this.say({ topic: 'subscribe', content: { status: 'success' } });
    });
  }
  close = () => {
    if (this.isOpen) Line.open -= 1;
    this.isOpen = false;
  };
  say = (frame: object) => this.onmessage?.({ data: JSON.stringify(frame) });
}

const SEAT: ChatParticipant = {
  contact_id: 'chat',
  participant_token: 'participant-secret',
  is_requested_product_type: true,
};

/** What the back end answers, by the end of the address. */
let replies: Record<string, () => Response>;
const log = jest.spyOn(console, 'log').mockImplementation(() => {});

beforeEach(() => {
  jest.useFakeTimers();
  vantuStore.setStore(createStore());
  Line.open = 0;
  Object.assign(globalThis, { WebSocket: Line });
  replies = {
    interactions: () => Response.json(SEAT),
    connection: () =>
      Response.json({
        Websocket: { Url: 'wss://chat.example/socket-secret' },
        ConnectionCredentials: { ConnectionToken: 'connection-secret' },
      }),
    transcript: () => Response.json({ Transcript: [] }),
    disconnect: () => Response.json({}),
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { pathname } = new URL(new Request(input).url);
    const reply = replies[pathname.split('/').at(-1) ?? ''];
    return reply ? reply() : Response.json({}, { status: 404 });
  });
});

afterEach(() => {
  vantuStore.store.dispatch(customerLeft());
  jest.useRealTimers();
});

async function openChat() {
  await joinChat(REQUEST);
  await startChat();
  await jest.advanceTimersByTimeAsync(10);
  expect(getChat().status).toBe('subscribed');
}

test('whoever signs out leaves neither a line nor a word behind', async () => {
  await openChat();
  const content = {
    Id: '1',
    Type: 'MESSAGE',
    ContentType: 'text/plain',
    Content: 'Your balance …',
  };
  Line.last.say({ topic: 'aws/chat', content: JSON.stringify(content) });
  expect(getChat().items).toHaveLength(1);
  vantuStore.store.dispatch(customerLeft());
  expect(Line.open).toBe(0);
  expect(getChat()).toMatchObject({ items: [], status: 'not_connected' });
  expect(getChat().participant).toBeUndefined();
});

test('a chat that ended while the line was lost is over, and says so once', async () => {
  await openChat();
  replies.connection = () => Response.json({}, { status: 403 });
  Line.last.onclose?.();
  expect(getChat().status).toBe('closed');
  await jest.advanceTimersByTimeAsync(5000);
  expect(getChat()).toMatchObject({ status: 'ended', news: 'ended' });
  expect(getChat().items.map(({ type }) => type)).toEqual(['end-mark']);
});

test('a chat that falls silent is connected anew', async () => {
  await openChat();
  const first = Line.last;
  await jest.advanceTimersByTimeAsync(25_000);
  expect(Line.last).not.toBe(first);
  expect(Line.open).toBe(1);
  expect(getChat().status).toBe('subscribed');
});

test('a chat that nobody comes back to ends, but not one that is looked at again', async () => {
  await openChat();
  replies.disconnect = () => {
    const content = {
      Id: 'end',
      Type: 'EVENT',
      ContentType: 'x.vnd.amazonaws.connect.event.chat.ended',
    };
    Line.last.say({ topic: 'aws/chat', content: JSON.stringify(content) });
    return Response.json({});
  };
  const heartbeats = setInterval(() => Line.last.say({ topic: 'aws/heartbeat' }), 5000);
  showChat()();
  await jest.advanceTimersByTimeAsync(14 * 60_000);
  const leave = showChat();
  await jest.advanceTimersByTimeAsync(20 * 60_000);
  expect(getChat().status).toBe('subscribed');
  leave();
  await jest.advanceTimersByTimeAsync(15 * 60_000);
  clearInterval(heartbeats);
  expect(getChat()).toMatchObject({ news: 'ended', status: 'ended' });
});

test('a chat that begins while another ends is a new one', async () => {
  await openChat();
  void endChat({ afterMs: 500 });
  replies.interactions = () => Response.json({ ...SEAT, contact_id: 'next' });
  const joined = joinChat(REQUEST);
  await jest.advanceTimersByTimeAsync(600);
  expect(await joined).toBe(true);
  expect(getChat().participant?.contact_id).toBe('next');
});

test('no log holds what opens a chat', async () => {
  const websocket_url = 'wss://chat.example/pay-later-secret';
  await openChat();
  vantuStore.store.dispatch(customerLeft());
  replies.interactions = () =>
    Response.json({ ...SEAT, websocket_url, product_type: 'LOAN', participant_token: undefined });
  await openChat();
  Line.last.onclose?.();
  await jest.advanceTimersByTimeAsync(5000);
  expect(log).toHaveBeenCalled();
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});
