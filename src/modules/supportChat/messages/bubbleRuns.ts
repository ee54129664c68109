import type { ChatItem } from '@/domain/supportChat/ChatItem';

const BUBBLES: ChatItem['type'][] = ['message', 'action', 'link', 'attachment'];
const MINUTE_MS = 60_000;

/** Whether a bubble begins and ends what its speaker says in one go. */
export const getPlaceInRun = (item: ChatItem, previous?: ChatItem, next?: ChatItem) => ({
  isFirst: isBubble(item) && !areInOneRun(item, previous),
  isLast: isBubble(item) && !areInOneRun(item, next),
});

const isBubble = ({ type }: ChatItem) => BUBBLES.includes(type);

function areInOneRun(item: ChatItem, neighbour?: ChatItem) {
  if (!neighbour || neighbour.side !== item.side || !isBubble(neighbour)) return false;
  const gap = Math.abs(Date.parse(item.timestamp) - Date.parse(neighbour.timestamp));
  // An item without a time stands where it came in.
  return !(gap >= MINUTE_MS);
}

export interface PlaceInRun {
  isFirst: boolean;
  isLast: boolean;
}

/** Bubbles of a run are joined on their speaker's side. */
export function getMessageVariant({ isFirst, isLast }: PlaceInRun, side: ChatItem['side']) {
  const speaker = side === 'right' ? 'customer' : 'agent';
  if (isFirst) return `${speaker}${isLast ? 'Single' : 'Top'}` as const;
  return `${speaker}${isLast ? 'Bottom' : 'Middle'}` as const;
}
