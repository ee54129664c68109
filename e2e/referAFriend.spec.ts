import type { Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { comeBack } from './support/comeBack.ts';
import { demoCustomer, enterCode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const LANDING = '/halden/referrals/v1/landing';

const invitation = (params: Record<string, string>) =>
  `/link/refer-a-friend?${new URLSearchParams({ product: 'vantu_banking', ...params })}`;

test.describe('a friend who follows an invitation', () => {
  test.use({ hasNewFrontDoor: true });

  const askForCode = async (page: Page) => {
    await button(page, 'Get started').click();
    await page.getByLabel('First name').fill('Nadia');
    await page.getByLabel('Last name').fill('Newman');
    await button(page, 'Next').click();
    await page.getByLabel('Phone number').filter({ visible: true }).fill(demoCustomer('new').phone);
    await button(page, 'Continue').click();
    await page.getByLabel('Code, digit 1 of 6').waitFor();
  };

  const apply = async (page: Page) => {
    await askForCode(page);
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
    await page.getByRole('button', { name: 'What you get with the account' }).click();
    await expect(heading(page, 'Checking that pays you back')).toBeInViewport();
    await askForCode(page);
    // Phones do so by themselves while their owner reads the text message.
    await page.reload();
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
      const firstName = page.getByLabel('First name');
      await firstName.focus();
      // What the field hears when the window is left, in which it keeps the caret.
      await firstName.dispatchEvent('focusout');
      const invitationRead = page.waitForResponse((reply) => reply.url().includes(LANDING));
      await comeBack(page);
      await invitationRead;
      await expect(firstName).toBeFocused();
      await expect(page.getByText('Enter your first name.')).toHaveCount(0);
    });
  }
});

test.describe('a customer', () => {
  const person = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name });

  /** A phone on which the customer allowed their contacts earlier. */
  const allowContacts = (page: Page) =>
    page.addInitScript(() => localStorage.setItem('played-contacts-permission', 'granted'));

  /** Plays the phone's text messages; gives what was handed to them. */
  function playMessages(page: Page) {
    const texts: string[] = [];
    page.on('dialog', async (dialog) => {
      if (dialog.type() === 'prompt') texts.push(`${dialog.message()}: ${dialog.defaultValue()}`);
      await dialog.accept();
    });
    return texts;
  }

  async function openInvitations(page: Page) {
    await page.getByRole('button', { name: 'Invite friends' }).click();
    await expect(heading(page, 'Invite friends, and you both get 2,500 points')).toBeVisible();
  }

  test('syncs contacts, invites one by text message, and finds them invited after a reload', async ({
    app,
    page,
  }) => {
    const texts = playMessages(page);
    await app.open();
    await signIn(page, 'everything');
    await openInvitations(page);
    await page.getByRole('button', { name: 'Sync contacts' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Sync contacts' }).click();
    await expect(person(page, 'Ana López')).toContainText('Already on Tamlo');

    await page.getByLabel('Name or phone number').fill('dad');
    await expect(person(page, 'Carmen Ortiz')).toHaveCount(0);
    await button(page, 'Invite Dad').click();
    await button(page, /555-0143/).click();
    await expect(person(page, 'Dad')).toContainText('Invited');
    expect(texts).toEqual([
      expect.stringMatching(
        /to 9185550143: .*refer-a-friend\?product=vantu_banking&referralCode=Evelyn%26Brooks&campaignId=referral-campaign-1$/,
      ),
    ]);

    await page.reload();
    await openInvitations(page);
    await expect(person(page, 'Dad')).toContainText('Invited');
    await expect(button(page, 'Invite Carmen Ortiz')).toBeVisible();
    await expect(button(page, 'Invite Dad')).toHaveCount(0);
  });

  test('copies the invitation on a device without text messages, and learns when it isn’t listed', async ({
    app,
    page,
    context,
    standIn,
  }) => {
    app.expectError(/Unable to record an invitation/);
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await allowContacts(page);
    await page.addInitScript(() => localStorage.setItem('played-sms-app', 'none'));
    await app.open();
    await signIn(page, 'everything');
    await openInvitations(page);
    await button(page, 'Invite Carmen Ortiz').click();
    await expect(page.getByText('Your invitation is copied').last()).toBeVisible();
    await expect(person(page, 'Carmen Ortiz')).toContainText('Invited');
    expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('Evelyn%26Brooks');

    await standIn.fail({ path: '/halden/referrals/v1/invitations', status: 500 });
    await button(page, 'Invite Tyler Brooks').click();
    await expect(page.getByText('We couldn’t add Tyler Brooks to your list').last()).toBeVisible();
    await expect(button(page, 'Invite Tyler Brooks')).toBeVisible();
  });

  test('is told when the list can’t be loaded and when there is no offer, and how it works', async ({
    app,
    page,
    standIn,
  }) => {
    await app.open();
    await signIn(page, 'everything');
    await standIn.fail({ path: '/halden/referrals/v1/referrer-code', status: 500 });
    await page.getByRole('button', { name: 'Invite friends' }).click();
    await expect(page.getByText('We couldn’t load your invitations')).toBeVisible();
    await tryAgain(standIn, button(page, 'Try again'));
    await expect(person(page, 'Hannah Lee')).toContainText('You earned 2,500 points');
    await button(page, /^Marcus Bell/).click();
    await expect(heading(page, 'How it works')).toBeVisible();
    await expect(page.getByText('They open an account')).toBeVisible();

    await standIn.setFlags({ 'referral-program-2023-v1': { status: 'Paused' } });
    await app.open('/link/banking/refer-a-friend/reminder');
    await button(page, 'See your invitations').click();
    await expect(heading(page, 'This offer has ended')).toBeVisible();
  });
});
