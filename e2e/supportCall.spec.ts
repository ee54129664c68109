import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const CARLOS = 'checking only';
const QUESTION = 'Did you call us yourself just now?';

test('a customer on the phone says whether it’s them, once and in time', async ({
  page,
  app,
  standIn,
}) => {
  const open = (call: string) => app.open(`/link/support/call/ivr-call/${call}`);
  const answer = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const heading = (name: string) => page.getByRole('heading', { name });

  await app.open();
  await signIn(page, CARLOS);
  await open('first');
  await expect(heading(QUESTION)).toBeVisible();
  await answer('Yes');
  await expect(heading('Thanks for confirming')).toBeVisible();
  await answer('Done');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

  await standIn.postLate();
  await open('first');
  await expect(heading('You’ve already answered')).toBeVisible();

  await open('second');
  await answer('No');
  await expect(heading('Thanks for telling us')).toBeVisible();

  await open('third');
  await expect(heading(QUESTION)).toBeVisible();
  await standIn.moveClock({ advanceMs: 11 * 60_000 });
  await answer('Yes');
  await expect(heading('This question has expired')).toBeVisible();
});
