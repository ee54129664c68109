import type { Page } from '@playwright/test';
import { STAND_IN_PATHS } from '../src/core/api/constants/standInPaths.ts';
import { leavePage, returnToPage } from './support/comeBack.ts';
import { openCheckout, press, proveNumber } from './support/openCheckout.ts';
import type { StandIn } from './support/StandIn.ts';
import { askToSignOut, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

/**
 * A call carries either event or name, and nextCall looks at event first. userId is null while
 * nobody is signed in, whereas anonymousId is there in both cases.
 */
type Call = {
  event?: string;
  name?: string;
  anonymousId: string;
  userId: string | null;
  context: object;
};

/**
 * A request's body holds either a batch of calls or one call by itself. flatMap spreads the batch
 * and takes the lone call as it is, so callers get one flat list in the order of the requests.
 */
async function told(standIn: StandIn): Promise<Call[]> {
  const requests = await standIn.requests();
  const { ANALYTICS } = STAND_IN_PATHS;
  return requests
    .filter(({ path }) => path.startsWith(ANALYTICS))
    .flatMap(({ body }) => (body as { batch?: Call[] }).batch ?? (body as Call));
}

/** The newest call about an event or a screen, once the analytics service has one more than before. */
async function nextCall(standIn: StandIn, name: string, act: () => Promise<unknown>) {
  const find = async () =>
    (await told(standIn)).filter((call) => (call.event ?? call.name) === name);
  // Has to be counted before act runs. With two calls of that name so far, the poll waits for a
  // third; counted afterwards, a quick third call would pass for an old one and the wait would run
  // out.
  const { length } = await find();
  await act();
  await expect.poll(async () => (await find()).length, { timeout: 60_000 }).toBeGreaterThan(length);
  return (await find()).at(-1) as Call;
}

/**
 * The main frame comes first in the list, so the last one is an embedded page if there is any.
 * Without a frame the result is undefined, which doesn't pass for an empty list.
 */
const keptOfVisitor = (page: Page) =>
  page
    .frames()
    .at(-1)
    ?.evaluate(() => Object.keys(localStorage).filter((key) => /^(ajs|_dd)/.test(key)));

test('the analytics service hears what customers do, not who they are or at which address', async ({
  app,
  page,
  standIn,
}) => {
  const customer = demoCustomer('everything');
  await nextCall(standIn, 'Application Opened', () =>
    app.open('/?ajs_uid=somebody-else&btid=an-ad&token=a-secret'),
  );
  const { userId, context } = await nextCall(standIn, 'Home', () => signIn(page, 'everything'));
  expect(Object.keys(context).sort()).toEqual([
    'device',
    'library',
    'locale',
    'timezone',
    'userAgent',
  ]);
  // The user's id is meant to be in the calls. It is cut out first, so that a searched value that
  // happens to occur inside it doesn't fail the test.
  const text = JSON.stringify(await told(standIn)).replaceAll(`${userId}`, '');
  const { email, phone, firstName, passcode } = customer;
  for (const secret of [email, phone, firstName, passcode, 'a-secret', 'somebody-else', 'an-ad'])
    expect(text).not.toContain(secret);
  // The one of the session is gone with the customer's last use.
  const cookies = await page.context().cookies();
  expect(cookies.map(({ name }) => name)).toEqual(['in-use']);
});

test('all tabs are one visitor until the customer signs out', async ({ app, page, standIn }) => {
  await app.open();
  const ann = await nextCall(standIn, 'Home', () => signIn(page, 'everything'));
  const tab = await page.context().newPage();
  // The tab belongs to the same browser context and so shares cookies and storage. Nobody signs in
  // there, yet its call must carry the ids of the first tab.
  const second = await nextCall(standIn, 'Home', () => new TestedApp(tab).open());
  expect(second).toMatchObject({ anonymousId: ann.anonymousId, userId: ann.userId });

  const left = await nextCall(standIn, 'Welcome', async () => (await askToSignOut(page)).click());
  expect(left.userId).toBeNull();
  expect(left.anonymousId).not.toBe(ann.anonymousId);
});

test('who pays in a shop’s checkout is another visitor than the customer who left the browser before', async ({
  app,
  page,
  context,
  standIn,
}) => {
  test.slow();
  await app.open('/', { platform: 'web' });
  const ann = await nextCall(standIn, 'Home', () => signIn(page, 'everything'));
  await leavePage(page);
  // Written while the page is left, so that the app finds it on return. The customer's passcode is
  // then needed further down.
  await page.evaluate(() => localStorage.setItem('SIGNED_IN_LAST_USE', '1'));
  await returnToPage(page);

  const checkout = await context.newPage();
  const ben = await nextCall(standIn, 'login: passcode submitted', async () => {
    const { phone, passcode } = demoCustomer('wallet only');
    const link = `/link/wallet/v2/checkout?code=visit${phone}`;
    await new TestedApp(checkout).open(link, { platform: 'web' });
    await press(checkout, 'Continue');
    await enterCode(checkout);
    await press(checkout, 'Continue');
    await enterPasscode(checkout, passcode);
  });
  expect(ben.userId).toBeNull();
  expect(ben.anonymousId).not.toBe(ann.anonymousId);

  // The checkout in the other tab has had a visitor of its own by now. The passcode must bring
  // back the ids from before, not the checkout's.
  await enterPasscode(page, demoCustomer('everything').passcode);
  const back = await nextCall(standIn, 'Profile', () =>
    page.getByRole('tab', { name: 'Profile' }).click(),
  );
  expect(back).toMatchObject({ anonymousId: ann.anonymousId, userId: ann.userId });
});

// The app fixture isn't used by name, but asking for it makes Playwright set it up.
test('how a partner’s visit ended is told although its page closes the app, and no visitor is kept there', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await openCheckout(page, { code: 'visit' });
  await nextCall(standIn, 'Application Opened', () => proveNumber(frame));
  await press(frame, 'Close');
  // Has to be read before “Leave” is pressed, while the app's frame is still in the page.
  expect(await keptOfVisitor(page)).toEqual([]);
  await nextCall(standIn, 'WebEventPosted', () => press(frame, 'Leave'));
});
