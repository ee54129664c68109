import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import type { ChatItem } from './ChatItem';
import {
  chatLogger,
  makeItemsOf,
  makePayLaterItems,
  makeTranscriptItems,
  mergeChatItems,
} from './chatItems';
import { isPayLaterChatType } from './chatTypes';
import { awsApi } from './participantApi';
import { payLaterChatApi } from './payLaterChatApi';
import { changeChat, getChat } from './supportChatSlice';

type Page = { items: ChatItem[]; nextPageToken?: string };

const FRESH = { subscribe: false, forceRefetch: true } as const;

/** What a customer sees at first of a pay-later chat that they come back to. */
const PAY_LATER_FIRST_MESSAGES = 5;

/** Brings the chat up to date, back to what is listed already, so that nothing is missing in between. */
export const loadNewestMessages = (connectionToken: string) =>
  orGoOnWithout(async () => {
    const known = new Set(getChat().items.map(({ id }) => id));
    const limit = known.size === 0 ? PAY_LATER_FIRST_MESSAGES : undefined;
    let page: Page;
    let pageToken: string | undefined;
    do {
      page = await readPage(connectionToken, { pageToken, limit });
      addItems(page.items);
      pageToken = page.nextPageToken;
    } while (known.size > 0 && pageToken && !page.items.some(({ id }) => known.has(id)));
    if (known.size === 0) changeChat({ nextPageToken: pageToken });
    else tellOfNews(known);
  });

/** A message that came while there was no line is news all the same. */
function tellOfNews(known: Set<string>) {
  const { items, isOnScreen } = getChat();
  const isNew = items.some(
    ({ id, side, type }) => side === 'left' && type !== 'end-mark' && !known.has(id),
  );
  if (isNew && !isOnScreen) changeChat({ news: 'message' });
}

export const loadOlderMessages = (connectionToken: string) =>
  orGoOnWithout(async () => {
    const page = await readPage(connectionToken, { pageToken: getChat().nextPageToken });
    addItems(page.items);
    changeChat({ nextPageToken: page.nextPageToken });
  });

export const addItems = (items: ChatItem[]) =>
  changeChat({ items: mergeChatItems(getChat().items, items) });

async function readPage(
  connectionToken: string,
  { pageToken, limit }: { pageToken?: string; limit?: number },
): Promise<Page> {
  const { dispatch, getState } = vantuStore.store;
  const { participant } = getChat();
  const id = participant?.contact_id ?? '';
  const read = async (): Promise<Page> => {
    if (isPayLaterChatType(participant?.product_type)) {
      const userId = selectUserId(getState());
      const args = { interactionId: id, userId, limit, paginationToken: pageToken };
      const { messages, pagination_token } = await dispatch(
        payLaterChatApi.endpoints.supportChatTranscript.initiate(args, FRESH),
      ).unwrap();
      return { items: makeItemsOf(messages, makePayLaterItems), nextPageToken: pagination_token };
    }
    const args = { connectionToken, nextPageToken: pageToken, scanDirection: 'BACKWARD' } as const;
    const { Transcript, NextToken } = await dispatch(
      awsApi.endpoints.getTranscript.initiate(args, FRESH),
    ).unwrap();
    return {
      items: makeItemsOf(Transcript, makeTranscriptItems),
      nextPageToken: NextToken || undefined,
    };
  };
  const page = await read();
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
