import type { FrameLocator, Page } from '@playwright/test';
import { openInHostPage } from './hostPage.ts';
import { field, press } from './openCheckout.ts';
import { demoCustomer, enterCode, enterPasscode } from './signIn.ts';

type Visit = {
  /** Its words steer the lender: see `sandbox/services/posLoan/loanScript.ts`. Without it nothing is prepared. */
  loanId?: string;
  channel?: 'GROVANE_ECOMM' | 'GROVANE_INSTORE' | 'GROVANE_PREQUAL';
  /** The partner's page leaves the app where it is after it heard how the visit ended. */
  keep?: boolean;
};

/** Opens the partner's page, which holds the application for a loan in a frame. */
export const openLoan = (page: Page, { loanId, channel = 'GROVANE_ECOMM', keep }: Visit) =>
  openInHostPage(
    page,
    `/link/onboarding?partnerChannel=${channel}${loanId ? `&loanId=${loanId}` : ''}`,
    { keep },
  );

/** Proves a phone number, from the page that asks for it. */
export async function proveShopper(frame: FrameLocator | Page, phone = demoCustomer('new').phone) {
  await field(frame, 'Phone number').fill(phone);
  await press(frame, 'Continue');
  await enterCode(frame);
}

export async function giveName(frame: FrameLocator) {
  await field(frame, 'First name').fill('Nadia');
  await field(frame, 'Last name').fill('Newman');
  await press(frame, 'Next');
}

export async function giveContactInfo(frame: FrameLocator) {
  await field(frame, 'Email address').fill('nadia.newman@example.com');
  await press(frame, 'Home address');
  await field(frame, 'Street address').pressSequentially('maple st');
  await frame.getByRole('option', { name: /218 Maple Street/ }).click();
  await press(frame, 'Done');
  await press(frame, 'Confirm');
  await press(frame, 'Next');
}

export async function giveIdentity(frame: FrameLocator, taxId = '219-45-6789') {
  await field(frame, 'Date of birth').fill('04/12/1990');
  await field(frame, 'SSN or ITIN').fill(taxId);
  await press(frame, 'Next');
}

/** From the first question to the lender's decision. */
export async function applyForLoan(frame: FrameLocator, taxId?: string) {
  await giveName(frame);
  await giveContactInfo(frame);
  await giveIdentity(frame, taxId);
  await press(frame, 'Agree and continue');
}

/** The same for somebody whom the lender knows, and who has nothing to fill in. */
export async function applyAsCustomer(page: Page, loanId: string) {
  const { phone, passcode } = demoCustomer('everything');
  const frame = await openLoan(page, { loanId, keep: true });
  await proveShopper(frame, phone);
  await enterPasscode(frame, passcode);
  await press(frame, 'Agree and continue');
  return frame;
}

/** By what it costs at a time. */
export async function chooseOffer(frame: FrameLocator | Page, offer: RegExp) {
  await frame.getByRole('radio', { name: offer }).click();
  await press(frame, 'Continue');
}

/** From the page that asks for a card. */
export async function addCard(frame: FrameLocator | Page, number = '4242424242424242') {
  await field(frame, 'Card number').fill(number);
  await field(frame, 'Expires').fill('12/39');
  await field(frame, 'Security code').fill('123');
  await press(frame, 'Add card');
}
