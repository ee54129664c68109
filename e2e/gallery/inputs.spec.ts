/*
 * Types, corrects and pastes into the gallery's amount, code, identity and address fields, and
 * compares what the page then shows or reports. Most cases are about the caret: digits are removed
 * in the middle or at the end of a formatted value, and the remaining digits have to stay as they
 * were. Loops over a string use it as a count, one key press for each character.
 */
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test('an amount is typed on the keypad', async ({ app, page }) => {
  await openGallery(app, 'Amounts');
  // Each character is the end of a key's test id, so a string is pressed key by key on the drawn
  // keypad and not typed on the keyboard.
  const type = async (keys: string) => {
    for (const key of keys) await page.getByTestId(`keypad-${key}`).click();
  };
  // The second point is refused. The accessible name keeps the amount as typed, $1234.5, while the
  // text is filled up to $1,234.50.
  await type('1234.5.');
  await expect(page.getByRole('img', { name: '$1234.5', exact: true })).toHaveText('$1,234.50');
  await expect(page.getByText('From Checking')).toBeVisible();

  // Two presses on ‹ take the 5 and the point, so the 5 that follows makes 1234 into 12345, which
  // is above the limit of $5,000.
  await type('‹‹5');
  await expect(page.getByRole('img', { name: '$12345', exact: true })).toHaveText('$12,345');
  await expect(page.getByTestId('amount-tooltip')).toHaveText('You can send up to $5,000 a day.');
  await expect(page.locator('[aria-live=assertive]')).toHaveText(
    'You can send up to $5,000 a day.',
  );
  // While the amount is too high, the line that names the account gives way to the hint.
  await expect(page.getByText('From Checking')).toBeHidden();
});

test('a thousand is typed with its comma', async ({ app, page }) => {
  await openGallery(app, 'AmountFields');
  await page.getByTestId('loan').focus();
  await page.keyboard.type('1,250');
  await expect(page.getByText('$1,250', { exact: true })).toBeVisible();
  await expect(page.getByTestId('values')).toContainText('"loan":1250,');
});

test('an amount that Tab leads to is corrected from its end', async ({ app, page }) => {
  await openGallery(app, 'AmountFields');
  await page.getByTestId('loan').focus();
  await page.keyboard.press('Tab');
  // Two characters, so two presses: 1234 is left if both took from the end of the amount.
  for (const _ of '50') await page.keyboard.press('Backspace');
  await expect(page.getByTestId('values')).toContainText('"balance":1234,');
});

test('an amount that is pressed at its beginning is corrected from its end, too', async ({
  app,
  page,
}) => {
  await openGallery(app, 'AmountFields');
  const field = page.getByTestId('balance');
  // Its type lies unseen under the amount that is drawn.
  await field.click({ position: { x: 30, y: 10 } });
  for (const _ of '50') await page.keyboard.press('Backspace');
  await expect(page.getByTestId('values')).toContainText('"balance":1234,');
  // iPhones enlarge the page around smaller type.
  await expect(field).toHaveCSS('font-size', '16px');
});

test('a code is typed, corrected, pasted and refused', async ({ app, page }) => {
  await openGallery(app, 'CodeInputs');
  const box = (position: number) => page.getByLabel(`Code, digit ${position} of 6`);
  const reported = page.getByTestId('code-refuse-text');
  // All of them ask for the focus as the page opens.
  await expect(page.getByLabel(/digit 1 of/).and(page.locator(':focus'))).toHaveCount(1);
  await box(1).click();
  await page.keyboard.type('1299');
  // 1299 loses both nines, and 3456 then completes 12 to 123456.
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('3456');
  await expect(box(6)).toBeFocused();
  await expect(reported).toHaveText('Refuse 123456');

  // The element that reports the code is also the button that refuses it; a refusal empties the
  // boxes and leads back to the first.
  await reported.click();
  const hint = page.getByTestId('code-tooltip');
  await expect(hint).toContainText('That code isn’t right.');
  await expect(box(1)).toBeFocused();
  await expect(box(1)).toHaveValue('');

  // The text arrives in one piece, as a paste does, without key presses; the blank and the hyphen
  // have to be dropped.
  await page.keyboard.insertText('98 76-54');
  await expect(reported).toHaveText('Refuse 987654');
  await expect(hint).toContainText('Didn’t get a code?');
});

test('a phone number is corrected in its middle', async ({ app, page }) => {
  await openGallery(app, 'IdentityInputs');
  const phone = page.getByLabel('Phone number');
  await phone.click();
  await page.keyboard.type('12125550100');
  await expect(phone).toHaveValue('(212) 555-0100');
  await page.keyboard.press('Home');
  // Four steps from the start put the caret behind 212. Backspace takes the last 2, the 3 fills
  // its place, and the 9 is refused.
  for (const _ of '(212') await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Backspace');
  // The 9 finds no room: it would push out the last digit, and a stranger's number would stand there.
  await page.keyboard.type('39');
  await expect(phone).toHaveValue('(213) 555-0100');
});

// The third entry of each row is the text left of the caret, and its length is the number of steps
// from the start. One of the two deletions falls on the separator and must not cost a digit:
// behind "(212) 556-", the first Backspace passes the hyphen, the second takes the 6, and 5 is
// typed instead. The SSN is masked in the end, so its last four digits are what can be compared.
for (const [label, typed, caret, keys, mended] of [
  ['Phone number', '2125560100', '(212) 556-', ['Backspace', 'Backspace', '5'], '(212) 555-0100'],
  ['Phone number', '2125550200', '(212) 555', ['Delete', 'Delete', '1'], '(212) 555-1200'],
  ['Date of birth', '01311990', '01/', ['Backspace', 'Backspace', '2'], '02/31/1990'],
  ['SSN or ITIN', '123456789', '123-45-', ['Backspace', 'Backspace', '9'], '•••-••-6789'],
] as const) {
  test(`${keys.join(', ')} behind "${caret}" changes no other digit of ${typed}`, async ({
    app,
    page,
  }) => {
    await openGallery(app, 'IdentityInputs');
    const field = page.getByLabel(label, { exact: true });
    await field.click();
    await page.keyboard.type(typed);
    await page.keyboard.press('Home');
    for (const _ of caret) await page.keyboard.press('ArrowRight');
    for (const key of keys) await page.keyboard.press(key);
    await expect(field).toHaveValue(mended);
  });
}

test('a suggestion is picked', async ({ app, page }) => {
  await openGallery(app, 'TextInputs');
  // Of the elements that bear this label, the one that is an input is meant.
  const address = page.getByLabel('Home address', { exact: true }).and(page.locator('input'));
  await address.click();
  await page.keyboard.type('12');
  await page.getByRole('option', { name: /12 Mill Road/ }).click();
  await expect(address).toHaveValue('12 Mill Road');
  await expect(page.getByTestId('autocomplete-list')).toBeHidden();
});
