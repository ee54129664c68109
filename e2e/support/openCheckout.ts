import type { FrameLocator, Page } from '@playwright/test';
import { openInHostPage } from './hostPage.ts';
import { enterCode } from './signIn.ts';

type Visit = {
  /** What the partner hands over, which decides in the stand-in how the visit goes. */
  code: string;
  path?: string;
  /** The partner's page leaves the app where it is after it heard how the visit ended. */
  keep?: boolean;
};

/** Opens the partner's page, which holds the app in a frame. */
export const openCheckout = (page: Page, { code, path = '', keep }: Visit) =>
  openInHostPage(page, `/link/wallet/v2/checkout${path}?code=${code}`, { keep });

export const press = (frame: FrameLocator | Page, name: string | RegExp) =>
  frame.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

export const field = (frame: FrameLocator | Page, name: string | RegExp) =>
  frame.getByLabel(name).filter({ visible: true });

/** Proves the number that the partner knows. */
export async function proveNumber(frame: FrameLocator) {
  await press(frame, 'Continue');
  await enterCode(frame);
}
