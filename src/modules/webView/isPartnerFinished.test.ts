import { isPartnerFinished } from './isPartnerFinished';

const FINISHED = 'https://shop.example/returned';

test.each([
  [{ redirectUrl: `${FINISHED}?order=1` }, FINISHED, true],
  [{ event: 'widgeterror', redirectUrl: FINISHED }, FINISHED, false],
  [{ redirectUrl: 'https://shop.example/cart' }, FINISHED, false],
  [{ redirectUrl: 'https://shop.example.evil.example/' }, 'https://shop.example', false],
  [{ redirectUrl: FINISHED }, undefined, false],
  [{ event: 'opened' }, FINISHED, false],
])('%j with %s expected: %s', (message, finishedUrl, isFinished) => {
  expect(isPartnerFinished(JSON.stringify(message), finishedUrl)).toBe(isFinished);
});
