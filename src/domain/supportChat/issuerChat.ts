import { selectCreditCardEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { dangerouslyGetSessionFromStore } from '@/core/session/heldSession';
import { config } from '@/core/settings/config';
import { vantuStore } from '@/core/store/vantuStore';
import { retryAsync } from '@/core/time/retryAsync';
import { ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import { createUuid } from '@/platform/createUuid';
import { ChatSdk, type IssuerMessageEvent } from '@/platform/issuerChat/ChatSdk';
import { getPlatformName, isWeb } from '@/platform/os';
import { ChatError } from './ChatError';
import { end, rememberAgent } from './chatConnection';
import { chatLogger } from './chatItems';
import type { ChatParticipant, UpdateInteractionRequest } from './endpoints';
import { interactionsApi } from './interactionsApi';
import { getIssuerAddresses } from './issuerAddresses';
import {
  AVAILABILITY_BANNERS,
  hearMessages,
  is1002ConnectionDownError,
  isCreditCardChatAvailable,
  makeIssuerItem,
} from './issuerMessages';
import { type ChatBanner, changeChat, getChat } from './supportChatSlice';

/*
 * The chat about the credit card, which its issuer runs. Like the other chats it lives in `supportChatSlice`;
 * the app's own back end only keeps a record of it.
 */

const BASE_CHAT_OPTIONS = {
  environment: config.CREDIT_CARD_CHAT_ENV,
  languageIndicator: 'en-US',
  platform: isWeb() ? 'website' : getPlatformName(),
  clientId: 'tamloGrovane',
};

type Line = {
  participant: ChatParticipant;
  client: ChatSdk;
  conversationId?: string;
  /** How long an agent takes. */
  wait?: ChatBanner;
  /** Closes the conversation and has the back end note it, once. The token stands for a session that is gone. */
  leave: (accessToken?: string) => Promise<void>;
};

let line: Line | undefined;

const isHeld = ({ contact_id }: ChatParticipant) =>
  getChat().participant?.contact_id === contact_id;

/** Connects the chat whose seat is held, or rejoins it. Done once messages can be sent. */
export async function connectToIssuer(chatReason?: string): Promise<void> {
  const { participant } = getChat();
  if (!participant) return;
  changeChat({ status: 'connecting' });
  const client = new ChatSdk(getIssuerAddresses());
  let noted: Promise<void> | undefined;
  const opened: Line = {
    participant,
    client,
    leave(accessToken) {
      // A sign-out breaks off all requests that are under way, and comes first.
      noted ??= Promise.resolve().then(() => noteEnd(opened, accessToken));
      client.disconnect();
      return noted;
    },
  };
  line = opened;
  const stopFollowing = leaveWithCustomer(opened);
  try {
    const { environment, languageIndicator } = BASE_CHAT_OPTIONS;
    const { authorizationToken } = await getAccess();
    const availability = await client.getAgentAvailability(
      environment,
      authorizationToken,
      languageIndicator,
    );
    if (!isCreditCardChatAvailable(availability)) throw new Error('No agent can be reached');
    if (!isHeld(participant)) return;
    opened.wait = AVAILABILITY_BANNERS[availability.agentAvailability];
    if (!participant.partner_interaction_id) changeChat({ banner: opened.wait });
    await converse(opened, chatReason);
  } catch (error) {
    chatLogger.error('Error initializing chat', { error });
    stopFollowing();
    if (isHeld(participant)) changeChat({ status: 'not_connected', banner: undefined });
    client.disconnect();
    throw new ChatError('startConnection');
  }
}

/** Both are asked for anew each time, and never logged. */
async function getAccess() {
  const accountId = selectCreditCardEnrollmentId(vantuStore.store.getState());
  if (!accountId) throw new Error('Account id not found');
  const { token } = await vantuStore.store
    .dispatch(
      haldenOnboardingApi.endpoints.getOSNAccessToken.initiate(
        { account_id: accountId },
        { subscribe: false, forceRefetch: true },
      ),
    )
    .unwrap();
  return { authorizationToken: token, accountId };
}

async function converse(opened: Line, chatReason?: string) {
  const { client, participant, leave } = opened;
  const { partner_interaction_id: conversationId } = participant;
  const access = await getAccess();
  await new Promise<void>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The issuer doesn’t answer')), ONE_MIN_IN_MS);
    client.connect({
      ...BASE_CHAT_OPTIONS,
      ...access,
      connectType: 'AGENT',
      chatReason,
      reConnectToExistingChat: conversationId !== undefined,
      ...(conversationId && { conversationId }),
      onConnected(id) {
        clearTimeout(timer);
        opened.conversationId = id;
        chatLogger.info('Credit card chat connected', { partnerConversationId: id });
        noteConnection(participant, id).then(resolve, reject);
      },
      onMessageReceived: (event) => isHeld(participant) && hear(event, opened),
      onDisconnected(error) {
        chatLogger.info('onDisconnected', { error });
        reject(error);
        // Given up before it held.
        if (!isHeld(participant) || getChat().status === 'not_connected') return;
        if (!is1002ConnectionDownError(error)) {
          if (getChat().status === 'subscribed') changeChat({ status: 'closed' });
          return;
        }
        if (getChat().status !== 'ended') finish();
        void leave();
      },
      onErrorReceived(error) {
        chatLogger.error('Credit Card Chat OnErrorReceived: ', { error });
        reject(error);
      },
    });
  });
}

