import { deleteItemFromAsyncStorage, getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { delay } from '@/core/time/delay';
import { createUuid } from '@/platform/createUuid';
import { isWeb } from '@/platform/os';
import { ChatError } from './ChatError';
import { connect, getConnectionToken, reconnectNow, rememberAgent } from './chatConnection';
import { chatLogger } from './chatItems';
import { loadNewestMessages, loadOlderMessages } from './chatTranscript';
import { isCreditCardChatType, isPayLaterChatType } from './chatTypes';
import { ALREADY_ASKED_FOR_AGENT_KEY, OUT_OF_CHAT_TIMEOUT_MS, TYPING_EVENT } from './constants';
import type { InteractionRequest } from './endpoints';
import { interactionsApi } from './interactionsApi';
import { connectToIssuer, leaveIssuer, sendToIssuer } from './issuerChat';
import { awsApi } from './participantApi';
import { payLaterChatApi } from './payLaterChatApi';
import { changeChat, chatCleared, getChat, type SupportChatState } from './supportChatSlice';

/*
 * The chat with support that the app runs itself, the contact centre's or the pay-later service's. There is
 * one at a time, and it lives as long as the app, not as its screen. Screens read `supportChatSlice` and call
 * these.
 */

const isPayLater = () => isPayLaterChatType(getChat().participant?.product_type);
const isIssuers = () => isCreditCardChatType(getChat().participant?.product_type);

/** What has to be over before a chat can begin. */
let ending: Promise<void> | undefined;
let joining: Promise<boolean> | undefined;

/**
 * Takes a seat in a chat. While one is held, that is the chat, whatever is asked for. Says whether it's
 * the one that was asked for.
 */
export async function joinChat(request: InteractionRequest): Promise<boolean> {
  await ending;
  const { participant } = getChat();
  if (participant) return participant.product_type === request.product_type;
  joining ??= createChat(request).finally(() => {
    joining = undefined;
  });
  return joining;
}

async function createChat(request: InteractionRequest) {
  const { data, error } = await vantuStore.store.dispatch(
    interactionsApi.endpoints.createInteraction.initiate(request),
  );
  if (!data) {
    chatLogger.error('Chat initialization failed', { error });
    throw new ChatError('initializeParticipant', 'Failed to get chat token');
  }
  changeChat({ participant: data, userId: selectUserId(vantuStore.store.getState()) });
  void forgetAgentOfOtherChat(data.contact_id);
  return data.is_requested_product_type;
}

async function forgetAgentOfOtherChat(id: string) {
  try {
    const asked = await getItemFromAsyncStorage(ALREADY_ASKED_FOR_AGENT_KEY);
    if (asked && asked !== id) await deleteItemFromAsyncStorage(ALREADY_ASKED_FOR_AGENT_KEY);
  } catch (error) {
    chatLogger.error('Error cleaning up async storage', { error });
  }
}

/** Connects the chat whose seat is held. One that goes on is only brought up to date. */
export async function startChat(creditCardChatReason?: string): Promise<void> {
  const { status, participant } = getChat();
  if (isIssuers()) {
    if (status === 'not_connected') await connectToIssuer(creditCardChatReason);
    return;
  }
  if (status === 'subscribed' && !isWeb()) await loadNewestMessages(getConnectionToken());
  if (status === 'closed') reconnectNow();
  if (status === 'not_connected' && participant) await connect();
}

export const fetchMoreMessages = () => loadOlderMessages(getConnectionToken());

/** A text that may have arrived although nobody said so. Sent again, it is the same message. */
let unsure: { text: string; key: string } | undefined;

const ASKS_FOR_AGENT = /\b(?:agent|human|person|representative|someone)\b/i;

/** The chat lists the message once its back end repeats it. */
export async function sendChatMessage(text: string): Promise<void> {
  if (isIssuers()) return sendToIssuer(text);
  const { participant } = getChat();
  const key = unsure?.text === text ? unsure.key : createUuid();
  unsure = { text, key };
  if (ASKS_FOR_AGENT.test(text)) void rememberAgent();
  if (isPayLater()) {
    if (!participant?.contact_id) throw new ChatError('sendMessage', 'No contact id found');
    const { error } = await vantuStore.store.dispatch(
      payLaterChatApi.endpoints.sendChatMessage.initiate({
        interaction_id: participant.contact_id,
        content: text,
        key,
      }),
    );
    if (error) {
      const status = 'status' in error ? Number(error.status) || undefined : undefined;
      throw new ChatError('sendMessage', 'Failed to send message to Pay Later Chat', status);
    }
  } else {
    const { error } = await vantuStore.store.dispatch(
      awsApi.endpoints.sendMessage.initiate({
        message: text,
        connectionToken: getConnectionToken(),
        clientToken: key,
      }),
    );
    if (error) throw new ChatError('sendMessage', 'Failed to send message to Tamlo Chat');
  }
  unsure = undefined;
}

/** Only the contact centre wants to know. */
export async function sendTyping(): Promise<void> {
  if (isPayLater() || isIssuers()) return;
  await vantuStore.store.dispatch(
    awsApi.endpoints.sendEvent.initiate({
      event: TYPING_EVENT,
      connectionToken: getConnectionToken(),
    }),
  );
}

/** Ends the chat for everybody, and forgets it. A next one waits for that. */
export function endChat({ afterMs = 0 } = {}): Promise<void> {
  ending = delay(afterMs).then(async () => {
    const chat = getChat();
    vantuStore.store.dispatch(chatCleared());
    await closeChat(chat);
  });
  return ending;
}

/** One that can't be reached stays open there, and is found again. */
async function closeChat({ participant, status }: SupportChatState) {
  if (!participant || status === 'ended') return;
  if (isCreditCardChatType(participant.product_type) && status !== 'not_connected') {
    return leaveIssuer();
  }
  // The contact centre only knows those who are connected.
  const isConnected = status !== 'not_connected' && !isPayLaterChatType(participant.product_type);
  const { error } = isConnected
    ? await vantuStore.store.dispatch(
        awsApi.endpoints.disconnectChat.initiate({ connectionToken: getConnectionToken() }),
      )
    : await vantuStore.store.dispatch(
        interactionsApi.endpoints.updateInteraction.initiate({
          interaction_id: participant.contact_id,
          state: 'DISCONNECTED',
        }),
      );
  if (error) chatLogger.error('Chat could not be ended', { error });
}

let outOfChatTimer: ReturnType<typeof setTimeout> | undefined;

/** The chat's screen opens. While it shows, nothing else tells of the chat. Gives what its closing does. */
export function showChat(): () => void {
  clearTimeout(outOfChatTimer);
  changeChat({ isOnScreen: true, news: undefined });
  return () => {
    changeChat({ isOnScreen: false });
    clearTimeout(outOfChatTimer);
    // An ended chat that has been seen makes room for the next.
    if (getChat().status === 'ended') vantuStore.store.dispatch(chatCleared());
    // Nobody comes back to it. Its end is told like any other, and what was said can still be read.
    else outOfChatTimer = setTimeout(() => closeChat(getChat()), OUT_OF_CHAT_TIMEOUT_MS);
  };
}
