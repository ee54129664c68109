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
  const parts = ring.locator('svg path[fill^="#"], svg path[fill^="rgb"]');
  const faded = ring.locator('svg path[fill-opacity]');
  await expect(parts).toHaveCount(4);
  await expect(faded).toHaveCount(0);
  await page.getByTestId('segment-1').click();
  await expect(ring).toContainText('$310.00');
  await expect(faded).toHaveCount(3);
  await page.getByTestId('segment-1').click();
  await expect(faded).toHaveCount(0);
});

test('a finger on a line asks for the value under it', async ({ app, page }) => {
  await openGallery(app, 'Charts');
  const chart = page.getByTestId('dynamic');
  await expect(chart.locator('svg')).toHaveCount(1);
  await chart.hover();
  await expect(chart).toContainText(/\$\d,\d{3}/);
});

test('charts with hard figures are within everybody’s reach', async ({ app, page }) => {
  await openGallery(app, 'ChartStates');
  await expect(page.getByRole('group', { name: 'Your credit score' }).locator('svg')).toBeVisible();
});
