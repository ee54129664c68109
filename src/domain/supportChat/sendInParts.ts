import { createUuid } from '@/platform/createUuid';
import type { ChatService } from './ChatService';
import { isOwnMessage, isSameText } from './chatItems';
import { loadNewestMessages } from './chatTranscript';
import { LONGEST_MESSAGE } from './endpoints';
import { getChat } from './supportChatSlice';

type Part = {
  text: string;
  key: string;
  /** How often the chat listed the text before this one was sent. */
  timesSaid?: number;
};

/** A text of which some parts may have arrived although nobody said so. Sent again, they are the same ones. */
let unsure: { text: string; chatId?: string; parts: Part[] } | undefined;

/** Sends a text as one message, or as many as it takes. The chat lists them as they arrive. */
export async function sendInParts(
  text: string,
  { send, readPage }: Pick<ChatService, 'send' | 'readPage'>,
): Promise<void> {
  const chatId = getChat().participant?.contact_id;
  const rest = unsure?.text === text && unsure.chatId === chatId ? findRest(unsure.parts) : [];
  const parts = rest.length > 0 ? rest : split(text).map(makePart);
  unsure = { text, chatId, parts };
  for (const part of parts) {
    part.timesSaid ??= countSaid(part.text);
    try {
      await send(part.text, part.key);
    } catch (error) {
      // What the chat lists has arrived, whatever became of the reply.
      if (!hasArrived(part) && readPage) await loadNewestMessages(readPage);
      if (!hasArrived(part)) throw error;
    }
    unsure = { text, chatId, parts: unsure.parts.slice(1) };
  }
  unsure = undefined;
}

const makePart = (text: string): Part => ({ text, key: createUuid() });

const countSaid = (text: string) =>
  getChat().items.filter((item) => isOwnMessage(item) && isSameText(item.message, text)).length;

const hasArrived = ({ text, timesSaid }: Part) =>
  timesSaid !== undefined && countSaid(text) > timesSaid;

const findRest = (parts: Part[]) => parts.slice(parts.findLastIndex(hasArrived) + 1);

/** Cuts between words, where there are any. */
export function split(text: string): string[] {
  if (text.length <= LONGEST_MESSAGE) return [text];
  const end = text.slice(0, LONGEST_MESSAGE + 1).search(/\s\S*$/);
  // Half a sign that takes two places is none.
  const hard = /[\uD800-\uDBFF]/.test(text.charAt(LONGEST_MESSAGE - 1)) ? 1 : 0;
  const cut = end > 0 ? end : LONGEST_MESSAGE - hard;
  return [text.slice(0, cut), ...split(text.slice(cut).trimStart())].filter(Boolean);
}
