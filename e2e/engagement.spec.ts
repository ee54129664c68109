/*
 * Checks the campaign cards on the home page: one that is followed and closed, one whose address
 * leads to no page, and one that brings up the star rating. Closing has to reach the server to
 * last, so the first test waits for network replies around its reload.
 */
import type { Page } from '@playwright/test';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const board = (page: Page) => page.getByTestId('home-bulletin-board');

test('a campaign’s card shows on home, leads where it says, and stays away once closed', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await board(page).waitFor();
  await expect(board(page)).toContainText('Add your bank');
  await page.getByRole('button', { name: 'Link a bank' }).click();
  await expect(page.getByTestId('linked-accounts')).toBeVisible();

  await page
    .getByRole('button', { name: /^(Back|Close)$/ })
    .filter({ visible: true })
    .click();
  // Recognised by its request body, since the path alone is not checked. The wait is set up before
  // the press and finished before the reload, which could otherwise cut the message off.
  const dismissed = page.waitForResponse(
    (reply) => reply.request().postData()?.includes('dismissal') === true,
  );
  await page.getByTestId('home-bulletin-board-close-icon').click();
  await expect(board(page)).toHaveCount(0);
  await dismissed;

  // Right after a reload the board is absent anyway. Its absence means something only once the
  // cards have arrived and the content below has been drawn.
  const cards = page.waitForResponse(/messaging\/.*\/cards/);
  await page.reload();
  await cards;
  // It stands below the board.
  await page.getByText('Get to know your account').waitFor();
  await expect(board(page)).toHaveCount(0);
});

test('a card that leads to no page has no button, and the app asks for stars when a campaign wants it', async ({
  app,
  page,
  standIn,
}) => {
  const extras = {
    bulletinType: 'bulletin',
    displayScreens: 'HomeTab',
    sort: '1',
    backgroundColor: 'backgroundTertiary',
    titleTextColor: 'contentPrimary',
    messageTextColor: 'contentSecondary',
  };
  // The first card has everything needed to be shown, but its address is a script and not a page.
  // Its text must appear without the 'Open' button. The second has other extras and asks for the
  // rating.
  await standIn.changeCampaigns(demoCustomer('checking only').phone, {
    cards: [
      { id: 'odd', title: 'Try this', domain: 'Open', url: 'javascript:alert(1)', extras },
      { id: 'stars', extras: { type: 'offer', campaign: 'app_review_prompt' } },
    ],
  });
  await app.open('/', { e2eShouldDisplayPopovers: false });
  await signIn(page, 'checking only');
  await board(page).waitFor();
  await expect(board(page)).toContainText('Try this');
  await expect(board(page).getByRole('button', { name: 'Open' })).toHaveCount(0);
  await page.getByTestId('app-review-star-5').click();
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByTestId('app-review-dialog')).toHaveCount(0);
});
