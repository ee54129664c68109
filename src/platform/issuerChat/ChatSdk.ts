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
  /** Comes again whenever a lost connection is back. */
  onConnected: (conversationId: string) => void;
  onMessageReceived: (event: IssuerMessageEvent) => void;
  /** Code 1002 says that the conversation is over, any other that its line is lost for now. */
  onDisconnected: (error: ChatSdkError) => void;
  onErrorReceived: (error: ChatSdkError) => void;
};

/** What the chat service sends. */
export type IssuerFrame =
  | { type: 'connected'; conversationId: string }
  | ({ type: 'messages' } & IssuerMessageEvent)
  | { type: 'refused'; code: number; message: string }
  /** Nothing follows it. */
  | { type: 'over' };

/** What it takes; the first one says who connects. */
export type IssuerRequest =
  | ({ type: 'connect' } & Omit<ConnectOptions, `on${string}`>)
  | { type: 'message'; conversationId: string; content: string }
  | { type: 'disconnect' };

/** Where the card issuer's chat service is reached. */
export type IssuerAddresses = { webSocketURL: string; availabilityApiUrl: string };

const OVER: ChatSdkError = {
  errorType: 'WEBSOCKET_CLOSE_EVENT',
  errorinfo: { errorCode: 1002, errorMessage: 'The connection is down / unavailable' },
};

const PAUSE_MS = 2000;

/** Speaks with the card issuer's chat service, in one conversation. */
export class ChatSdk {
  #addresses: IssuerAddresses;
  #socket: WebSocket | undefined;
  #reopening: ReturnType<typeof setTimeout> | undefined;
  #finish = () => {};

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
    let { conversationId } = who;
    const socket = new WebSocket(this.#addresses.webSocketURL);
    this.#socket = socket;
    const finish = () => {
      this.#finish = () => {};
      clearTimeout(this.#reopening);
      socket.onclose = socket.onmessage = socket.onopen = null;
      socket.close();
      this.#socket = undefined;
      onDisconnected(OVER);
    };
    this.#finish = finish;

    socket.onopen = () => this.#send({ type: 'connect', ...who });
    socket.onmessage = ({ data }) => {
      const frame: IssuerFrame = JSON.parse(String(data));
      if (frame.type === 'connected') {
        conversationId = frame.conversationId;
        onConnected(conversationId);
      } else if (frame.type === 'messages') {
        onMessageReceived(frame);
      } else if (frame.type === 'refused') {
        const errorinfo = { errorCode: frame.code, errorMessage: frame.message };
        onErrorReceived({ errorType: 'REFUSED', errorinfo });
      } else finish();
    };
    socket.onclose = ({ code, reason }) => {
      const errorinfo = { errorCode: code, errorMessage: reason };
      onDisconnected({ errorType: 'WEBSOCKET_CLOSE_EVENT', errorinfo });
      // A line that never held is the caller's to try again.
      if (!conversationId) return;
      const again = { ...options, reConnectToExistingChat: true, conversationId };
      this.#reopening = setTimeout(() => this.connect(again), PAUSE_MS);
    };
  }

  /** Throws while there is no line. */
  sendMessage(conversationId: string, content: string): void {
    if (this.#socket?.readyState !== WebSocket.OPEN) throw new Error('There is no connection');
    this.#send({ type: 'message', conversationId, content });
  }

  /** Ends the conversation for both sides. */
  disconnect(onDone: () => void = () => {}): void {
    if (this.#socket?.readyState === WebSocket.OPEN) this.#send({ type: 'disconnect' });
    this.#finish();
    onDone();
  }

  #send(request: IssuerRequest) {
    this.#socket?.send(JSON.stringify(request));
  }
}
