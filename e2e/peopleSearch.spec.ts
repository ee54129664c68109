import type { Page } from '@playwright/test';
import type { BankingChange } from '../sandbox/services/banking/changeBanking.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

type Scene = { app: TestedApp; page: Page; standIn: StandIn };

const COMMANDS = '/zarrow/banking/command';
const PEOPLE = '/zarrow/banking/vantu-to-vantu';
const ONBOARDED = { user: { is_vantu_to_vantu_onboarding_completed: true } };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name }).filter({ visible: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const searchField = (page: Page) => page.getByLabel('Name, @username or phone');
const syncPrompt = (page: Page) => page.getByText('Sync your contacts', { exact: true });
const readyButton = (page: Page) => page.getByTestId('vantu-to-vantu-ready-to-use-button');

/** A phone on which the customer allowed their contacts earlier. */
const allowContacts = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('played-contacts-permission', 'granted'));

const openFromMenu = (page: Page) => openMenuItem(page, 'Send to people');

async function start({ app, page, standIn }: Scene, change: BankingChange = {}) {
  await standIn.changeBanking(demoCustomer('checking only').phone, change);
  await app.open();
  await signIn(page, 'checking only');
  await openFromMenu(page);
}

async function commandsSent(standIn: StandIn, name: string) {
  const bodies = (await standIn.requests()).map(({ body }) => JSON.stringify(body) ?? '');
  return bodies.filter((body) => body.includes(`"VANTU_TO_VANTU_${name}"`));
}

async function goOnWithAmount(page: Page) {
  await expect(page.getByLabel(/^From Checking/)).toBeVisible();
  await button(page, /^5$/).click();
  await button(page, 'Continue').click();
}

for (const isNew of [false, true]) {
  test.describe(isNew ? 'the new screens' : 'the first screens', () => {
    const features = {
      show_banking_vantu_to_vantu_experimental_flow: isNew ? 'AVAILABLE' : 'UNAVAILABLE',
    };
    /** Only the first screens have the user name in their title. */
    const transferTo = (page: Page, name: string, handle: string) =>
      page.getByRole('heading', { name: isNew ? name : `${name} ${handle}`, exact: true });
    const skip = (page: Page) => button(page, isNew ? 'Continue without contacts' : 'Not now');

    async function goToContactsQuestion(scene: Scene) {
      await start(scene, { features });
      if (!isNew) await button(scene.page, 'Get started').click();
    }

    test('lead from the menu through setting up to paying a stranger, who is verified first', async ({
      app,
      page,
      standIn,
    }) => {
      page.on('dialog', (question) => question.accept());
      await goToContactsQuestion({ app, page, standIn });
      await button(page, 'Sync contacts').dblclick();
      await readyButton(page).click();
      await expect(button(page, 'Bob Chen @bobchen')).toBeVisible();
      await expect(button(page, 'Bobby')).toHaveCount(0);
      await expect(button(page, 'Priya')).toHaveCount(0);

      const syncs = await commandsSent(standIn, 'SYNC_CONTACTS');
      expect(syncs).toEqual([expect.stringContaining('+14795550141')]);
      // Neither a name, nor the app user's number that a foreign one ends in.
      expect(syncs[0]).not.toMatch(/Carmen|5550125/);
      expect(await commandsSent(standIn, 'COMPLETE_ONBOARDING')).toHaveLength(1);
      expect(await commandsSent(standIn, 'COMPLETE_EXTERNAL_SEND_ONBOARDING')).toHaveLength(1);

      await searchField(page).fill('@Priya');
      await button(page, 'Priya Nair @priya').click();
      await expect(transferTo(page, 'Priya Nair', '@priya')).toBeVisible();
      await goOnWithAmount(page);
      await expect(page.getByLabel('Last four digits of their number')).toBeVisible();
    });

    test('go on without contacts when they are refused, and lead to the settings once blocked', async ({
      app,
      page,
      standIn,
    }) => {
      app.expectError(/Failed to obtain device permissions/);
      page.on('dialog', (question) => question.dismiss());
      await goToContactsQuestion({ app, page, standIn });
      await button(page, 'Sync contacts').click();
      await readyButton(page).click();
      await expect(page.getByText('Who do you want to pay?')).toBeVisible();

      await syncPrompt(page).click();
      await button(page, 'Sync contacts').click();
      const blocked = dialog(page, 'Tamlo can’t see your contacts');
      await expect(blocked.getByRole('button', { name: 'Open settings' })).toBeVisible();
      await blocked.getByRole('button', { name: 'Cancel' }).click();
      await button(page, 'Not now').click();
      await expect(searchField(page)).toBeVisible();
      expect(await commandsSent(standIn, 'SYNC_CONTACTS')).toEqual([]);
    });

    test('say when syncing or setting up fails, and let the customer try again', async ({
      app,
      page,
      standIn,
    }) => {
      app.expectError(/Error syncing contacts|Unable to complete VantuToVantu onboarding/);
      page.on('dialog', (question) => question.accept());
      await goToContactsQuestion({ app, page, standIn });
      await standIn.fail({ path: COMMANDS, status: 500 });
      await button(page, 'Sync contacts').click();
      await dialog(page, 'We couldn’t sync your contacts').getByText('OK').click();
      await skip(page).click();
      await dialog(page, 'We couldn’t finish setting up').getByText('OK').click();

      await standIn.endFaults();
      await button(page, 'Sync contacts').click();
      await readyButton(page).click();
      await button(page, 'Ana López @analopez').click();
      await expect(transferTo(page, 'Ana López', '@analopez')).toBeVisible();
    });
  });
}

test('setting up is left only after a question', async ({ app, page, standIn }) => {
  await start({ app, page, standIn });
  await button(page, 'Get started').click();
  await button(page, 'Close').click();
  await button(page, /^No$/).click();
  await button(page, 'Close').click();
  await expect(dialog(page, 'Do you want to leave?')).toContainText('finish setting up later');
  await button(page, 'Yes').click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  expect(await commandsSent(standIn, 'COMPLETE_ONBOARDING')).toEqual([]);
});

test('contacts are synced later from the list, and paid at the number that is chosen', async ({
  app,
  page,
  standIn,
}) => {
  page.on('dialog', (question) => question.accept());
  await start({ app, page, standIn }, ONBOARDED);
  await syncPrompt(page).click();
  await button(page, 'Sync contacts').click();

  await button(page, 'Oliver Hughes +44').click();
  const refusal = dialog(page, 'We can’t send to this number');
  await expect(refusal).toContainText('+44 479 555 0125 isn’t a 10-digit US phone number');
  await refusal.getByText('OK').click();

  await button(page, 'Grace Okonkwo 2 phone numbers').click();
  await expect(button(page, '+234 803 555 0146 Only US numbers can be paid')).toBeDisabled();
  await page.keyboard.press('Escape');
  await button(page, 'Dad 2 phone numbers').click();
  await button(page, /555-0143/).click();
  await expect(heading(page, 'Dad')).toContainText('555-0143');
});

test('contacts that are allowed come by themselves; a newcomer is pointed out for one session', async ({
  app,
  page,
}) => {
  await allowContacts(page);
  await app.open();
  await signIn(page, 'everything');
  await openFromMenu(page);
  await expect(button(page, 'Joanna Whitfield @joanna New on Tamlo')).toBeVisible();
  await expect(page.getByTestId('user-contacts')).toContainText(
    'Get 500 points when you send money',
  );

  await app.open();
  await openFromMenu(page);
  await expect(button(page, 'Carmen Ortiz')).toBeVisible();
  await expect(button(page, /Joanna Whitfield @joanna$/)).toBeVisible();
  await page.getByTestId('recent-contacts').getByRole('button', { name: 'Bob Chen' }).click();
  await expect(heading(page, 'Bob Chen')).toBeVisible();
});

test('a search that fails says so instead of finding no one; a number needs no verifying', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: `${PEOPLE}/*`, status: 400 });
  await start({ app, page, standIn }, ONBOARDED);
  await expect(page.getByText('We couldn’t load your contacts on Tamlo')).toBeVisible();
  await searchField(page).fill('(479) 555-0125');
  await expect(page.getByText('We couldn’t search Tamlo')).toBeVisible();
  await expect(page.getByText('No one found')).toHaveCount(0);

  await tryAgain(standIn, button(page, 'Try again').last());
  await expect(button(page, 'Priya Nair @priya')).toBeVisible();
  await expect(button(page, 'Try again')).toHaveCount(0);

  await searchField(page).fill('+44 479 555 0125');
  await expect(page.getByText('No one found')).toBeVisible();
  await searchField(page).fill('479 555 0125');
  await button(page, 'Priya Nair @priya').click();
  await goOnWithAmount(page);
  await expect(dialog(page, 'Ready to send?')).toBeVisible();
});

