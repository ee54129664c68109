import { createUuid } from '@/platform/uuid/createUuid';
import type { CardSubmission, CardVaultBackEnd, CardVaultReply } from './cardVaultTypes';
import { readStandInFields } from './standInFields';

export async function submitToStandIn(
  backEnd: CardVaultBackEnd,
  { accessToken, routeId, path, body, appVersion }: CardSubmission,
  address: string,
): Promise<CardVaultReply> {
  const requestId = createUuid();
  const reply = await fetch(`${address}${path}`, {
    method: 'POST',
    headers: {
      authorization: `Bearer ${accessToken}`,
      'content-type': 'application/json',
      'x-request-id': requestId,
      'x-vault-route': routeId,
      'x-vantu-client-version': appVersion,
    },
    body: JSON.stringify({ ...body, ...readStandInFields(backEnd) }),
  });
  const text = await reply.text();
  return { code: reply.status, requestId, ...(reply.ok ? { body: text } : { error: text }) };
}
