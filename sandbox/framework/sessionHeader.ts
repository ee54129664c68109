/** Names the state that a request is for. */
export const SESSION_HEADER = 'x-sandbox-session';
