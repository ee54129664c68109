/*
 * Checks how the issuer's messages become chat items, a waiting banner and a verdict on whether
 * the chat is over. The functions are pure: each test passes in a chat and an event and looks at
 * the result, which can serve as the next call's chat.
 */
import type { IssuerMessage } from '@/platform/issuerChat/ChatSdk';
import { hearMessages, is1002ConnectionDownError, makeIssuerItem } from './issuerMessages';

/**
 * The id is also the last digit of the seconds, so '2' is sent at 10:00:02 and ids give the order.
 */
const message = (messageId: string, content: string, sentBy = 'AGENT'): IssuerMessage => ({
  messageId,
  createdOn: `2026-01-01T10:00:0${messageId}Z`,
  sentBy,
  content,
});

const WAITING = message('1', 'Thank you for your patience. We will connect you to an agent soon.');
const HELLO = message('2', 'Hello');
/**
 * Only part of the notice, in other case, which must still match. The text for a joined agent is
 * left out, so the built-in one applies.
 */
const texts = { cc_agent_waiting_message: 'we will connect you to an agent' };
const idsOf = ({ items }: ReturnType<typeof hearMessages>) => items.map(({ id }) => id);

test('what comes along with the notice to those who wait isn’t lost', () => {
  const event = { conversationId: 'c', messages: [WAITING, HELLO] };
  const heard = hearMessages({ items: [] }, event, texts);
  expect(idsOf(heard)).toEqual(['2']);
  expect(heard.banner?.subheader).toBe(WAITING.content);

  const joined = message('3', 'You are now CONNECTED to a live associate.');
  const later = hearMessages(heard, { conversationId: 'c', messages: [joined] }, texts);
  expect(idsOf(later)).toEqual(['2', '3']);
  expect(later.banner).toBeUndefined();
});

test('a chat that is rejoined holds everything once', () => {
  // The customer's own message was listed under another id before the issuer had one for it.
  const own = makeIssuerItem(message('own', 'Hi', 'Customer'));
  const event = {
    conversationId: 'c',
    fullConversation: true,
    messages: [WAITING, HELLO, message('4', 'Hi', 'Customer')],
  };
  // Id 2 is in both lists and kept once. 'own' is dropped because the newly heard id 4 has the
  // same text.
  const heard = hearMessages({ items: [makeIssuerItem(HELLO), own] }, event, texts);
  expect(heard.items).toMatchObject([
    { id: '2', side: 'left' },
    { id: '4', side: 'right' },
  ]);
  expect(heard.banner).toBeUndefined();
});

test.each([
  [1002, 'The Connection is down / UNAVAILABLE', true],
  ['1002', 'connection is down / unavailable', true],
  [1002, 'protocol error', false],
  [1006, 'connection is down / unavailable', false],
  [undefined, undefined, false],
])('a line that closes with %s, "%s" ends the chat: %s', (errorCode, errorMessage, isOver) => {
  const error = { errorType: 'WEBSOCKET_CLOSE_EVENT', errorinfo: { errorCode, errorMessage } };
  expect(is1002ConnectionDownError(error)).toBe(isOver);
});
