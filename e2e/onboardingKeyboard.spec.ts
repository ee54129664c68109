import type { Locator, Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { tabTo } from './support/keyboard.ts';
import { demoCustomer, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test.slow();

/** Types into the field that has the focus when its page opens. */
async function typeInto(field: Locator, text: string) {
  await expect(field).toBeFocused();
  await field.page().keyboard.type(text);
}

async function press(page: Page, name: string) {
  await button(page, name).waitFor();
  await tabTo(button(page, name));
  await page.keyboard.press('Enter');
}

test('a newcomer opens an account without a pointer', async ({ app, page }) => {
  const field = (label: string) => page.getByLabel(label).filter({ visible: true });
  await app.open();
  await press(page, 'Create an account');
  await typeInto(field('Phone number'), demoCustomer('new').phone);
  await page.keyboard.press('Enter');
  await typeInto(field('Code, digit 1 of 6'), '123456');
  await expect(field('First name')).toBeFocused();
  // The focus passes by the heading: whoever listens hears it all the same.
  await expect(field('First name')).toHaveAccessibleName('What’s your legal name? First name');
  await press(page, 'Continue');
  await expect(field('Last name')).toHaveAccessibleDescription('Enter your last name.');
  // The form leads to its first fault once more by then, which nobody types quickly enough to notice.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 50)));
  await typeInto(field('First name'), 'Nadia');
  await page.keyboard.press('Tab');
  await typeInto(field('Last name'), 'Newman');
  await page.keyboard.press('Enter');
  await typeInto(field('Email address'), 'nadia@example.com');
  await page.keyboard.press('Enter');
  await press(page, 'Get started');

  await typeInto(field('Street address'), 'maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).waitFor();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await press(page, 'Continue');
  await press(page, 'Confirm');
  await expect(heading(page, 'Is this where you live?')).toBeVisible();
  await press(page, 'Continue');
  await typeInto(field('Date of birth'), '01311990');
  await tabTo(field('SSN or ITIN'));
  await page.keyboard.type('123454321');
  await page.keyboard.press('Enter');
  await press(page, 'Agree and submit');
  await expect(heading(page, 'You’re approved, Nadia!')).toBeVisible();
  await press(page, 'Continue');
  await expect(heading(page, 'Choose a passcode')).toBeVisible();
  await enterPasscode(page, '4826');
});
