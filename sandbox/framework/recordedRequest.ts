import { bearerTokenOf, tokenIdOf } from '../services/identity/accessToken.ts';

export type RecordedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  headers: Record<string, string>;
  /** Tells access tokens apart without giving them away. */
  tokenId?: string;
  /** Absent until the request is answered. */
  status?: number;
};

const SECRET_HEADERS = ['authorization', 'cookie'];
const SECRET_FIELDS = [
  'otp',
  'passcode',
  'password',
  'refresh_token',
  'token',
  'ownership_token',
  'email_ownership_token',
  'reset_token',
  'session_token',
  'ssn',
  'last4_tin',
  'CARD_NUMBER',
  'CARD_EXPIRY',
  'CARD_CVC',
];

export function recordRequest(request: Request, body: unknown): RecordedRequest {
  const url = new URL(request.url);
  return {
    method: request.method,
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    body: hideSecrets(body),
    headers: Object.fromEntries(
      [...request.headers].filter(([name]) => !SECRET_HEADERS.includes(name)),
    ),
    tokenId: tokenIdOf(bearerTokenOf(request.headers)),
  };
}

function hideSecrets(body: unknown): unknown {
  if (typeof body !== 'object' || body === null || Array.isArray(body)) return body;
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) => [
      name,
      SECRET_FIELDS.includes(name) && value !== '' ? '(hidden)' : value,
    ]),
  );
}
