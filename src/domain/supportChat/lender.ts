/*
 * Runs the pay-later chat: messages go out by API request, while a socket line brings in what
 * others say. Pages of the transcript fill the gaps, after each message sent and whenever a line
 * is opened again. The chat's state is read from the store at each call, so nothing is kept here
 * between calls.
 */
import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { createUuid } from '@/platform/createUuid';
import { ChatError } from './ChatError';
import type { ChatService, ReadPage } from './ChatService';
import { readPayLaterFrame } from './chatFrames';
import { makeItemsOf, makePayLaterItems } from './chatItems';
import { isHeld, isMarkedAsEnded } from './chatLife';
import { addItems, loadNewestMessages } from './chatTranscript';
import {
  PAY_LATER_CHAT_TOPIC,
  PAY_LATER_HEARTBEAT_TOPIC,
  PAY_LATER_SUBSCRIBE_TOPIC,
} from './constants';
import { noteEnd } from './interactionsApi';
import { payLaterChatApi } from './payLaterChatApi';
import { openSocketLine } from './socketLine';
import { getChat } from './supportChatSlice';

const { supportChatTranscript, sendChatMessage } = payLaterChatApi.endpoints;

const topics = {
  chat: PAY_LATER_CHAT_TOPIC,
  subscribe: PAY_LATER_SUBSCRIBE_TOPIC,
  heartbeat: PAY_LATER_HEARTBEAT_TOPIC,
};

/** What a customer sees at first of a chat that they come back to. */
const FIRST_MESSAGES = 5;

/**
 * Without a participant the id is empty. Only the first page is limited to five messages; later
 * ones leave the limit out.
 */
const readPage: ReadPage = async ({ token: paginationToken, isFirst }) => {
  const { dispatch, getState } = vantuStore.store;
  const args = {
    interactionId: getChat().participant?.contact_id ?? '',
    userId: selectUserId(getState()),
    limit: isFirst ? FIRST_MESSAGES : undefined,
    paginationToken,
  };
  const { messages, pagination_token } = await dispatch(
    supportChatTranscript.initiate(args, { subscribe: false, forceRefetch: true }),
  ).unwrap();
  // An empty token becomes undefined, so it isn't taken for a further page.
  return {
    items: makeItemsOf(messages, makePayLaterItems),
    nextPageToken: pagination_token || undefined,
  };
};

/** The service of the lender behind purchases that are paid later. */
export const lender: ChatService = {
  readPage,

  // A reopened chat first loads what was said while the line was down. The chat may have been
  // dropped or ended by then, so that's checked after the wait, and no line is opened if so.
  async open(request) {
    const { participant, isAgain } = request;
    const { websocket_url: url } = participant;
    if (!url) throw new ChatError('startConnection');
    if (isAgain) await loadNewestMessages(readPage);
    if (!isHeld(participant) || isMarkedAsEnded()) return undefined;
    return openSocketLine(url, { topics, readFrame: readPayLaterFrame, readPage }, request);
  },

  async send(content, key) {
    const { participant } = getChat();
    if (!participant?.contact_id) throw new ChatError('sendMessage', 'No contact id found');
    const { error } = await vantuStore.store.dispatch(
      sendChatMessage.initiate({ interaction_id: participant.contact_id, content, key }),
    );
    // The lender's socket may tell only what others say.
    if (!error) return void loadNewestMessages(readPage);
    // The status may be a word such as FETCH_ERROR, which gives NaN and so undefined, while 500
    // stays 500.
    const status = 'status' in error ? Number(error.status) || undefined : undefined;
    throw new ChatError('sendMessage', 'Failed to send message to Pay Later Chat', status);
  },

  async end({ participant, status }) {
    if (participant && status !== 'ended') await noteEnd(participant);
  },
};

/** Says so of a photo that was announced to the chat, and never got there. */
export function markPhotoAsFailed() {
  // Looks only at the latest attachment, and adds a failed item with the same attachment id and
  // time. If it's no longer in progress, nothing happens.
  const notice = getChat().items.findLast((item) => item.type === 'attachment');
  if (notice?.attachmentState !== 'IN_PROGRESS') return;
  addItems(
    makePayLaterItems({
      id: createUuid(),
      type: 'ATTACHMENT',
      participant_role: 'CUSTOMER',
      created_at: notice.timestamp,
      payload: { attachment_id: notice.attachmentId, attachment_state: 'FAILED' },
    }),
  );
}
