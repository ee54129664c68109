import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { chatLogger, makeEndMarkItem } from './chatItems';
import { ALREADY_ASKED_FOR_AGENT_KEY } from './constants';
import type { ChatParticipant } from './endpoints';
import { changeChat, getChat } from './supportChatSlice';

/** Whether a chat is still the app's: the customer may have ended it, or signed out. */
export const isHeld = ({ contact_id }: ChatParticipant) =>
  getChat().participant?.contact_id === contact_id;

export const isGoingOn = (participant: ChatParticipant) =>
  isHeld(participant) && getChat().status !== 'ended';

export const isMarkedAsEnded = () => getChat().items.some(({ type }) => type === 'end-mark');

/** Nothing more is said in the chat. Its line closes with it. */
export function end(reason: string, id?: string) {
  const { items, isOnScreen, participant } = getChat();
  changeChat({
    ended: participant,
    isTypingLeft: false,
    banner: undefined,
    items: isMarkedAsEnded() ? items : [...items, makeEndMarkItem(id)],
    status: 'ended',
    ...(isOnScreen ? {} : { news: 'ended' as const }),
  });
  chatLogger.info(reason);
}

/** Whoever has asked for an agent may write as much as they like. */
export const rememberAgent = () =>
  setItemInAsyncStorage(ALREADY_ASKED_FOR_AGENT_KEY, getChat().participant?.contact_id ?? '');

/** Whether the customer has asked for an agent, and none has said anything yet. */
export async function isAwaitingAgent() {
  const { participant, items } = getChat();
  const askedIn = await getItemFromAsyncStorage(ALREADY_ASKED_FOR_AGENT_KEY);
  return askedIn === participant?.contact_id && !items.some(({ isAgent }) => isAgent);
}
