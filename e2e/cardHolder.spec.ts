import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const DOCUMENT = '/halden/credit-card/v1/accounts/:accountId/statements/:id/document';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

async function openStatements(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'everything');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Statements').click();
  await button(page, 'Credit Card').click();
  // Statements begin on any day of a month.
  const month = await page
    .getByTestId(/^statement-card-/)
    .first()
    .innerText();
  const title = page.getByTestId(/^credit-card-statements-table-\d+-title$/).first();
  return { month, year: Number(await title.innerText()) };
}

test('a statement of the card is fetched, read and shared', async ({ app, page, standIn }) => {
  const { month, year } = await openStatements(app, page);
  await expect(page.getByTestId(`credit-card-statements-table-${year - 1}`)).toBeVisible();

  await standIn.fail({ path: DOCUMENT, delayMs: 1500 });
  await button(page, month).first().click();
  await expect(page.getByTestId(/^statement-.*-loader$/)).toHaveCount(1);
  const paper = page.getByRole('region', { name: `Credit card statement ${month} ${year}` });
  await expect(
    paper.getByRole('img', { name: new RegExp(`statement, ${month} ${year}.*Purchases`) }),
  ).toBeVisible();
  const saving = page.waitForEvent('download');
  await button(page, 'Share or save').click();
  expect((await saving).suggestedFilename()).toBe(`Credit card statement ${month} ${year}.pdf`);
});

test('a statement that can’t be fetched or read says so, and can be tried again', async ({
  app,
  page,
  standIn,
}) => {
  const { month } = await openStatements(app, page);
  await standIn.fail({ path: DOCUMENT, status: 500 });
  await button(page, month).first().click();
  const message = page.getByRole('dialog', { name: 'This statement couldn’t be opened' });
  await expect(message).not.toContainText('connection');
  await message.getByRole('button').first().click();
  await expect(page.getByTestId(/^statement-.*-loader$/)).toHaveCount(0);

  await standIn.endFaults();
  await standIn.fail({ path: DOCUMENT, status: 200, body: { document: btoa('no document') } });
  await button(page, month).first().click();
  await expect(page.getByText('This statement couldn’t be opened')).toBeVisible();
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(page.getByRole('img', { name: /Purchases/ })).toBeVisible();
});

test('whoever isn’t a member yet learns what the card earns for members, and can link a membership', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await button(page, /^Earn 5% cash back/).click();
  await expect(page.getByRole('heading', { name: 'Earn 5% back at Grovane' })).toBeVisible();
  await button(page, 'Link my membership').click();
  await page.getByLabel('Email address at Grovane').fill('evelyn@tamlo.example');
  await button(page, 'Link membership').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(button(page, /^Earn 5% cash back/)).toHaveCount(0);
});
