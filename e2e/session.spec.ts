import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const MINUTE_MS = 60 * 1000;

test('a session about to end is renewed once, before anything else is asked', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'everything');
  // Leaves the page, so that nothing it still asks for counts below.
  await page.goto('about:blank');
  const earlier = await standIn.requests();
  const oldTokens = new Set(earlier.map(({ tokenId }) => tokenId).filter(Boolean));

  await page.clock.setSystemTime(Date.now() + 59.5 * MINUTE_MS);
  await app.open();
  await expect(page.getByTestId('total-balance')).toHaveText('$5,132.69');

  const later = (await standIn.requests()).slice(earlier.length);
  expect(later.filter(({ path }) => path === '/auth/oauth/token')).toHaveLength(1);
  const signedRequests = later.filter(({ tokenId }) => tokenId);
  expect(signedRequests.length).toBeGreaterThan(1);
  expect(signedRequests.filter(({ tokenId }) => oldTokens.has(tokenId))).toEqual([]);
});
