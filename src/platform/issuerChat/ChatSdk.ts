import { startHeartbeat } from '../heartbeat';

export type AgentAvailability = {
  agentAvailability: 'DIRECT' | 'DELAY' | 'EXTENDED_DELAY' | 'SYSTEM_OUTAGE';
  available: boolean;
};

export type IssuerMessage = {
  messageId: string;
  /** ISO date-time. */
  createdOn: string;
  /** "agent" in any letter case; whatever else is the customer. */
  sentBy: string;
  /** May hold HTML entities. */
  content: string;
};

export type IssuerMessageEvent = {
  conversationId: string;
  /** Whether these are all messages so far. */
  fullConversation?: boolean;
  /** Something that happened, such as "AGENT_LEFT". */
  actionType?: string;
  messages?: IssuerMessage[];
};

export type ChatSdkError = {
  errorType: string;
  errorinfo?: { errorCode?: number | string; errorMessage?: string };
};

type Who = {
  authorizationToken: string;
  accountId: string;
  environment: string;
  languageIndicator: string;
  platform: string;
  clientId: string;
};

export type ConnectOptions = Who & {
  connectType: string;
  chatReason?: string;
  reConnectToExistingChat: boolean;
  conversationId?: string;
  onConnected: (conversationId: string) => void;
  onMessageReceived: (event: IssuerMessageEvent) => void;
  /** Code 1002 says that the conversation is over, any other that its line is lost. */
  onDisconnected: (error: ChatSdkError) => void;
  onErrorReceived: (error: ChatSdkError) => void;
};

/** What the chat service sends. */
export type IssuerFrame =
  | { type: 'connected'; conversationId: string }
  | ({ type: 'messages' } & IssuerMessageEvent)
  | { type: 'refused'; code: number; message: string }
  | { type: 'heartbeat' }
  /** Nothing follows it. */
  | { type: 'over' };

/** What it takes; the first one says who connects. */
export type IssuerRequest =
  | ({ type: 'connect' } & Omit<ConnectOptions, `on${string}`>)
  | { type: 'message'; conversationId: string; content: string }
  /** Is answered by another one. */
  | { type: 'heartbeat' }
  | { type: 'disconnect' };

/** Where the card issuer's chat service is reached. */
export type IssuerAddresses = { webSocketURL: string; availabilityApiUrl: string };

const OVER: ChatSdkError = {
  errorType: 'WEBSOCKET_CLOSE_EVENT',
  errorinfo: { errorCode: 1002, errorMessage: 'The connection is down / unavailable' },
};

/** Speaks with the card issuer's chat service, through one line. Whoever loses it opens another. */
export class ChatSdk {
  #addresses: IssuerAddresses;
  #socket: WebSocket | undefined;
  #heartbeat: ReturnType<typeof startHeartbeat> | undefined;

  constructor(addresses: IssuerAddresses) {
    this.#addresses = addresses;
  }

  async getAgentAvailability(
    environment: string,
    authorizationToken: string,
    language: string,
  ): Promise<AgentAvailability> {
    const query = new URLSearchParams({ environment, language });
    const reply = await fetch(`${this.#addresses.availabilityApiUrl}?${query}`, {
      headers: { authorization: `Bearer ${authorizationToken}` },
    });
    if (!reply.ok) throw new Error(`Agent availability: ${reply.status}`);
    return reply.json();
  }

  /** The outcome comes through the callbacks. */
  connect(options: ConnectOptions): void {
    const { onConnected, onMessageReceived, onDisconnected, onErrorReceived, ...who } = options;
    const socket = new WebSocket(this.#addresses.webSocketURL);
    this.#socket = socket;
    const lose = (errorCode?: number, errorMessage?: string) => {
      this.hangUp();
      const errorinfo = { errorCode, errorMessage };
      onDisconnected({ errorType: 'WEBSOCKET_CLOSE_EVENT', errorinfo });
    };
    socket.onopen = () => {
      this.#send({ type: 'connect', ...who });
      this.#heartbeat = startHeartbeat({
        everyMs: 10_000,
        beat: () => this.#send({ type: 'heartbeat' }),
        onSilence: lose,
      });
    };
    socket.onmessage = ({ data }) => {
      this.#heartbeat?.hear();
      const frame: IssuerFrame = JSON.parse(String(data));
      if (frame.type === 'connected') {
        onConnected(frame.conversationId);
      } else if (frame.type === 'messages') {
        onMessageReceived(frame);
      } else if (frame.type === 'refused') {
        const errorinfo = { errorCode: frame.code, errorMessage: frame.message };
        onErrorReceived({ errorType: 'REFUSED', errorinfo });
      } else if (frame.type === 'over') {
        this.hangUp();
        onDisconnected(OVER);
      }
    };
    socket.onclose = ({ code, reason }) => lose(code, reason);
  }

  /** Throws while there is no line. */
  sendMessage(conversationId: string, content: string): void {
    if (this.#socket?.readyState !== WebSocket.OPEN) throw new Error('There is no connection');
    this.#send({ type: 'message', conversationId, content });
  }

  /** Ends the conversation for both sides. */
  disconnect(): void {
    if (this.#socket?.readyState === WebSocket.OPEN) this.#send({ type: 'disconnect' });
    this.hangUp();
  }

  /** Gives up the line. The conversation waits for another one. */
  hangUp(): void {
    const socket = this.#socket;
    if (!socket) return;
    this.#socket = undefined;
    this.#heartbeat?.stop();
    socket.onclose = socket.onmessage = socket.onopen = null;
    socket.close();
  }

  #send(request: IssuerRequest) {
    this.#socket?.send(JSON.stringify(request));
  }
}
