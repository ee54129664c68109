import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** What keeps people from using the page as it is now, one line each. */
export async function accessibilityFaults(page: Page): Promise<string[]> {
  const scan = () =>
    new AxeBuilder({ page })
      // This mode leaves out frames from elsewhere and takes half the time.
      .setLegacyMode()
      // Nobody reads what passed, and there is no sound or film to wait for.
      .options({ resultTypes: ['violations'], preload: false, frameWaitTime: 15_000 })
      .analyze();
  // A frame that leaves the page meanwhile is waited for in vain.
  const { violations } = await scan().catch(scan);
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, help, nodes }) =>
      nodes.map((node) => `${id}: ${help}: ${node.html.slice(0, 200)}`),
    );
}
