import { createUuid } from '@/platform/createUuid';
import type {
  CardFieldName,
  CardSubmission,
  CardVaultBackEnd,
  CardVaultReply,
} from './cardVaultTypes';

type StandInField = { backEnd: CardVaultBackEnd; name: CardFieldName; read: () => string };

/** In the order in which they were mounted. */
const fields = new Set<StandInField>();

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

/** Lets a field be read when its form is sent, and at no other time. */
export function addStandInField(field: StandInField): () => void {
  fields.add(field);
  return () => void fields.delete(field);
}

/** Of two screens with the same fields, the later one counts. */
const readStandInFields = (backEnd: CardVaultBackEnd): Record<string, string> =>
  Object.fromEntries(
    Array.from(fields)
      .filter((field) => field.backEnd === backEnd)
      .map(({ name, read }) => [name, read()]),
  );
