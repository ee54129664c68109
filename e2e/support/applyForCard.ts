import { expect, type FrameLocator, type Page } from '@playwright/test';
import { button, heading } from './apply.ts';

/* The questions on the way to the credit card, as a customer whose name is on file is asked them. */

export const field = (page: Page | FrameLocator, label: string) =>
  page.getByLabel(label).filter({ visible: true });

/** Follows a link that leads whoever is signed in to the card. */
export const followCardLink = (page: Page, flow = 'PRE_QUALIFICATION') =>
  page.evaluate(
    (link) => window.postMessage({ link }),
    `https://link.tamlo.example/link/credit-card/cross-sell?applicationFlow=${flow}`,
  );

export async function confirmProfile(page: Page) {
  await expect(heading(page, 'Where can we reach you?')).toBeVisible();
  await expect(field(page, 'First name')).toHaveValue('Carlos');
  await button(page, 'Continue').click();
}

/** Up to the button that sends them, which has another name where nobody is judged yet. */
export async function giveFacts(
  page: Page,
  taxId: string,
  { income = '48000', submit = 'See if I pre-qualify' } = {},
) {
  await expect(heading(page, 'A few facts about you')).toBeVisible();
  // A page that is still coming in takes the focus once more, and with it what is being typed.
  await expect(async () => {
    await field(page, 'Date of birth (MM/DD/YYYY)').fill('01/31/1990');
    await field(page, 'SSN or ITIN').fill(taxId);
    await field(page, 'Yearly income before taxes').fill(income);
    await expect(button(page, submit)).toBeEnabled({ timeout: 2000 });
  }).toPass();
}
