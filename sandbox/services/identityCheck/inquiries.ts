/*
 * Keeps the identity checks of a sandbox by id, each with a session token and the callback that
 * takes the result. Preparing one hands out id and token; finding it again needs both.
 */
import { randomUUID } from 'node:crypto';
import type { IdentityVerificationReply } from '@/core/identityCheck/endpoints';
import { notFound } from '../../framework/ApiError.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';

type Inquiry = { sessionToken: string; decide: (isPassed: boolean) => void };

const inquiriesOf = perState(() => new Map<string, Inquiry>());

/** Prepares an identity check; `decide` learns how it went. */
export function prepareInquiry(
  state: SandboxState,
  decide: Inquiry['decide'],
): IdentityVerificationReply {
  const inquiryId = `inq_${randomUUID()}`;
  const sessionToken = randomUUID();
  inquiriesOf(state).set(inquiryId, { sessionToken, decide });
  return { persona_inquiry_id: inquiryId, persona_session_token: sessionToken };
}

export function inquiryOf(state: SandboxState, id: string | undefined, sessionToken?: string) {
  const inquiry = inquiriesOf(state).get(id ?? '');
  // A wrong session token is answered just like an unknown id, so the reply doesn't tell which ids
  // exist.
  if (!inquiry || inquiry.sessionToken !== sessionToken) throw notFound('INQUIRY_NOT_FOUND');
  return inquiry;
}
