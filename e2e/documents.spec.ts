import type { Page } from '@playwright/test';
import { signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

async function openProfile(
  app: TestedApp,
  page: Page,
  situation: 'everything' | 'checking only' = 'checking only',
) {
  await app.open();
  await signIn(page, situation);
  await page.getByRole('tab', { name: 'Profile' }).click();
}

async function openNotifications(page: Page) {
  await button(page, /^Account settings/).click();
  await button(page, /^Notifications/).click();
}

const offers = (page: Page) => page.getByRole('switch', { name: 'Offers and updates' });

test('a statement opens from its month, a tax document from its year', async ({
  app,
  page,
  context,
}) => {
  await openProfile(app, page, 'everything');
  await button(page, 'Statements').click();
  await button(page, 'Checking').click();
  // Day 0 of a month is the last day of the one before. On 10 January 2025 this gives 31 December
  // 2024, so the year in the heading is right across the turn of the year too.
  const lastMonth = new Date();
  lastMonth.setDate(0);
  const month = lastMonth.toLocaleString('en-US', { month: 'long' });
  // The wait starts before the click; a page that opened in between would otherwise be missed.
  const statement = context.waitForEvent('page');
  await button(page, month).first().click();
  await expect((await statement).getByRole('heading')).toHaveText(
    `Statement ${month} ${lastMonth.getFullYear()}`,
  );

  await button(page, 'Back').click();
  await expect(button(page, 'Invest')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Tax documents').click();
  await button(page, 'Invest').click();
  // Tax papers are looked up for the year before the current one, both by the test id and by the
  // heading of the opened document.
  const year = new Date().getFullYear() - 1;
  const papers = page.getByTestId(`invest-tax-documents-${year}_DOCS`);
  await expect(papers).toContainText(String(year));
  const document = context.waitForEvent('page');
  await papers.getByRole('button', { name: '1099-MISC' }).click();
  await expect((await document).getByRole('heading')).toHaveText(`1099-MISC ${year}`);
});

test('the papers of an account that was closed are found by a link to them', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'things have ended');
  await app.open('/link/profile/statements');
  await button(page, 'Checking').click();
  await expect(page.getByTestId(/^statement-/).first()).toBeVisible();
  await app.open('/link/profile');
  await expect(button(page, 'Tax documents')).toBeVisible();
});

test('papers that can’t be loaded are not said to be missing', async ({ app, page, standIn }) => {
  await openProfile(app, page);
  await standIn.fail({ path: '/zarrow/banking/statements', status: 500 });
  await button(page, 'Statements').click();
  await button(page, 'Checking').click();
  await expect(page.getByText('Your statements couldn’t be loaded')).toBeVisible();
  // An empty list and a failed one are told apart: the note that there are no statements must not
  // stand beside the error.
  await expect(page.getByTestId('no-statements')).toHaveCount(0);
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(page.getByTestId(/^statement-/).first()).toBeVisible();
});

/**
 * For each service, 'change' is the path on which saving is made to fail, and 'notAsked' is a
 * piece of the other service's path, which must not turn up among the requests.
 */
const KEEPERS = {
  'the communications service': {
    isComms: true,
    change: '/zarrow/comms/command',
    notAsked: 'subscription-groups-status',
  },
  'the marketing service': {
    isComms: false,
    change: '/messaging/users/:user/groups/:group',
    notAsked: 'subscription-preferences',
  },
};

for (const [keeper, { isComms, change, notAsked }] of Object.entries(KEEPERS)) {
  test(`offers kept by ${keeper} stay off once switched off; a change that isn’t saved moves back`, async ({
    app,
    page,
    standIn,
  }) => {
    // A fault with status 200 serves here to replace the reply, so that the flag picks the
    // service. It has to be in place before the app opens.
    await standIn.fail({
      path: '/zarrow/profile/user/feature-flags',
      status: 200,
      body: { can_use_comms_push_subscription: isComms },
    });
    await openProfile(app, page);
    await openNotifications(page);
    const saved = page.waitForResponse(/comms\/command|groups\/marketing/);
    await offers(page).click();
    await expect(offers(page)).not.toBeChecked();
    // Reloading before the reply is in could cut the change off, and the switch would come back on
    // for the wrong reason.
    await saved;
    await standIn.postLate();

    await page.reload();
    await page.getByRole('tab', { name: 'Profile' }).click();
    await openNotifications(page);
    await expect(offers(page)).not.toBeChecked();

    // The delay of half a second leaves time to see the switch go on before the failure moves it
    // back. Without it the first of the two checks below could miss that state.
    await standIn.fail({ path: change, status: 500, delayMs: 500 });
    await offers(page).click();
    await expect(offers(page)).toBeChecked();
    await expect(offers(page)).not.toBeChecked();
    const paths = (await standIn.requests()).map(({ path }) => path);
    expect(paths.filter((path) => path.includes(notAsked))).toEqual([]);
  });
}

test('a choice that can’t be read isn’t shown as one', async ({ app, page, standIn }) => {
  await openProfile(app, page);
  await standIn.fail({ path: '/zarrow/comms/users/:userId/subscription-preferences', status: 500 });
  await openNotifications(page);
  await expect(page.getByText('Your settings couldn’t be loaded')).toBeVisible();
  // No switch at all is shown, because either position would claim a choice that nobody has read.
  await expect(offers(page)).toHaveCount(0);
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(offers(page)).toBeChecked();
});
