import { errors, type Locator } from '@playwright/test';
import type { StandIn } from './StandIn.ts';

/**
 * Ends the faults and presses `retry`, unless the app is quicker: it reads anew by itself what has failed when
 * another of its pages asks for the same. Such a reading can still fail, if it left before the faults ended, and
 * brings `retry` back: it counts as gone only after a while.
 */
export async function tryAgain(standIn: StandIn, retry: Locator) {
  await retry.waitFor();
  await standIn.endFaults();
  await retry.click({ timeout: 5000 }).catch((error) => {
    if (!(error instanceof errors.TimeoutError)) throw error;
  });
}
