import type { FrameLocator, Page } from '@playwright/test';
import { type HostPageOptions, openInHostPage } from './hostPage.ts';
import { enterCode } from './signIn.ts';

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
