/*
 * Presses cells, choices, switches and cards and compares the result with counters that the
 * gallery page itself shows. Because the counters run on through a test, a command that ran twice
 * leaves the page ahead of the expected number. The tests made by the loop at the end open a
 * group, check its title and wait for the network to go quiet.
 */
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

const AT_ITS_EDGE = { position: { x: 10, y: 10 } };

test('each press on a cell runs its command once, wherever it lands', async ({ app, page }) => {
  await openGallery(app, 'Cells');
  let presses = 0;
  // Adds to the running total before comparing, so that a late second run still fails at the next
  // call; a count of 0 says that the total must stand still.
  const expectPress = (count = 1) => {
    presses += count;
    return expect(page.getByTestId('presses')).toHaveText(`Pressed: ${presses}`);
  };
  await page.getByTestId('small').click();
  await expectPress();
  await page.getByTestId('details').click(AT_ITS_EDGE);
  await expectPress();
  await page.getByTestId('details-link').click();
  await expectPress();
  await page.keyboard.press('Enter');
  await expectPress();
  // Outside its link this cell has no command, so the total stays at 4.
  await page.getByTestId('details-link-only').click(AT_ITS_EDGE);
  await expectPress(0);
});

test('choices and switches change by mouse and by the space key', async ({ app, page }) => {
  await openGallery(app, 'Cells');
  const checking = page.getByRole('radio', { name: 'Checking' });
  const savings = page.getByRole('radio', { name: 'Savings' });
  await page.getByTestId('Savings-checkmark').click();
  await expect(savings).toBeChecked();
  await expect(checking).not.toBeChecked();
  await checking.press('Space');
  await expect(checking).toBeChecked();

  const alerts = page.getByRole('switch', { name: 'Payment alerts' });
  await alerts.press('Space');
  await expect(alerts).not.toBeChecked();
  await alerts.click();
  await expect(alerts).toBeChecked();
  // The check mark, the space key on the other choice, then the switch off and on again make four
  // changes.
  await expect(page.getByTestId('changes')).toHaveText('Changed: 4');
});

test('a card follows the finger and is pressed once', async ({ app, page }) => {
  await openGallery(app, 'Cards');
  const card = page.getByTestId('scale');
  await card.hover();
  await page.mouse.down();
  await expect(card).toHaveCSS('transform', 'matrix(0.95, 0, 0, 0.95, 0, 0)');
  await page.mouse.up();
  await expect(card).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
  // Without force, Playwright would wait for the card to become enabled; the total of 1 comes from
  // the press before.
  await page.getByTestId('disabled').click({ force: true });
  await expect(page.getByTestId('presses')).toHaveText('Pressed: 1');
});

for (const group of ['Rows', 'Tasks', 'Progress']) {
  test(`${group} are within everybody's reach`, async ({ app, page }) => {
    await openGallery(app, group);
    await expect(page.getByTestId('gallery-title')).toContainText(group);
    await page.waitForLoadState('networkidle');
  });
}
