import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { SCOPES } from '../../../src/core/session/claims.ts';
import { isPayLaterChatType } from '../../../src/domain/supportChat/chatTypes.ts';
import {
  type ChatParticipant,
  type CreateInteractionRequest,
  INTERACTIONS_URL,
  type Interaction,
  type UpdateInteractionRequest,
} from '../../../src/domain/supportChat/endpoints.ts';
import { ApiError, notFound } from '../../framework/ApiError.ts';
import { get, openPost, put } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { bearerTokenOf, readAccessToken } from '../identity/accessToken.ts';
import { greet } from './agent.ts';
import { Conversation } from './Conversation.ts';
import { AGENT_CONNECTED, AGENT_WAITING } from './cardIssuer.ts';
import { socketUrlOf } from './chatSockets.ts';
import { chatsOf, latestChatOf } from './chats.ts';

/** Where chats begin. Whoever can't sign in may ask for help, too. */
export const interactions: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${INTERACTIONS_URL}`,
  mayLack: ['product_id', 'cc_agent_connected_message', 'cc_agent_waiting_message'],
  routes: [
    get<Interaction>('/latest', ({ state, customer, query }) => {
      const chat = latestChatOf(chatsOf(state), customer);
      const startedAt = chat?.entries[0]?.at ?? '';
      if (!chat || startedAt < (query.from ?? '')) {
        throw new ApiError(404, { message: 'INTERACTION_NOT_FOUND' });
      }
      return {
        state: chat.knownState,
        product_type: chat.productType,
        product_id: chat.productId,
        connected_to_agent_timestamp: chat.agentJoinedAt,
      };
    }),

    openPost<CreateInteractionRequest, ChatParticipant>('/', async ({ state, body, headers }) => {
      const token = bearerTokenOf(headers);
      const access = token ? await readAccessToken(state, token) : undefined;
      // Whoever has only proven a phone number doesn't see what the account's owner has said.
      const isSignedIn = access?.scopes.includes(SCOPES.ACCOUNT_READY);
      const customer = isSignedIn ? access?.grant.customer : undefined;
      const chats = chatsOf(state);
      const { product_type: productType, product_id: productId } = body;
      const isPayLater = isPayLaterChatType(productType);
      let chat = customer && latestChatOf(chats, customer);
      if (!chat || chat.knownState === 'DISCONNECTED') {
        const { display_name: displayName } = body;
        chat = new Conversation({
          clock: state.clock,
          customer,
          productType,
          productId,
          displayName,
        });
        chats.push(chat);
        // The card's issuer speaks for itself.
        if (productType !== 'CREDIT_CARD') greet(chat, isPayLater);
      }
      return {
        contact_id: chat.id,
        product_type: chat.productType,
        product_id: chat.productId,
        is_requested_product_type: productType !== undefined && chat.productType === productType,
        ...(isPayLaterChatType(chat.productType)
          ? { websocket_url: socketUrlOf(chat, headers) }
          : { participant_token: chat.participantToken }),
        partner_interaction_id: chat.partnerInteractionId,
        cc_agent_waiting_message: AGENT_WAITING,
        cc_agent_connected_message: AGENT_CONNECTED,
      };
    }),

    put<Omit<UpdateInteractionRequest, 'interaction_id'>>(
      '/:id',
      ({ state, customer, params, body }) => {
        const chat = chatsOf(state).find((one) => one.id === params.id);
        if (chat?.customer !== customer || !chat) throw notFound('INTERACTION_NOT_FOUND');
        if (body.partner_interaction_id) chat.partnerInteractionId = body.partner_interaction_id;
        if (body.state === 'DISCONNECTED') {
          chat.add('SYSTEM', { kind: 'ended' });
          chat.endIsKnownAt = 0;
        } else chat.state = body.state;
      },
    ),
  ],
};
