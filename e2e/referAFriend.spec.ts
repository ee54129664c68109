import type { Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { demoCustomer, enterCode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const LANDING = '/halden/referrals/v1/landing';

const invitation = (params: Record<string, string>) =>
  `/link/refer-a-friend?${new URLSearchParams({ product: 'vantu_banking', ...params })}`;

test.describe('a friend who follows an invitation', () => {
  test.use({ hasNewFrontDoor: true });

  const apply = async (page: Page) => {
    await page.getByLabel('First name').fill('Nadia');
    await page.getByLabel('Last name').fill('Newman');
    await button(page, 'Next').click();
    await page.getByLabel('Phone number').filter({ visible: true }).fill(demoCustomer('new').phone);
    await button(page, 'Continue').click();
    await enterCode(page);
    await expect(heading(page, 'How can we reach you?')).toBeVisible();
  };

  test('learns what there is to get, and applies as their friend’s', async ({
    app,
    page,
    standIn,
  }) => {
    const campaignId = 'referral-campaign-1';
    await app.open(invitation({ referralCode: 'Evelyn&Brooks', campaignId }), { platform: 'web' });
    await expect(heading(page, 'Your friend has 2,500 points for you')).toBeVisible();
    await page.getByRole('tab', { name: 'What you get with the account' }).click();
    await expect(heading(page, 'Checking that pays you back')).toBeInViewport();
    await button(page, 'Get started').click();
    await apply(page);

    const started = (await standIn.requests())
      .map(({ body }) => body as Record<string, unknown> | undefined)
      .find((body) => body?.command_name === 'START_APPLICATION');
    expect(started).toMatchObject({
      channel: 'REFER_A_FRIEND',
      referrer_details: { referral_code: 'Evelyn&Brooks', campaign_id: campaignId },
    });
  });

  for (const [situation, campaignId, title, isDown] of [
    ['the offer has ended', 'expired', 'This offer has ended', false],
    ['the link is mistyped', 'referral-campaign-7', 'We couldn’t find your invitation', false],
    ['the back end is down', 'referral-campaign-1', 'We couldn’t find your invitation', true],
  ] as const) {
    test(`can apply all the same when ${situation}`, async ({ app, page, standIn }) => {
      if (isDown) await standIn.fail({ path: LANDING, status: 500 });
      await app.open(invitation({ referralCode: 'Evelyn&Brooks', campaignId }), {
        platform: 'web',
      });
      await expect(heading(page, title)).toBeVisible();
      await button(page, 'Open a checking account').click();
      await expect(page.getByLabel('First name')).toBeVisible();
    });
  }
});
