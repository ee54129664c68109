type ChatErrorType =
  'initialize' | 'initializeParticipant' | 'startConnection' | 'startSocket' | 'sendMessage';

/** What went wrong in a chat, by the step that failed. */
export class ChatError extends Error {
  type: ChatErrorType;
  status?: number;

  constructor(type: ChatErrorType, message?: string, status?: number) {
    super(message);
    this.name = 'ChatError';
    this.type = type;
    this.status = status;
  }
}
