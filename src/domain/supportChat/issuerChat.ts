import { selectCreditCardEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { logFailure } from '@/core/logger/logFailure';
import { dangerouslyGetSessionFromStore } from '@/core/session/heldSession';
import { config } from '@/core/settings/config';
import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { waitAtMost } from '@/core/time/delay';
import { retryAsync } from '@/core/time/retryAsync';
import { ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import { createUuid } from '@/platform/createUuid';
import { ChatSdk, type IssuerMessageEvent } from '@/platform/issuerChat/ChatSdk';
import { getPlatformName, isWeb } from '@/platform/os';
import { ChatError } from './ChatError';
import type { ChatService, LineRequest } from './ChatService';
import { chatLogger } from './chatItems';
import { end, isGoingOn, isHeld, rememberAgent } from './chatLife';
import { tellOfNews } from './chatTranscript';
import type { ChatParticipant } from './endpoints';
import { interactionsApi, noteEnd } from './interactionsApi';
import { getIssuerAddresses } from './issuerAddresses';
import {
  AVAILABILITY_BANNERS,
  doubtLatest,
  hearMessages,
  is1002ConnectionDownError,
  isCreditCardChatAvailable,
  isUnknownConversation,
  makeIssuerItem,
} from './issuerMessages';
import { type ChatBanner, changeChat, getChat } from './supportChatSlice';

const BASE_CHAT_OPTIONS = {
  environment: config.CREDIT_CARD_CHAT_ENV,
  languageIndicator: 'en-US',
  platform: isWeb() ? 'website' : getPlatformName(),
  clientId: 'tamloGrovane',
};

const logNoAgent = logFailure(chatLogger, 'CreditCard: Error checking agent availability');
const logNotConnected = logFailure(chatLogger, 'Error initializing chat');
const NOT_AN_END =
  'Ignoring WS close error code as it is not 1002 -- not a disconnect function expected error';

let client: ChatSdk | undefined;
/** The back end's word that the last chat is over. */
let endNoted: Promise<unknown> = Promise.resolve();

/** The chat about the credit card, which its issuer runs. The app's own back end only keeps a record of it. */
export const issuer: ChatService = {
  async open(request) {
    const { participant, isAgain } = request;
    const opened = new ChatSdk(getIssuerAddresses());
    client = opened;
    const stopFollowing = isAgain ? () => {} : noteEndOf(participant);
    // Whoever comes back to a conversation has their agent, though nobody else may be free.
    const onNoAgent = participant.partner_interaction_id ? () => undefined : logNoAgent;
    try {
      const wait = isAgain ? undefined : await findAgent(opened).catch(onNoAgent);
      const conversation = converse(opened, request, wait).catch(logNotConnected);
      const id = await waitAtMost(ONE_MIN_IN_MS, conversation);
      if (id === undefined) throw new Error('The issuer doesn’t answer');
      if (!id) opened.hangUp();
      if (!isGoingOn(participant)) return { close: () => opened.disconnect() };
      if (!id) {
        changeChat({ items: doubtLatest(getChat().items) });
        return undefined;
      }
      const noted = { ...participant, partner_interaction_id: id };
      changeChat({ status: 'subscribed', participant: noted });
      // Only people answer here, who may be told as much as one likes.
      void rememberAgent();
    } catch (error) {
      if (participant.partner_interaction_id) {
        stopFollowing();
        opened.hangUp();
        throw error;
      }
      // A conversation that nobody has noted can't be found again, and left open it would keep all other help away.
      opened.disconnect();
      throw new ChatError('startConnection');
    }
    return { close: (isChatOver) => (isChatOver ? opened.disconnect() : opened.hangUp()) };
  },

  /** The issuer doesn't repeat what the customer says. */
  async send(content) {
    const { status, participant, items } = getChat();
    const conversationId = participant?.partner_interaction_id;
    if (!conversationId) throw new ChatError('sendMessage', 'Conversation ID not found');
    if (status !== 'subscribed') throw new ChatError('sendMessage', 'Chat is not connected');
    client?.sendMessage(conversationId, content);
    const sent = makeIssuerItem({
      messageId: createUuid(),
      createdOn: new Date().toISOString(),
      sentBy: 'Customer',
      content,
    });
    changeChat({ items: [...items, sent] });
  },

  end: () => endNoted,
  isLeftOpen: true,
};

/** Says how long an agent takes. */
async function findAgent(opened: ChatSdk): Promise<ChatBanner | undefined> {
  const { environment, languageIndicator } = BASE_CHAT_OPTIONS;
  const { authorizationToken } = await getAccess();
  const availability = await waitAtMost(
    ONE_MIN_IN_MS,
    opened.getAgentAvailability(environment, authorizationToken, languageIndicator),
  );
  if (!availability || !isCreditCardChatAvailable(availability)) {
    throw new Error('No agent can be reached');
  }
  return AVAILABILITY_BANNERS[availability.agentAvailability];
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

/** Gives the conversation's id once messages can be sent, and none when it is over that was to go on. */
async function converse(opened: ChatSdk, request: LineRequest, wait?: ChatBanner) {
  const { participant, reason: chatReason, onLost } = request;
  const { partner_interaction_id: conversationId } = participant;
  chatLogger.info(
    conversationId
      ? 'Partner conversation ID found for credit card chat connection. Reconnecting'
      : 'No partner conversation ID found for credit card chat connection. Starting new chat',
    { conversationId },
  );
  const access = await getAccess();
  if (!isHeld(participant)) return '';
  if (!conversationId) changeChat({ banner: wait });
  return new Promise<string>((resolve, reject) => {
    opened.connect({
      ...BASE_CHAT_OPTIONS,
      ...access,
      connectType: 'AGENT',
      chatReason,
      reConnectToExistingChat: conversationId !== undefined,
      ...(conversationId && { conversationId }),
      onConnected(id) {
        chatLogger.info('Credit card chat connected', { partnerConversationId: id });
        noteConnection(participant, id).then(() => resolve(id), reject);
      },
      onMessageReceived: (event) => isHeld(participant) && hear(event, opened, wait),
      onDisconnected(error) {
        const isOver = is1002ConnectionDownError(error);
        const logText = isOver ? 'Credit card chat on disconnect start' : NOT_AN_END;
        chatLogger.info(`onDisconnected - ${logText}`, { error });
        reject(error);
        if (!isHeld(participant)) return;
        if (isOver) end('Credit card chat ended');
        else if (getChat().status === 'subscribed') onLost('Credit card chat lost');
      },
      onErrorReceived(error) {
        chatLogger.error('Credit Card Chat OnErrorReceived: ', { error });
        // The token is a new one, so it's the conversation that isn't known any more.
        if (conversationId && isUnknownConversation(error)) resolve('');
        else reject(error);
      },
    });
  });
}

/** The chat counts as connected once the app's own back end knows of the conversation, and so can find it. */
async function noteConnection(participant: ChatParticipant, id: string) {
  if (!isHeld(participant) || participant.partner_interaction_id === id) return;
  await retryAsync({
    fn: () =>
      vantuStore.store
        .dispatch(
          interactionsApi.endpoints.updateInteraction.initiate({
            interaction_id: participant.contact_id,
            partner_interaction_id: id,
            state: 'CONNECTED',
          }),
        )
        .unwrap(),
    maxRetryCount: 2,
    delayInMs: ONE_SEC_IN_MS,
  });
}

function hear(event: IssuerMessageEvent, opened: ChatSdk, wait?: ChatBanner) {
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
  if (actionType) chatLogger.info('Received action type', { actionType });
  if (actionType === 'AGENT_LEFT' || actionType === 'AGENT_AUTO_DISCONNECT') {
    return end('Credit card chat ended');
  }
  if (actionType || !messages) return;
  const { items, banner = fullConversation ? wait : undefined, participant = {} } = getChat();
  const { unheard, ...heard } = hearMessages({ items, banner }, event, participant);
  changeChat(heard);
  tellOfNews(new Set(items.map(({ id }) => id)));
  for (const text of unheard) opened.sendMessage(conversationId, text);
}

/**
 * Has the back end note the end of a chat, once, however it came about. Whoever has signed out has no session
 * left to do that with, so the last one does it. Gives what stops this.
 */
function noteEndOf(participant: ChatParticipant) {
  let session = dangerouslyGetSessionFromStore();
  let latest = participant;
  const stop = vantuStore.store.subscribe(() => {
    const heldSession = dangerouslyGetSessionFromStore();
    // A covered page keeps none, and the end is noted when it's uncovered.
    session = selectIsPageCovered(vantuStore.store.getState())
      ? undefined
      : (heldSession ?? session);
    if (isGoingOn(participant)) {
      latest = getChat().participant ?? latest;
      return;
    }
    stop();
    const { partner_interaction_id: conversationId } = latest;
    chatLogger.info('Disconnecting credit card chat', { conversationId });
    // A sign-out breaks off all requests that are under way, and comes first.
    endNoted = Promise.resolve()
      .then(() => noteEnd(latest, heldSession ? undefined : session?.token.accessToken))
      .catch((error) =>
        chatLogger.error('Failed to update interaction for credit card chat', { error }),
      );
  });
  return stop;
}
