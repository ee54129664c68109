import { vantuStore } from '@/core/store/vantuStore';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { onNetworkStateChange } from '@/platform/networkState';
import { ChatError } from './ChatError';
import type { ChatLine, ChatService } from './ChatService';
import { chatLogger } from './chatItems';
import { end, isGoingOn } from './chatLife';
import type { ChatParticipant } from './endpoints';
import { changeChat, chatCleared, getChat } from './supportChatSlice';

const LONGEST_PAUSE_MS = 30 * ONE_SEC_IN_MS;

/** Before the next try. It grows until a line holds. */
let pause = ONE_SEC_IN_MS;
let closeLine = (_isChatOver: boolean) => {};

type Options = { isAgain?: boolean; reason?: string };

/** Connects the chat whose seat is held, for the first time or again. */
export async function connect(service: ChatService, { isAgain = false, reason }: Options = {}) {
  const { participant } = getChat();
  if (!participant) return;
  changeChat({ status: isAgain ? 're_connecting' : 'connecting', isHalted: false });
  const onLost = (why: string) => loseLine(service, participant, why);
  chatLogger.debug('Starting connection flow');
  try {
    const line = await service.open({ participant, isAgain, reason, onLost });
    if (!isGoingOn(participant)) line?.close(true);
    else if (line) keepLine(line, participant, onLost);
    else end('Chat ended while disconnected');
  } catch (cause) {
    const error = cause instanceof ChatError ? cause : new ChatError('startSocket');
    chatLogger.info(isAgain ? 'Reconnection failed' : 'Connection failed', { error: cause });
    if (!isGoingOn(participant)) return;
    changeChat(isAgain ? { status: 'closed' } : { status: 'not_connected', banner: undefined });
    // The next try begins with a seat that the service knows.
    if (!isAgain && error.type === 'startConnection') vantuStore.store.dispatch(chatCleared());
    throw error;
  }
}

/** The line lasts until it's lost, or until the chat ends or is left, wherever the customer is. */
function keepLine(line: ChatLine, participant: ChatParticipant, onLost: (why: string) => void) {
  closeLine(false);
  const stopFollowingNetwork = onNetworkStateChange(({ isInternetReachable }) => {
    if (isInternetReachable === false) onLost('Network disconnected during active chat');
  });
  const stopFollowingStore = vantuStore.store.subscribe(() => {
    if (!isGoingOn(participant)) closeLine(true);
  });
  closeLine = (isChatOver) => {
    closeLine = () => {};
    stopFollowingStore();
    stopFollowingNetwork();
    line.close(isChatOver);
  };
}

function loseLine(service: ChatService, participant: ChatParticipant, why: string) {
  closeLine(false);
  chatLogger.info(why);
  if (getChat().status === 'subscribed') pause = ONE_SEC_IN_MS;
  changeChat({ status: 'closed', isTypingLeft: false });
  void reconnect(service, participant);
}

/** Tries until the chat is back or over: at once, as soon as there is a network, and now and then. */
async function reconnect(service: ChatService, participant: ChatParticipant) {
  for (;;) {
    await networkOrDelay(pause);
    pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
    if (!isGoingOn(participant) || getChat().status !== 'closed') return;
    try {
      await connect(service, { isAgain: true });
      return chatLogger.debug('Network recovery marked as complete');
    } catch {
      // The next try comes after a longer pause.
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