/** The chat counts as connected once the app's own back end knows of the conversation, and so can find it. */
async function noteConnection(participant: ChatParticipant, id: string) {
  if (!isHeld(participant)) return;
  if (getChat().participant?.partner_interaction_id !== id) {
    const connected = { partner_interaction_id: id, state: 'CONNECTED' } as const;
    await retryAsync({
      fn: () => update({ interaction_id: participant.contact_id, ...connected }),
      maxRetryCount: 2,
      delayInMs: ONE_SEC_IN_MS,
    });
  }
  if (!isHeld(participant)) return;
  changeChat({ status: 'subscribed', participant: { ...participant, partner_interaction_id: id } });
  // Only people answer here, who may be told as much as one likes.
  void rememberAgent();
}

function hear(event: IssuerMessageEvent, { client, wait }: Line) {
  const { conversationId, fullConversation, actionType, messages } = event;
  chatLogger.info('Message received from credit card chat', {
    conversationId,
    fullConversation,
    actionType,
    messages: messages?.map(({ messageId, createdOn, sentBy }) => ({
      messageId,
      createdOn,
      sentBy,
    })),
  });
  if (actionType) {
    if (actionType !== 'AGENT_LEFT' && actionType !== 'AGENT_AUTO_DISCONNECT') return;
    finish();
    client.disconnect();
    return;
  }
  const { items, banner, isOnScreen, participant = {} } = getChat();
  const heard = hearMessages({ items, banner }, event, participant);
  const known = new Set(items.map(({ id }) => id));
  const isNews =
    !isOnScreen &&
    !fullConversation &&
    heard.items.some(({ id, side }) => side === 'left' && !known.has(id));
  changeChat({ ...heard, ...(isNews && { news: 'message' }) });
  // Whoever comes back may still be waiting.
  const isAnswered = heard.items.some(({ side }) => side === 'left');
  if (fullConversation && !isAnswered) changeChat({ banner: wait });
}

function finish() {
  changeChat({ banner: undefined });
  end('Credit card chat ended');
}

const noteEnd = ({ participant, conversationId }: Line, accessToken?: string) =>
  update({
    interaction_id: participant.contact_id,
    partner_interaction_id: conversationId,
    state: 'DISCONNECTED',
    accessToken,
  }).catch(() => {});

async function update(request: UpdateInteractionRequest & { accessToken?: string }) {
  const { error } = await vantuStore.store.dispatch(
    interactionsApi.endpoints.updateInteraction.initiate(request),
  );
  if (!error) return;
  chatLogger.error('Failed to update interaction for credit card chat', { error });
  throw error;
}

/** Throws while the chat isn't connected. The issuer doesn't repeat what the customer says. */
export function sendToIssuer(content: string) {
  const { status, participant, items } = getChat();
  const conversationId = participant?.partner_interaction_id;
  if (!conversationId || !line) throw new ChatError('sendMessage', 'Conversation ID not found');
  if (status !== 'subscribed') throw new ChatError('sendMessage', 'Chat is not connected');
  line.client.sendMessage(conversationId, content);
  const sent = makeIssuerItem({
    messageId: createUuid(),
    createdOn: new Date().toISOString(),
    sentBy: 'Customer',
    content,
  });
  changeChat({ items: [...items, sent] });
}

/** Ends the conversation, wherever the customer is. */
export const leaveIssuer = async () => line?.leave();

/**
 * Closes the conversation once the app no longer holds the chat. Whoever has signed out has no session left
 * to note that with, so the last one does it.
 */
function leaveWithCustomer({ participant, leave }: Line) {
  let session = dangerouslyGetSessionFromStore();
  const stop = vantuStore.store.subscribe(() => {
    const held = dangerouslyGetSessionFromStore();
    session = held ?? session;
    if (isHeld(participant)) return;
    stop();
    void leave(held ? undefined : session?.token.accessToken);
  });
  return stop;
}
