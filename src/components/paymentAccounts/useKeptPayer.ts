import { useState } from 'react';

/**
 * What was suggested to pay for something goes on doing so, whatever it holds by the time that the customer presses: no
 * other account pays unasked.
 * @param payment What it pays, by amount or name. Another payment gets a suggestion of its own.
 */
export function useKeptPayer(
  suggestedId: string | undefined,
  payment: string | number,
): string | undefined {
  const [kept, keep] = useState<{ id: string; payment: string | number }>();
  if (kept?.payment === payment) return kept.id;
  if (suggestedId) keep({ id: suggestedId, payment });
  return suggestedId;
}
