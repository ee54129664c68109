import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import type { BankingChange } from '../sandbox/services/banking/changeBanking.ts';
import { installCamera } from './support/camera.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const { phone } = demoCustomer('checking only');
const BANKING_USER = /\/banking\/users\/[^/]+$/;
const FEATURES = '/zarrow/banking/users/:id/features';
const LINK_TO_BOB = '/link/vantuToVantu/send/bobchen/QRCode';
const LINK_TO_SEARCH = '/link/vantuToVantu/onboarding';
/** Holds a link to pay Bob, on a host that only begins like ours. */
const FOREIGN_CODE = readFileSync('e2e/support/foreignCode.png');

type Scene = { app: TestedApp; page: Page; standIn: StandIn };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const code = (page: Page) => page.getByRole('img', { name: 'QR code' });
const transferToBob = (page: Page) => page.getByRole('heading', { name: 'Bob Chen' });
const scanTab = (page: Page) => page.getByRole('tab', { name: 'Scan' });

async function start({ app, page, standIn }: Scene, change: BankingChange = {}) {
  const user = { is_vantu_to_vantu_onboarding_completed: true };
  await standIn.changeBanking(phone, { user, ...change });
  await app.open();
  await signIn(page, 'checking only');
}

async function openQrScreen({ app, page }: Scene) {
  await app.open(LINK_TO_SEARCH);
  await button(page, 'Scan or show a QR code').click();
}

/** A picture of the code that the app draws for the owner of this user name. */
async function codeOf(scene: Scene, username: string) {
  const { page } = scene;
  await page.route(BANKING_USER, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), username } });
  });
  await openQrScreen(scene);
  await expect(page.getByRole('heading', { name: `@${username}` })).toBeVisible();
  const picture = await code(page).screenshot();
  await page.unroute(BANKING_USER);
  return picture;
}

test('a send link opens the transfer to its owner, whatever its query claims', async ({
  app,
  page,
  standIn,
}) => {
  await start({ app, page, standIn });
  await standIn.fail({ path: FEATURES, delayMs: 1500 });
  await app.open(`${LINK_TO_BOB}?username=priya&preferredName=Mom`);
  await transferToBob(page).waitFor();

  await button(page, /^Back$/).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  // The app knows the account by now.
  await page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example${LINK_TO_BOB}`,
  );
  await expect(transferToBob(page)).toBeVisible();
});

test('a send link leads to setting up first, and home while nobody can be paid', async ({
  app,
  page,
  standIn,
}) => {
  await start({ app, page, standIn }, { user: { is_vantu_to_vantu_onboarding_completed: false } });
  await app.open(LINK_TO_BOB);
  await page.getByText('Send money to friends and family').waitFor();

  await standIn.changeBanking(phone, { codes: { VANTU_TO_VANTU: 'VENDOR_OUTAGE' } });
  await app.open(LINK_TO_BOB);
  await page.getByTestId('total-balance').waitFor();
});

test('a link waits for another try when the account can’t be read', async ({
  app,
  page,
  standIn,
}) => {
  await start({ app, page, standIn });
  await standIn.fail({ path: FEATURES, status: 400 });
  await app.open(LINK_TO_BOB);
  const errorModal = page.getByRole('dialog');
  await page.addLocatorHandler(errorModal, () => errorModal.getByRole('button').first().click());
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(transferToBob(page)).toBeVisible();
});

test('the camera refuses a foreign code and one’s own, and opens that of another customer', async ({
  app,
  page,
  standIn,
}) => {
  const scene = { app, page, standIn };
  const camera = await installCamera(page);
  await start(scene);
  const codeOfBob = await codeOf(scene, 'bobchen');
  await openQrScreen(scene);
  const ownCode = await code(page).screenshot();

  const hosts = new Set<string>();
  page.on('request', (request) => hosts.add(new URL(request.url()).hostname));
  await scanTab(page).click();
  await camera.holdUp(FOREIGN_CODE);
  await expect(page.getByText('That isn’t a Tamlo code')).toBeVisible();
  await camera.holdUp(ownCode);
  await expect(page.getByText('That’s your own code')).toBeVisible();
  await camera.holdUp(codeOfBob);
  await expect(transferToBob(page)).toBeVisible();
  await expect.poll(camera.isOn).toBe(false);
  expect([...hosts].filter(Boolean)).toEqual(['localhost']);

  await button(page, /^Back$/).click();
  await expect(button(page, 'Scan or show a QR code')).toBeVisible();
});

test('the small code at the end of setting up can be read despite its monogram', async ({
  app,
  page,
  standIn,
}) => {
  const camera = await installCamera(page);
  await start(
    { app, page, standIn },
    {
      user: { is_vantu_to_vantu_onboarding_completed: false },
      features: { show_banking_vantu_to_vantu_experimental_flow: 'AVAILABLE' },
    },
  );
  await app.open(LINK_TO_SEARCH);
  await button(page, 'Continue without contacts').click();
  const ownCode = await code(page).screenshot();

  await button(page, 'Send money').click();
  await button(page, 'Scan or show a QR code').click();
  await scanTab(page).click();
  await camera.holdUp(ownCode);
  await expect(page.getByText('That’s your own code')).toBeVisible();

  await page.getByRole('tab', { name: 'My code' }).click();
  await expect.poll(camera.isOn).toBe(false);
});

test('a refused camera offers the settings, and can be asked for again', async ({
  app,
  page,
  context,
  standIn,
}) => {
  await installCamera(page);
  await context.clearPermissions();
  await start({ app, page, standIn });
  await openQrScreen({ app, page, standIn });
  await scanTab(page).click();
  const dialog = page.getByRole('dialog', { name: 'Allow Tamlo to use the camera' });
  await expect(dialog.getByRole('button', { name: 'Open settings' })).toBeVisible();
  await dialog.getByRole('button', { name: 'Cancel' }).click();

  await context.grantPermissions(['camera']);
  await button(page, 'Allow camera').click();
  await expect(page.getByText('inside the frame')).toBeVisible();
  await expect(page.locator('video')).toBeVisible();
});
