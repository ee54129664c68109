import { standInUrl } from './support/appUrl.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('whoever lets a month pass on the stand-in’s own page finds pay in the app', async ({
  app,
  context,
  page,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  const balance = page.getByTestId('total-balance');
  const before = await balance.innerText();

  const guide = await context.newPage();
  await guide.goto(`${standInUrl()}/sandbox`);
  const clock = guide.locator('#clock p');
  const time = await clock.innerText();
  await guide.getByRole('button', { name: 'A month later' }).click();
  await expect(clock).not.toHaveText(time);
  await guide.close();

  // The open app hears of it with the next flags.
  await expect(balance).not.toHaveText(before, { timeout: 15_000 });
  await page.reload();
  await expect(balance).toContainText('$');
  await expect(balance).not.toHaveText(before);
});
