import { addresses } from '../src/core/settings/settings.ts';
import { demoCustomer, enterCode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const OUTSIDE_PAGE = {
  contentType: 'text/html',
  body: '<!doctype html><html lang="en"><title>Partner</title><h1>Welcome back</h1></html>',
};
const COMMANDS = '/zarrow/authentication/command';
const LEAD = '/link/partner-lead/callback?partner=GROVANE_SHOPPER&productType=vantu_banking';

test('a partner’s customer goes on to the page of their offer', async ({ app, page, standIn }) => {
  await page.route('https://apply.example/**', (route) => route.fulfill(OUTSIDE_PAGE));
  await standIn.fail({
    path: COMMANDS,
    status: 200,
    body: { offers: [{ redirect_url: 'https://apply.example/offer?id=7&utm_source=old' }] },
  });
  await app.open(`${LEAD}&code=c1&shareProfile=y&cookieless=true&utm_source=shop`);
  await page.waitForURL('https://apply.example/offer?id=7&utm_source=shop&cookieless=true');

  const leads = (await standIn.requests()).filter(({ path }) => path === COMMANDS);
  expect(leads.map(({ body }) => body)).toEqual([
    expect.objectContaining({
      auth_token: 'c1',
      partner_id: 'GROVANE_SHOPPER',
      product_types: ['vantu_banking'],
      share_profile: true,
      metadata: { utm_source: 'shop' },
    }),
  ]);
});

test('an offer within the app leads on to it, and from there back to the welcome screen', async ({
  app,
  page,
  standIn,
}) => {
  const offer = `${addresses.VANTU_WEB_URL}/link/oauth/authorize?client_id=c1&state=s1`;
  await standIn.fail({ path: COMMANDS, status: 200, body: { offers: [{ redirect_url: offer }] } });
  await app.open(LEAD);
  await page.getByLabel('Phone number').fill(demoCustomer('checking only').phone);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
});

test('without an offer the customer can start at the welcome screen', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: COMMANDS, status: 200, body: { offers: [] } });
  await app.open(LEAD);
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Start here' }).click();
  await expect(page.getByRole('button', { name: 'Create an account' })).toBeVisible();
});

test('a service that wants access to an unfinished account gets an answer', async ({
  app,
  page,
  standIn,
}) => {
  await page.route('https://bank-data.example/**', (route) => route.fulfill(OUTSIDE_PAGE));
  await app.open('/link/oauth/authorize?client_id=c1&state=s1');
  await page.getByLabel('Phone number').fill(demoCustomer('must set a passcode').phone);
  await page.getByRole('button', { name: 'Continue' }).click();
  await enterCode(page);
  await expect(page.getByRole('heading', { name: 'Your account isn’t open yet' })).toBeVisible();

  // It is asked for once more by itself.
  await standIn.fail({ path: COMMANDS, status: 500, times: 2 });
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.waitForURL('https://bank-data.example/oauth/return?state=s1&error=access_denied');
});
