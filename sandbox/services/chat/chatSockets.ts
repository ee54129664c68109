import type { WebSocket } from 'ws';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { isPayLaterChatType } from '../../../src/domain/supportChat/chatTypes.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { SESSION_HEADER } from '../../framework/sessionHeader.ts';
import { type Conversation, toPayLaterMessage, toTranscriptItem } from './Conversation.ts';
import { chatsOf } from './chats.ts';

/** A browser's sockets send no headers, so their address says whose state is meant. */
export function socketUrlOf(chat: Conversation, headers: Headers) {
  const url = new URL(`ws://${headers.get('host')}${STAND_IN_PATHS.CHAT}/socket`);
  url.searchParams.set('chat', chat.connectionToken);
  url.searchParams.set('session', headers.get(SESSION_HEADER) ?? '');
  return url.href;
}

/** Speaks as the contact centre's socket, or as that of the pay-later service, whose topics are shorter. */
export function openChatSocket(socket: WebSocket, state: SandboxState, query: URLSearchParams) {
  const chat = chatsOf(state).find((one) => one.connectionToken === query.get('chat'));
  if (!chat?.isOpen) return socket.close();
  const isPayLater = isPayLaterChatType(chat.productType);
  const at = isPayLater ? '' : 'aws/';
  const send = (frame: object) => socket.send(JSON.stringify(frame));
  let isFollowed = false;
  socket.on('message', (data) => {
    const { topic } = JSON.parse(String(data));
    if (topic === `${at}heartbeat`) send({ topic });
    if (topic !== `${at}subscribe`) return;
    chat.state = 'CONNECTED';
    send({ topic, content: { status: 'success', topics: [`${at}chat`] } });
    if (isFollowed) return;
    isFollowed = true;
    chat.follow(socket, (entry) => {
      // Only the contact centre repeats what the customer says.
      if (isPayLater && entry.kind === 'text' && entry.role === 'CUSTOMER') return;
      const content = isPayLater
        ? toPayLaterMessage(entry)
        : JSON.stringify(toTranscriptItem(entry, chat));
      send({ topic: `${at}chat`, content });
    });
  });
}
