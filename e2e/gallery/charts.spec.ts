/*
 * Opens the gallery's charts and checks both what is drawn, by the paths in their svg, and what is
 * told in words to those who can't see the drawing. Choosing a part of the ring is checked by the
 * opacity of the others.
 */
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test('a chart is drawn, and told in figures', async ({ app, page }) => {
  await openGallery(app, 'Charts');
  const cashFlow = page.getByRole('group', { name: 'Money in and money out since June' });
  await expect(cashFlow.locator('svg')).toHaveCount(1);
  await expect(cashFlow).toMatchAriaSnapshot(`
    - group "Money in and money out since June":
      - text: "JUN, Money in $3,200, Money out $2,900. JUL, Money in $3,350, Money out $3,600. AUG, Money in $3,200, Money out $2,450. SEP, Money in $4,100, Money out $3,300"
  `);
});

test('the chosen part of a ring is set off from the others', async ({ app, page }) => {
  await openGallery(app, 'Charts');
  const ring = page.getByTestId('ring');
  // Parts are recognised by a fill written as a hex or rgb colour, so a path with no fill isn't
  // counted as one.
  const parts = ring.locator('svg path[fill^="#"], svg path[fill^="rgb"]');
  const faded = ring.locator('svg path[fill-opacity]');
  await expect(parts).toHaveCount(4);
  await expect(faded).toHaveCount(0);
  await page.getByTestId('segment-1').click();
  await expect(ring).toContainText('$310.00');
  // Of four parts one is chosen, which leaves three faded; pressing the same part again lets go of
  // the choice.
  await expect(faded).toHaveCount(3);
  await page.getByTestId('segment-1').click();
  await expect(faded).toHaveCount(0);
});

test('a line over time is drawn, and its ends are told', async ({ app, page }) => {
  await openGallery(app, 'Charts');
  const chart = page.getByRole('group', { name: 'Price over four months' });
  await expect(chart.locator('svg path[stroke="#"], svg path[fill="none"]').first()).toBeVisible();
  await expect(chart).toContainText('Fri May 01 2026: $2,400, Fri Aug 28 2026');
});

test('charts with hard figures are within everybody’s reach', async ({ app, page }) => {
  await openGallery(app, 'ChartStates');
  await expect(page.getByRole('group', { name: 'Your credit score' }).locator('svg')).toBeVisible();
});
