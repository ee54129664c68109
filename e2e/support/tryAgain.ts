import { expect, type Locator } from '@playwright/test';
import type { StandIn } from './StandIn.ts';

/**
 * Ends the faults and presses `retry`, unless the app is quicker: it reads anew by itself what has failed when
 * another of its pages asks for the same.
 */
export async function tryAgain(standIn: StandIn, retry: Locator) {
  await retry.waitFor();
  await standIn.endFaults();
  await expect(async () => {
    if (await retry.isVisible()) await retry.click({ timeout: 1000 });
  }).toPass();
}
