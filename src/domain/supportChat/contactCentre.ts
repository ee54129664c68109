import { vantuStore } from '@/core/store/vantuStore';
import { ChatError } from './ChatError';
import type { ChatService, LineRequest, ReadPage } from './ChatService';
import { readInHouseFrame } from './chatFrames';
import { chatLogger, makeItemsOf, makeTranscriptItems } from './chatItems';
import { isHeld, isMarkedAsEnded } from './chatLife';
import { loadNewestMessages } from './chatTranscript';
import {
  AWS_CHAT_TOPIC,
  AWS_HEARTBEAT_TOPIC,
  AWS_SUBSCRIBE_TOPIC,
  TYPING_EVENT,
} from './constants';
import { awsApi } from './participantApi';
import { openSocketLine } from './socketLine';

const { startConnection, getTranscript, sendMessage, sendEvent, disconnectChat } = awsApi.endpoints;

const topics = {
  chat: AWS_CHAT_TOPIC,
  subscribe: AWS_SUBSCRIBE_TOPIC,
  heartbeat: AWS_HEARTBEAT_TOPIC,
};

/** What requests are made with. The service refuses an empty one. */
let connectionToken = '';

const readPage: ReadPage = async ({ token: nextPageToken }) => {
  const args = { connectionToken, nextPageToken, scanDirection: 'BACKWARD' } as const;
  const { Transcript, NextToken } = await vantuStore.store
    .dispatch(getTranscript.initiate(args, { subscribe: false, forceRefetch: true }))
    .unwrap();
  return {
    items: makeItemsOf(Transcript, makeTranscriptItems),
    nextPageToken: NextToken || undefined,
  };
};

/** Our own people, and the assistant before them. */
export const contactCentre: ChatService = {
  readPage,

  async open(request) {
    const { participant } = request;
    const url = await openConnection(request);
    if (!url) return undefined;
    await loadNewestMessages(readPage);
    chatLogger.debug('Rehydrating transcript done');
    if (!isHeld(participant) || isMarkedAsEnded()) return undefined;
    return openSocketLine(url, { topics, readFrame: readInHouseFrame, readPage }, request);
  },

  async send(message, clientToken) {
    const { error } = await vantuStore.store.dispatch(
      sendMessage.initiate({ message, connectionToken, clientToken }),
    );
    if (error) throw new ChatError('sendMessage', 'Failed to send message to Tamlo Chat');
  },

  tellTyping: async () =>
    vantuStore.store.dispatch(sendEvent.initiate({ event: TYPING_EVENT, connectionToken })),

  async end({ status }) {
    if (status !== 'ended') {
      await vantuStore.store.dispatch(disconnectChat.initiate({ connectionToken })).unwrap();
    }
  },
};

/** Gives the socket's address, or nothing for a chat that has ended since its first line. */
async function openConnection({ participant, isAgain }: LineRequest) {
  const { participant_token: participantToken } = participant;
  if (!participantToken) throw new Error('Participant token not found');
  chatLogger.debug('Participant token found, getting connection credentials');
  const { data, error } = await vantuStore.store.dispatch(
    startConnection.initiate({ participantToken }, { subscribe: false, forceRefetch: true }),
  );
  // The service still answers, and no longer knows the seat.
  const status = error && 'status' in error ? error.status : undefined;
  if (isAgain && (status === 401 || status === 403 || status === 404)) return undefined;
  // What an earlier try was given stays beside the error of this one.
  const url = error ? undefined : data?.Websocket?.Url;
  if (!url) throw new ChatError('startConnection');
  connectionToken = data?.ConnectionCredentials?.ConnectionToken ?? '';
  return url;
}
