import type { Page } from '@playwright/test';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const ANSWER = '/halden/milestones/v1/pollResponse';

const sheet = (page: Page) => page.getByRole('dialog').filter({ visible: true });
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const eventsOf = async (standIn: StandIn, card: string) =>
  (await standIn.requests())
    .filter(({ path }) => path.endsWith('/events'))
    .map(({ body }) => body as { card?: string; event?: string })
    .flatMap((body) => (body.card === card ? body.event : []));

test('a poll waits on Discover, takes one answer and shows how everybody voted', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'collects points');
  await expect(tab(page, 'Discover')).toHaveAccessibleName(/new/i);
  await tab(page, 'Discover').click();
  await expect(sheet(page)).toContainText('What do you spend the most on?');
  // Whoever reads and thinks answers when the cards have long been asked for anew.
  await page.waitForTimeout(2000);
  await standIn.fail({ path: ANSWER, loseReply: true, times: 1 });
  await button(page, 'Groceries').click();
  await expect(sheet(page)).toContainText(/Groceries75%Eating out25%/);
  await button(page, 'Done').click();
  await expect(sheet(page)).toHaveCount(0);
  // The cards there were new too, until now.
  await tab(page, 'Home').click();
  await expect(tab(page, 'Discover')).toHaveAccessibleName('Discover');

  // The campaign counts by its card, and not by the poll or the answer.
  const events = await eventsOf(standIn, 'card-poll-spending');
  expect(events.sort()).toEqual(['click', 'dismissal', 'impression']);

  await app.open();
  await tab(page, 'Discover').click();
  await page.getByTestId('discover-screen').waitFor();
  await expect(sheet(page)).toHaveCount(0);
});

test('an answer that fails or comes late leaves the next poll as it is', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('collects points');
  const ask = (pollId: string) =>
    standIn.changeCampaigns(phone, {
      cards: [
        {
          id: `card-${pollId}`,
          extras: {
            type: 'offer',
            campaign: 'community_poll',
            pollId,
            titleCopy: 'Another one',
            questionCopy: `Question ${pollId}`,
            option1Id: 'groceries',
            option1Copy: 'Yes',
          },
        },
      ],
    });
  const comeBack = async () => {
    await tab(page, 'Home').click();
    await page.getByTestId('total-balance').waitFor();
    await tab(page, 'Discover').click();
  };
  await app.open();
  await signIn(page, 'collects points');
  await standIn.fail({ path: ANSWER, method: 'PUT', delayMs: 4000, times: 1 });
  await tab(page, 'Discover').click();
  await button(page, 'Groceries').click();
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toHaveCount(0);
  await ask('second');
  const late = page.waitForResponse((reply) => reply.url().includes(ANSWER));
  await comeBack();
  await expect(sheet(page)).toContainText('Question second');
  await late;
  await expect(button(page, 'Yes')).toBeVisible();

  await standIn.fail({ path: ANSWER, method: 'PUT', status: 500, times: 9 });
  await button(page, 'Yes').click();
  // The sheet is a dialog, too, and closes once the message is there.
  await page.getByTestId('alert-button').click();
  await expect(sheet(page)).toHaveCount(0);

  // Who doesn't want to answer isn't asked again.
  await ask('third');
  await comeBack();
  await expect(sheet(page)).toContainText('Question third');
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toHaveCount(0);
  await expect.poll(() => eventsOf(standIn, 'card-third')).toEqual(['impression', 'dismissal']);
});
