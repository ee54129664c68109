import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { vantuStore } from '@/core/store/vantuStore';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { onNetworkStateChange } from '@/platform/networkState';
import { ChatError } from './ChatError';
import { type ChatNews, readInHouseFrame, readPayLaterFrame } from './chatFrames';
import { chatLogger, makeEndMarkItem } from './chatItems';
import { openChatSocket } from './chatSocket';
import { addItems, loadNewestMessages } from './chatTranscript';
import { isPayLaterChatType } from './chatTypes';
import {
  ALREADY_ASKED_FOR_AGENT_KEY,
  AWS_CHAT_TOPIC,
  AWS_HEARTBEAT_TOPIC,
  AWS_SUBSCRIBE_TOPIC,
  PAY_LATER_CHAT_TOPIC,
  PAY_LATER_HEARTBEAT_TOPIC,
  PAY_LATER_SUBSCRIBE_TOPIC,
  SUPPORT_PAY_LATER_CHAT_CONNECTED_TO_AGENT,
} from './constants';
import type { ChatParticipant } from './endpoints';
import { awsApi } from './participantApi';
import { changeChat, chatCleared, getChat } from './supportChatSlice';

const IN_HOUSE = {
  read: readInHouseFrame,
  topics: {
    chat: AWS_CHAT_TOPIC,
    subscribe: AWS_SUBSCRIBE_TOPIC,
    heartbeat: AWS_HEARTBEAT_TOPIC,
  },
};
const PAY_LATER = {
  read: readPayLaterFrame,
  topics: {
    chat: PAY_LATER_CHAT_TOPIC,
    subscribe: PAY_LATER_SUBSCRIBE_TOPIC,
    heartbeat: PAY_LATER_HEARTBEAT_TOPIC,
  },
};

const LONGEST_PAUSE_MS = 30 * ONE_SEC_IN_MS;
/** Whoever types says so again and again. */
const TYPING_ENDS_AFTER_MS = 10 * ONE_SEC_IN_MS;

let connectionToken = '';
/** Before the next try. It grows until a line holds. */
let pause = ONE_SEC_IN_MS;
let closeLine = () => {};
let typingTimer: ReturnType<typeof setTimeout> | undefined;

/** What in-house requests are made with. The service refuses an empty one. */
export const getConnectionToken = () => connectionToken;

const isHeld = ({ contact_id }: ChatParticipant) =>
  getChat().participant?.contact_id === contact_id;

/** Connects the chat whose seat is held, for the first time or again. */
export async function connect(status: 'connecting' | 're_connecting' = 'connecting') {
  const { participant } = getChat();
  if (!participant) return;
  const isAgain = status === 're_connecting';
  changeChat({ status, isHalted: false });
  try {
    chatLogger.debug('Starting connection flow');
    const isPayLater = isPayLaterChatType(participant.product_type);
    const url = isPayLater ? participant.websocket_url : await getInHouseUrl(participant);
    if (!url) throw new ChatError('startConnection');
    if (!isPayLater || isAgain) await loadNewestMessages(connectionToken);
    if (!isHeld(participant)) return;
    if (isMarkedAsEnded()) end('Chat ended while disconnected');
    else openLine(participant, url);
  } catch (cause) {
    const error = cause instanceof ChatError ? cause : new ChatError('startSocket');
    chatLogger.info(isAgain ? 'Reconnection failed' : 'Connection failed', { error: cause });
    if (isHeld(participant)) {
      changeChat({ status: isAgain ? 'closed' : 'not_connected' });
      // The next try begins with a seat that the service knows.
      if (!isAgain && error.type === 'startConnection') {
        vantuStore.store.dispatch(chatCleared());
      }
    }
    throw error;
  }
}

async function getInHouseUrl({ participant_token: participantToken }: ChatParticipant) {
  if (!participantToken) throw new Error('Participant token not found');
  const { data, error } = await vantuStore.store.dispatch(
    awsApi.endpoints.startConnection.initiate(
      { participantToken },
      { subscribe: false, forceRefetch: true },
    ),
  );
  // What an earlier try was given stays beside the error of this one.
  if (error || !data) {
    const status = error && 'status' in error ? Number(error.status) || undefined : undefined;
    throw new ChatError('startConnection', undefined, status);
  }
  connectionToken = data.ConnectionCredentials?.ConnectionToken ?? '';
  return data.Websocket?.Url;
}

