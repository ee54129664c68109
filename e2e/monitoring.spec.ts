import { STAND_IN_PATHS } from '../src/core/api/constants/standInPaths.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test('monitoring hears which screens show and what breaks, but nothing of the customer', async ({
  app,
  page,
  standIn,
}) => {
  const told = async () => {
    const requests = await standIn.requests();
    return JSON.stringify(
      requests.filter(({ path }) => path.startsWith(STAND_IN_PATHS.MONITORING)),
    );
  };
  app.expectError(/a-secret|^$/);
  // As the flag of an earlier visit left it.
  await page.addInitScript(() => localStorage.setItem('DATADOG_RUM_SAMPLE_RATE', '100'));
  await app.open('/?token=a-secret');
  await signIn(page, 'everything');
  await expect.poll(() => page.evaluate('!!window.DD_RUM?.getInitConfiguration()')).toBe(true);
  await page.evaluate(`
    console.error('a-secret in the log');
    Promise.reject({ status: 400, data: { tax_id: 'a-secret' } });
    Promise.reject(Object.assign(new SyntaxError('a-secret in a reply'), { stack: '' }));
    setTimeout(() => { throw new RangeError('a-secret that was typed') });
  `);
  // An error is noted a moment after it was thrown.
  await page.waitForTimeout(500);
  // Whoever leaves the page sends what it still has to tell.
  await page.reload();
  await expect.poll(told).toContain('RangeError');
  expect(await told()).toContain('Balance');
  expect(await told()).not.toMatch(/a-secret|evelyn|2125550102/i);
  // The one of the session is gone with the customer's last use.
  const cookies = await page.context().cookies();
  expect(cookies.map(({ name }) => name)).toEqual(['in-use']);
});
