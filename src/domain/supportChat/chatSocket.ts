import { startHeartbeat } from '@/platform/heartbeat';
import { HEARTBEAT_INTERVAL_MS } from './constants';

export type ChatTopics = { chat: string; subscribe: string; heartbeat: string };

type Options = {
  url: string;
  topics: ChatTopics;
  /** Gets what the socket delivers as it comes, heartbeats' answers included. */
  onMessage: (text: string) => void;
  /** The socket has ended by itself, or has fallen silent. */
  onLost: () => void;
};

export type ChatSocket = { close: () => void };

/** Opens a chat's socket, subscribes to the chat and keeps the connection awake. */
export function openChatSocket({ url, topics, onMessage, onLost }: Options): ChatSocket {
  const socket = new WebSocket(url);
  const send = (topic: string, content?: object) => socket.send(JSON.stringify({ topic, content }));
  let heartbeat: ReturnType<typeof startHeartbeat> | undefined;

  const close = () => {
    heartbeat?.stop();
    socket.onopen = socket.onmessage = socket.onclose = null;
    socket.close();
  };
  const lose = () => {
    close();
    onLost();
  };

  socket.onopen = () => {
    send(topics.subscribe, { topics: [topics.chat] });
    heartbeat = startHeartbeat({
      everyMs: HEARTBEAT_INTERVAL_MS,
      beat: () => send(topics.heartbeat),
      onSilence: lose,
    });
  };
  socket.onmessage = ({ data }) => {
    heartbeat?.hear();
    onMessage(String(data));
  };
  socket.onclose = lose;
  return { close };
}
