import type { Page } from '@playwright/test';
import { drag } from './support/drag.ts';
import { openGallery } from './support/openGallery.ts';
import { demoCustomer, enterCode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test.use({ hasTouch: true });

const tile = (page: Page) => page.getByTestId('activation-checklist-task-cell');
const checklist = (page: Page) => page.getByTestId('account-activation-checklist');
const filledCircles = (page: Page) => page.getByTestId(/^activation-checklist-circle-icon-/);
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

test('a new customer begins the checklist, follows a step to the employer and leaves it for good', async ({
  app,
  page,
  standIn,
  context,
}) => {
  const { phone } = demoCustomer('checking only');
  await standIn.changeBanking(phone, { user: { partner: 'GROVANE_ASSOCIATE' } });
  await context.route('**/direct-deposit/*', (route) => route.fulfill({ body: 'Your employer' }));
  await app.open();
  await signIn(page, 'checking only');
  await button(page, 'Get started').click();
  await checklist(page).waitFor();

  const employerPage = context.waitForEvent('page');
  await button(page, /^Set up direct deposit/).click();
  await (await employerPage).waitForURL('**/direct-deposit/grovane-associate');
  await expect(checklist(page)).toBeVisible();

  await button(page, 'Close').click();
  await button(page, 'Continue').click();
  await button(page, 'Leave the checklist').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Leave the checklist' }).click();
  await expect(page.getByTestId('balance-screen')).toBeVisible();
  await expect(tile(page)).toBeHidden();

  const requests = await standIn.requests();
  const enrolments = requests.filter(({ path }) => path.endsWith('/activation-checklists/enroll'));
  expect(enrolments).toHaveLength(1);
});

test('the checklist stays closed to a customer who can’t be enrolled', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: '/zarrow/banking/activation-checklists/enroll', status: 500 });
  await app.open();
  await signIn(page, 'checking only');
  await button(page, 'Get started').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await expect(checklist(page)).toBeHidden();
});

test('a step that was just finished is celebrated, and fills its circle at once', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await openGallery(app, 'Home');
  await tile(page).waitFor();
  await expect(filledCircles(page)).toHaveCount(2);

  await button(page, 'Finish the savings goal').click();
  await expect(page.getByRole('dialog')).toContainText('3 of 5');
  await button(page, 'Done').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(filledCircles(page)).toHaveCount(3);
});

test('steps finished elsewhere come with a pull, and a finished checklist is put away', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await tile(page).waitFor();
  await expect(filledCircles(page)).toHaveCount(2);

  await standIn.changeBanking(demoCustomer('checking only').phone, {
    user: { is_direct_deposit_setup_completed: true },
    pockets: [
      { name: 'Piano', type: 'Saving', goal_amount: 800 },
      { name: 'Pay Autosave', type: 'PayAutosave', pay_autosave_settings: { enabled: true } },
    ],
  });
  await drag(page, 200, 400);
  await expect(filledCircles(page)).toHaveCount(5);
  await expect(tile(page)).not.toContainText(/\dm left/);

  await button(page, 'Done').click();
  await expect(tile(page)).toBeHidden();
  await expect(checklist(page)).toBeHidden();
  const requests = await standIn.requests();
  expect(requests.filter(({ path }) => path.endsWith('/dismiss'))).toHaveLength(1);

  // With the bonus for having finished it.
  await app.open();
  await expect(page.getByTestId('total-balance')).toHaveText('$4,517.19');
});

test('tasks take turns, and one that is done goes', async ({ app, page, standIn }) => {
  const { phone } = demoCustomer('everything');
  await standIn.changeProfile(phone, { phone_number: '', email: '' });
  await standIn.changeBanking(phone, { features: { show_add_to_digital_wallet: 'UNAVAILABLE' } });
  await standIn.setFlags({
    'verify-phone-task': true,
    'verify-email-task': true,
    'user-can-view-task-rotation-logic': '3',
    'enable-upgrade-to-builder-card': false,
  });
  await app.open('/', { mockUserSessionCount: 7 });
  await signIn(page, 'everything');
  const tasks = page.getByTestId('card-task-carousel-strip').getByRole('button');
  await tasks.first().waitFor();
  await expect(tasks).toHaveText([
    /^Add your email address/,
    /^Set aside \$50/,
    /^Invite friends/,
    /^Add your phone number/,
  ]);

  await page.getByRole('button', { name: 'Task 4 of 4' }).click();
  await button(page, /^Add your phone number/).click();
  await button(page, /^Phone number/).click();
  await page.getByLabel('Phone number').fill('2125550177');
  await button(page, 'Continue').click();
  await enterCode(page);
  await expect(button(page, /^Phone number/)).toContainText('555-0177');
  await button(page, 'Back').click();
  await expect(tasks).toHaveText([/^Set aside \$50/, /^Invite friends/, /^Add your email address/]);
});
