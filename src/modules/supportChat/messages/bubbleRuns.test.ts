/*
 * Runs short made-up conversations through `getPlaceInRun` and `getMessageVariant`, and compares
 * the variant of each item with the expected one, in order.
 */
import type { ChatItem } from '@/domain/supportChat/ChatItem';
import { getMessageVariant, getPlaceInRun } from './bubbleRuns';

type Said = [side: ChatItem['side'], time: string, type?: 'typing'];

// Only neighbours are compared: 10:00:00 and 10:01:30 share a run through 10:00:59, while 10:03:30
// comes 120 seconds later and stands alone. A typing item is no bubble, so it is neither first nor
// last and comes out as 'agentMiddle'.
it.each<[string, Said[], string[]]>([
  [
    'three in a minute, and one later',
    [
      ['left', '10:00:00'],
      ['left', '10:00:59'],
      ['left', '10:01:30'],
      ['left', '10:03:30'],
    ],
    ['agentTop', 'agentMiddle', 'agentBottom', 'agentSingle'],
  ],
  [
    'an answer between them',
    [
      ['left', '10:00:00'],
      ['right', '10:00:10'],
      ['left', '10:00:20'],
    ],
    ['agentSingle', 'customerSingle', 'agentSingle'],
  ],
  [
    'somebody typing after them, and one without a time',
    [
      ['left', '10:00:00'],
      ['left', ''],
      ['left', '10:00:20', 'typing'],
    ],
    ['agentTop', 'agentBottom', 'agentMiddle'],
  ],
])('joins %s', (_, said, variants) => {
  const items = said.map(([side, time, type = 'message'], index) => {
    const timestamp = time && `2026-03-02T${time}.000Z`;
    return { id: String(index), side, type, message: '', timestamp } as ChatItem;
  });
  // Beyond either end the index gives undefined, which counts as having no neighbour.
  const drawn = items.map((item, index) =>
    getMessageVariant(getPlaceInRun(item, items[index - 1], items[index + 1]), item.side),
  );
  expect(drawn).toEqual(variants);
});
