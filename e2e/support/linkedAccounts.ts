import type { Page } from '@playwright/test';
import { openMenuItem } from './openMenuItem.ts';

/** Bank accounts are listed by either of two services; the flag says by which. */
export const LISTS = [
  { service: 'the banking service', flags: { 'financial-devices-enablements': [] } },
  { service: 'financial devices', flags: { 'financial-devices-enablements': ['FD-API'] } },
];

/** Goes there from the home screen. */
export const openLinkedAccounts = (page: Page) => openMenuItem(page, 'Linked accounts');

/** The row of the account or card whose number ends so. */
export const rowEndingIn = (page: Page, lastFour: string) =>
  page.getByTestId('linked-accounts').getByRole('button', { name: `Ending in ${lastFour}` });

/** The screens of the firm that links banks. */
export const bankSession = (page: Page) => page.frameLocator('iframe[title="Link your bank"]');
