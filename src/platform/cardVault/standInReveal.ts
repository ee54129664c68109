import type { CardReveal, RevealReply } from './cardReveal';

type CardData = { pan: string; expiry: string; cvc: string };

const NOTHING: CardData = { pan: '', expiry: '', cvc: '' };

/** Plays the vault's labels: only they read what was revealed. */
export const standInReveal = {
  data: NOTHING,
  readers: new Set<() => void>(),
  copyListeners: new Set<() => void>(),
  subscribe: (reader: () => void) => listen(standInReveal.readers, reader),
  onCopied: (listener: () => void) => listen(standInReveal.copyListeners, listener),
};

function listen(listeners: Set<() => void>, listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export async function revealByStandIn(
  { accessToken, path, appVersion }: CardReveal,
  address: string,
): Promise<RevealReply> {
  const reply = await fetch(`${address}${path}`, {
    method: 'POST',
    headers: {
      authorization: `Bearer ${accessToken}`,
      'content-type': 'application/json',
      'x-vantu-client-version': appVersion,
    },
    body: '{}',
  });
  if (reply.ok) {
    standInReveal.data = { ...NOTHING, ...(await reply.json()) };
    for (const reader of standInReveal.readers) reader();
  }
  return { code: reply.status };
}
