import type { ChatItem } from './ChatItem';
import { makePayLaterItems, makeTranscriptItems, mergeChatItems } from './chatItems';
import type { PayLaterChatMessage, TranscriptItem } from './endpoints';

jest.mock('@/platform/createUuid', () => ({ createUuid: () => 'new-id' }));

const at = (minute: number) => `2031-05-04T12:0${minute}:00.000Z`;

const said = (id: string, minute: number): ChatItem => ({
  id,
  side: 'left',
  type: 'message',
  message: id,
  timestamp: at(minute),
});

test.each([
  ['older ones go before', [said('b', 2)], [said('a', 1)], 'a b'],
  ['known ones come once', [said('a', 1), said('b', 2)], [said('b', 2), said('a', 1)], 'a b'],
  ['of the same time, the listed first', [said('a', 1)], [said('b', 1)], 'a b'],
  ['newest first, still in order', [], [said('b', 2), said('a', 1)], 'a b'],
])('%s', (_, items, added, expected) => {
  expect(
    mergeChatItems(items, added)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(expected);
});

test('a question keeps its answers, which stand right behind it', () => {
  const question: TranscriptItem = {
    Id: 'question',
    Type: 'MESSAGE',
    ContentType: 'application/vnd.amazonaws.connect.message.interactive',
    ParticipantRole: 'SYSTEM',
    AbsoluteTime: at(1),
    Content: JSON.stringify({
      templateType: 'ListPicker',
      data: { content: { title: 'What is it about?', elements: [{ title: 'A payment' }] } },
    }),
  };
  const items = mergeChatItems([said('later', 2)], makeTranscriptItems(question));
  expect(items.map(({ type }) => type)).toEqual(['message', 'option', 'message']);
});

test.each([
  ['Fish &amp; chips', 'Fish & chips'],
  ['&lt;b&gt;now&lt;/b&gt;', 'bnow/b'],
  ['&amp;lt;', ''],
  ['&quot;It&#039;s&quot;', '"It\'s"'],
])('pay-later text %s', (content, expected) => {
  const message: PayLaterChatMessage = {
    id: 'a',
    type: 'MESSAGE',
    participant_role: 'AGENT',
    created_at: at(1),
    payload: { content },
  };
  expect(makePayLaterItems(message)).toMatchObject([{ message: expected, side: 'left' }]);
});
