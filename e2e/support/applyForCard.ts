import { expect, type Page } from '@playwright/test';
import { button, heading } from './apply.ts';

/* The questions on the way to the credit card, as a customer whose name is on file is asked them. */

const field = (page: Page, label: string) => page.getByLabel(label).filter({ visible: true });

/** Follows a link that offers the card to whoever is signed in. */
export const followCardLink = (page: Page, flow: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }),
    `https://link.tamlo.example/link/credit-card/cross-sell?applicationFlow=${flow}`,
  );

export async function answerForCard(page: Page, submit: string, taxId = '123454321') {
  await expect(heading(page, 'Where can we reach you?')).toBeVisible();
  await expect(field(page, 'First name')).not.toHaveValue('');
  await button(page, 'Continue').click();
  await expect(heading(page, 'A few facts about you')).toBeVisible();
  // A page that is still coming in takes the focus once more, and with it what is being typed.
  await expect(async () => {
    await field(page, 'Date of birth (MM/DD/YYYY)').fill('01/31/1990');
    await field(page, 'SSN or ITIN').fill(taxId);
    await field(page, 'Yearly income before taxes').fill('48000');
    await expect(button(page, submit)).toBeEnabled({ timeout: 2000 });
  }).toPass();
  await button(page, submit).click();
}
