import { randomUUID } from 'node:crypto';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  LONGEST_MESSAGE,
  PAY_LATER_CHAT_PATHS,
  type PayLaterTranscriptPage,
  type SupportActionReply,
  type SupportActionRequest,
} from '../../../src/domain/supportChat/endpoints.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { asPartner } from '../../framework/partnersHosts.ts';
import { practicePage } from '../../framework/practicePage.ts';
import { type CustomerCall, get, openGet, post, type Route } from '../../framework/route.ts';
import { answer, callAgent } from './agent.ts';
import { toPayLaterMessage } from './Conversation.ts';
import { chatsOf } from './chats.ts';

const SUPPORT_PAGE = '/support-page';
const DONE = '/support-page/done';

const hostOf = (headers: Headers) => `http://${headers.get('host')}${STAND_IN_PATHS.CHAT}`;

function anyChatOf({ state, customer, params }: CustomerCall<never> | CustomerCall) {
  const chat = chatsOf(state).find((one) => one.id === params.interactionId);
  if (chat?.customer !== customer || !chat) throw notFound('INTERACTION_NOT_FOUND');
  return chat;
}

function chatOf(call: CustomerCall<never> | CustomerCall) {
  const chat = anyChatOf(call);
  if (!chat.isOpen) throw notFound('INTERACTION_NOT_FOUND');
  return chat;
}

/** The chat about purchases, below the customer service's address. */
export const payLaterChatRoutes: Route[] = [
  get<PayLaterTranscriptPage>(PAY_LATER_CHAT_PATHS.MESSAGES, (call) => {
    const { limit, pagination_token } = call.query;
    const { entries, nextToken } = anyChatOf(call).page(Number(limit), pagination_token);
    return { messages: entries.map(toPayLaterMessage), pagination_token: nextToken };
  }),
  post<{ content: string }>(PAY_LATER_CHAT_PATHS.MESSAGES, (call) => {
    const chat = chatOf(call as CustomerCall<never>);
    if (call.body.content.length > LONGEST_MESSAGE) throw typeError(400, 'MESSAGE_TOO_LONG');
    chat.add('CUSTOMER', { kind: 'text', text: call.body.content });
    answer(chat, call.body.content);
  }),
  post(PAY_LATER_CHAT_PATHS.ESCALATION, (call) => callAgent(chatOf(call as CustomerCall<never>))),
  post<unknown, { widget_url: string }>(PAY_LATER_CHAT_PATHS.CHAT_URL, ({ headers }) => ({
    widget_url: `${hostOf(headers)}${SUPPORT_PAGE}`,
  })),
  post<SupportActionRequest, SupportActionReply>(
    PAY_LATER_CHAT_PATHS.SUPPORT_ACTIONS,
    ({ headers }) => ({
      url: `${hostOf(headers)}${SUPPORT_PAGE}`,
      redirect_url: `${hostOf(headers)}${DONE}`,
    }),
  ),
  post<unknown, { upload_url: string }>(PAY_LATER_CHAT_PATHS.UPLOADS, (call) => {
    const attachmentId = randomUUID();
    const chat = chatOf(call as CustomerCall<never>);
    chat.add('CUSTOMER', { kind: 'attachment', attachmentId, state: 'IN_PROGRESS' });
    const address = `${hostOf(call.headers)}/uploads/${chat.id}/${attachmentId}`;
    return { upload_url: asPartner(address) };
  }),
];

/** Takes a file from whoever knows its address. */
export const uploads: Route = {
  method: 'PUT',
  path: '/uploads/:interactionId/:attachmentId',
  open: true,
  answer({ state, params }) {
    const chat = chatsOf(state).find(({ id }) => id === params.interactionId);
    const { attachmentId } = params;
    if (!chat || !attachmentId) throw notFound();
    chat.add('CUSTOMER', { kind: 'attachment', attachmentId, state: 'UPLOADED' });
  },
};

const TITLE = 'Tell us about your purchase';

export const supportPage = openGet(
  SUPPORT_PAGE,
  practicePage({
    title: TITLE,
    body: `<main><h1>${TITLE}</h1><p>Here the lender asks what is wrong with it.</p></main>
      <button id="pass">Send</button>`,
    script: `document.getElementById('pass').onclick = () => {
      const message = JSON.stringify({ event: 'done', redirectUrl: location.origin + '${STAND_IN_PATHS.CHAT}${DONE}' });
      (window.ReactNativeWebView ?? parent).postMessage(message, '*');
    };`,
  }),
);
