import type { ChatItem } from './ChatItem';
import type { ChatPage, ReadPage } from './ChatService';
import { chatLogger, mergeChatItems } from './chatItems';
import { changeChat, getChat } from './supportChatSlice';

/** Brings the chat up to date, back to what is listed already, so that nothing is missing in between. */
export const loadNewestMessages = (readPage: ReadPage) =>
  orGoOnWithout(async () => {
    const known = new Set(getChat().items.map(({ id }) => id));
    const isFirst = known.size === 0;
    let page: ChatPage;
    let token: string | undefined;
    do {
      page = await readOwnPage(readPage, { token, isFirst });
      addItems(page.items);
      token = page.nextPageToken;
    } while (!isFirst && token && !page.items.some(({ id }) => known.has(id)));
    if (isFirst) changeChat({ nextPageToken: token });
    else tellOfNews(known);
  });

/** A message that came while there was no line is news all the same. */
export function tellOfNews(known: Set<string>) {
  const { items, isOnScreen } = getChat();
  const isNew = items.some(
    ({ id, side, type }) => side === 'left' && type !== 'end-mark' && !known.has(id),
  );
  if (isNew && !isOnScreen) changeChat({ news: 'message' });
}

export const loadOlderMessages = (readPage: ReadPage) =>
  orGoOnWithout(async () => {
    const page = await readOwnPage(readPage, { token: getChat().nextPageToken });
    addItems(page.items);
    changeChat({ nextPageToken: page.nextPageToken });
  });

export const addItems = (items: ChatItem[]) =>
  changeChat({ items: mergeChatItems(getChat().items, items) });

async function readOwnPage(readPage: ReadPage, request: Parameters<ReadPage>[0]) {
  const id = getChat().participant?.contact_id;
  const page = await readPage(request);
  // Another customer, or another chat, may have taken its place.
  if (getChat().participant?.contact_id !== id) throw new Error('The chat was left');
  return page;
}

/** A chat without its past is still a chat. */
async function orGoOnWithout(load: () => Promise<void>) {
  try {
    await load();
  } catch (error) {
    chatLogger.info('Rehydrate with transcript failed', { error });
  }
}
