import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type ChatConnection,
  LONGEST_MESSAGE,
  type TranscriptPage,
} from '../../../src/domain/supportChat/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { type Call, openPost, type Route } from '../../framework/route.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import type { Service } from '../../framework/service.ts';
import { answer } from './agent.ts';
import { type Conversation, toTranscriptItem } from './Conversation.ts';
import { openChatSocket, socketUrlOf } from './chatSockets.ts';
import { chatsOf } from './chats.ts';
import { supportPage, uploads } from './payLaterChat.ts';

const bearerOf = ({ headers }: { headers: Headers }) => headers.get('x-amz-bearer');

const chatBy = (state: SandboxState, isIt: (chat: Conversation) => boolean) => {
  const chat = chatsOf(state).find((one) => one.isOpen && isIt(one));
  if (!chat) throw typeError(403, 'AccessDeniedException');
  return chat;
};

/** A request of somebody who is connected. */
const connected = <Body, Reply = void>(
  path: string,
  work: (chat: Conversation, body: Body) => Reply,
): Route =>
  openPost<Body, Reply>(path, (call: Call<Body>) =>
    work(
      chatBy(call.state, ({ connectionToken }) => connectionToken === bearerOf(call)),
      call.body,
    ),
  );

/** The contact centre's side for those who take part in a chat. */
export const participants: Service = {
  at: STAND_IN_PATHS.CHAT,
  openSocket: openChatSocket,
  routes: [
    openPost<undefined, ChatConnection>('/participant/connection', (call) => {
      const chat = chatBy(
        call.state,
        ({ participantToken }) => participantToken === bearerOf(call),
      );
      return {
        Websocket: { Url: socketUrlOf(chat, call.headers) },
        ConnectionCredentials: { ConnectionToken: chat.connectionToken },
      };
    }),
    connected<{ MaxResults: number; NextToken?: string }, TranscriptPage>(
      '/participant/transcript',
      (chat, { MaxResults, NextToken }) => {
        const { entries, nextToken } = chat.page(MaxResults, NextToken);
        return {
          Transcript: entries.map((entry) => toTranscriptItem(entry, chat)),
          NextToken: nextToken,
        };
      },
    ),
    connected('/participant/event', () => {}),
    connected<{ Content: string; ClientToken: string }>(
      '/participant/message',
      (chat, { Content, ClientToken }) => {
        if (Content.length > LONGEST_MESSAGE) throw typeError(400, 'ValidationException');
        if (!chat.isFirst(ClientToken)) return;
        chat.add('CUSTOMER', { kind: 'text', text: Content });
        answer(chat, Content);
      },
    ),
    connected('/participant/disconnect', (chat) => chat.add('SYSTEM', { kind: 'ended' })),
    supportPage,
    uploads,
  ],
};
