import { delay } from '@/core/time/delay';
import type { VantuToVantuStatus } from '@/domain/banking/commands/VantuToVantuStatus';
import { outcomeOfStatus, type PaymentOutcome } from './outcomeOfStatus';

/** Before each read. */
const PAUSES_MS = [0, 500, 1000, 1500, 2000];

/** Follows a payment until it is sent or has failed, else tells where it stood last. */
export async function awaitOutcome(
  read: () => Promise<VantuToVantuStatus | undefined>,
  known?: VantuToVantuStatus,
): Promise<PaymentOutcome> {
  let outcome = outcomeOfStatus(known);
  for (const pause of PAUSES_MS) {
    if (outcome === 'sent' || outcome === 'failed') break;
    await delay(pause);
    outcome = outcomeOfStatus(await read());
  }
  return outcome;
}