test('of thousands of contacts few are drawn and all are found, hiding no app user', async ({
  app,
  page,
  standIn,
}) => {
  await allowContacts(page);
  await page.addInitScript(() => {
    const entries = Array.from({ length: 5000 }, (_, index) => [
      index ? 'Neighbor' : 'Priya',
      `No${index}`,
      { mobile: `918${2_000_000 + index}` },
    ]);
    localStorage.setItem('played-address-book', JSON.stringify(entries));
  });
  await start({ app, page, standIn }, ONBOARDED);
  const rows = page.getByTestId('phone-contact-cell');
  await expect(rows.first()).toBeVisible();
  expect(await rows.count()).toBeLessThan(200);

  await rows.first().hover();
  await page.mouse.wheel(0, 3000);
  await expect(rows.first()).not.toBeInViewport();
  await searchField(page).fill('neighbor no4');
  await expect(page.getByText('Neighbor No4', { exact: true })).toBeInViewport();
  await expect(searchField(page)).toBeFocused();
  await searchField(page).fill('no4999');
  await expect(rows).toHaveText([/Neighbor No4999/]);
  await searchField(page).fill('priya');
  await expect(rows).toHaveText([/Priya No0/]);
  await expect(button(page, 'Priya Nair @priya')).toBeVisible();
});
