import type { Page } from '@playwright/test';
import type { StandIn } from './StandIn.ts';

export const BANKING_COMMAND = '/zarrow/banking/command';

export async function typeAmount(page: Page, amount: string) {
  for (const key of amount) await page.getByTestId(`add-money-keypad-${key}`).click();
}

/** Types the amount and opens the sheet that asks where it comes from. */
export async function chooseSourceOf(page: Page, amount: string) {
  await typeAmount(page, amount);
  await page.getByRole('button', { name: 'Continue' }).click();
}

export async function clearAmount(page: Page) {
  for (let key = 0; key < 5; key += 1) await page.keyboard.press('Backspace');
}

/** What was sent under this name so far. */
export const commandsSent = async (standIn: StandIn, name: string) =>
  (await standIn.requests())
    .map(({ body }) => body as Record<string, unknown> | undefined)
    .filter((body) => body?.command_name === name);