/** Keeps one line open to the chat; one that is lost is opened anew, wherever the customer is. */
function openLine(participant: ChatParticipant, url: string) {
  closeLine();
  const { read, topics } = isPayLaterChatType(participant.product_type) ? PAY_LATER : IN_HOUSE;
  const lose = (reason: string) => {
    closeLine();
    chatLogger.info(reason);
    changeChat({ status: 'closed', isTypingLeft: false });
    void reconnect(participant);
  };
  const socket = openChatSocket({
    url,
    topics,
    onMessage(text) {
      const news = read(text);
      if (news) hear(news, participant);
    },
    onLost: () => lose('Chat socket lost'),
  });
  const stopFollowingNetwork = onNetworkStateChange(({ isInternetReachable }) => {
    if (isInternetReachable === false) lose('Network disconnected during active chat');
  });
  // Whoever signs out or ends the chat leaves no open line behind.
  const stopFollowingStore = vantuStore.store.subscribe(() => {
    if (!isHeld(participant)) closeLine();
  });
  closeLine = () => {
    closeLine = () => {};
    clearTimeout(typingTimer);
    stopFollowingStore();
    stopFollowingNetwork();
    socket.close();
  };
}

/** Tries until the chat is back or over: at once, as soon as there is a network, and now and then. */
async function reconnect(participant: ChatParticipant) {
  for (;;) {
    await networkOrDelay(pause);
    pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
    if (!isHeld(participant) || getChat().status !== 'closed') return;
    try {
      return await connect('re_connecting');
    } catch (error) {
      // The service still answers, and no longer knows the seat: the chat has ended meanwhile.
      if (error instanceof ChatError && [401, 403, 404].includes(error.status ?? 0)) {
        return end('Chat ended while disconnected');
      }
    }
  }
}

/** Ends the pause before the next try, if there is one. */
export let reconnectNow = () => {};

function networkOrDelay(ms: number) {
  return new Promise<void>((resolve) => {
    const go = () => {
      reconnectNow = () => {};
      clearTimeout(timer);
      stopFollowing();
      resolve();
    };
    const timer = setTimeout(go, ms);
    const stopFollowing = onNetworkStateChange(({ isInternetReachable }) => {
      if (!isInternetReachable) return;
      chatLogger.info('Network reconnected after disconnection during chat');
      go();
    });
    reconnectNow = go;
  });
}

function hear(news: ChatNews, participant: ChatParticipant) {
  switch (news.type) {
    case 'subscribed':
      pause = ONE_SEC_IN_MS;
      changeChat({ status: 'subscribed' });
      // Something may have been said between the first look and now.
      void loadNewestMessages(connectionToken);
      return;
    case 'refused':
      changeChat({ isHalted: true });
      return;
    case 'typing':
      if (news.role !== 'CUSTOMER') showTyping();
      return;
    case 'agent-joined':
      chatLogger.info('Connected to agent');
      void setItemInAsyncStorage(SUPPORT_PAY_LATER_CHAT_CONNECTED_TO_AGENT, participant.contact_id);
      void rememberAgent();
      return;
    case 'ended':
      end('Chat ended', news.id);
      return;
    case 'items':
      addItems(news.items);
      if (news.role === 'CUSTOMER') return;
      if (news.role === 'AGENT') void rememberAgent();
      changeChat({
        isTypingLeft: false,
        ...(getChat().isOnScreen ? {} : { news: 'message' as const }),
      });
  }
}

function showTyping() {
  clearTimeout(typingTimer);
  typingTimer = setTimeout(() => changeChat({ isTypingLeft: false }), TYPING_ENDS_AFTER_MS);
  if (!getChat().isTypingLeft) changeChat({ isTypingLeft: true });
}

/** Whoever has asked for an agent may write as much as they like. */
export const rememberAgent = () =>
  setItemInAsyncStorage(ALREADY_ASKED_FOR_AGENT_KEY, getChat().participant?.contact_id ?? '');

const isMarkedAsEnded = () => getChat().items.some(({ type }) => type === 'end-mark');

/** Nothing more is said in the chat. */
export function end(reason: string, id?: string) {
  closeLine();
  const { items, isOnScreen } = getChat();
  changeChat({
    isTypingLeft: false,
    items: isMarkedAsEnded() ? items : [...items, makeEndMarkItem(id)],
    status: 'ended',
    ...(isOnScreen ? {} : { news: 'ended' as const }),
  });
  chatLogger.info(reason);
}
