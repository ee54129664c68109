import { expect, type FrameLocator, type Page } from '@playwright/test';
import { type HostPageOptions, openInHostPage } from './hostPage.ts';
import { enterCode, enterPasscode } from './signIn.ts';

type Visit = HostPageOptions & {
  /** What the partner hands over, which decides in the stand-in how the visit goes. */
  code: string;
  path?: string;
};

/** Opens the partner's page, which holds the app in a frame. */
export const openCheckout = (page: Page, { code, path = '', ...options }: Visit) =>
  openInHostPage(page, `/link/wallet/v2/checkout${path}?code=${code}`, options);

export const press = (frame: FrameLocator | Page, name: string | RegExp) =>
  frame.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

export const field = (frame: FrameLocator | Page, name: string | RegExp) =>
  frame.getByLabel(name).filter({ visible: true });

/** Proves the number that the partner knows. */
export async function proveNumber(frame: FrameLocator) {
  await press(frame, 'Continue');
  await enterCode(frame);
}

/** Answers a newcomer’s questions. */
export async function tellWhoYouAre(frame: FrameLocator) {
  await field(frame, 'First name').fill('Nadia');
  await field(frame, 'Last name').fill('Newman');
  await press(frame, 'Continue');
  await field(frame, 'Email address').fill('nadia.newman@example.com');
  await press(frame, 'Home address');
  await field(frame, 'Street address').pressSequentially('maple st');
  await frame.getByRole('option', { name: /218 Maple Street/ }).click();
  await press(frame, 'Done');
  await press(frame, 'Confirm');
}

export async function choosePasscode(frame: FrameLocator) {
  await enterPasscode(frame, '7391');
  await expect(frame.getByRole('heading', { name: 'Type it once more' })).toBeVisible();
  await enterPasscode(frame, '7391');
}
