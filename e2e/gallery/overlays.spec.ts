/*
 * Goes through the gallery's dialogs, loaders and toasts and checks how each is opened, told and
 * left. Much of it is about the focus: a dialog gives it back to its opener or moves it to a new
 * heading, while a toast must not take it at all. Other cases count, so that a warning isn't
 * doubled, a covered button isn't pressed again, and toasts go one by one or with their screen.
 */
import { openGallery } from '../support/openGallery.ts';
import { expect, test } from '../support/test.ts';

test('a flow is left only by saying so', async ({ app, page }) => {
  await openGallery(app, 'Dialogs');
  const dialog = page.getByRole('dialog', { name: 'Leave this transfer?' });
  const cross = page.getByRole('button', { name: 'Close' }).first();

  await cross.click();
  await dialog.getByRole('button', { name: 'Stay' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('entered $25')).toBeVisible();
  await expect(cross).toBeFocused();

  // Works because the focus is on the cross again, as was just checked: Enter opens the same
  // question once more.
  await page.keyboard.press('Enter');
  await dialog.getByRole('button', { name: 'Leave' }).click();
  await expect(page.getByText('left')).toBeVisible();
});

test('a failed request is told with its id', async ({ app, page }) => {
  await openGallery(app, 'Dialogs');
  await page.getByRole('button', { name: 'a request failed' }).click();
  const alert = page.getByTestId('alert-modal');
  await expect(alert).toHaveAccessibleName('Something went wrong');
  await expect(alert).toHaveAccessibleDescription(/./);
  // The id has to be selectable, so that a customer can copy it.
  await expect(alert.getByTestId('alert-request-id')).toHaveCSS('user-select', 'text');
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toBeHidden();
});

test('a second question in the same dialog is heard with its text', async ({ app, page }) => {
  await openGallery(app, 'Dialogs');
  await page.getByTestId('speed-bumps').press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).press('Enter');
  const question = page.getByRole('heading', { name: 'Really?' });
  // The dialog stays and its content changes, so the focus has to move to the new heading. The
  // heading's description is what makes the text heard along with it.
  await expect(question).toBeFocused();
  await expect(question).toHaveAccessibleDescription('This can’t be undone.');
});

test('Escape closes a dialog that is still coming', async ({ app, page }) => {
  // With reduced motion there might be no opening left to interrupt.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openGallery(app, 'Dialogs');
  const opener = page.getByRole('button', { name: 'a request failed' });
  await opener.press('Enter');
  // Nothing is awaited between the two keys, so Escape can arrive while the dialog is still on its
  // way.
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('alert-modal')).toHaveCount(0);
  await expect(opener).toBeFocused();
});

test('a lost connection is told once, and anew after it was confirmed', async ({ app, page }) => {
  await openGallery(app, 'Dialogs');
  const warning = page.getByRole('dialog', { name: 'You’re offline' });
  await page.getByTestId('connection').waitFor();
  // The connection has to come back between the rounds, or there would be no second loss to tell.
  for (const _ of ['first', 'second']) {
    await page.context().setOffline(true);
    await expect(warning).toHaveCount(1);
    await warning.getByRole('button', { name: 'OK' }).click();
    await expect(warning).toBeHidden();
    await page.context().setOffline(false);
  }
});

test('a locked account leads to support, on its page or in the chat', async ({ app, page }) => {
  await openGallery(app, 'Dialogs');
  const dialog = page.getByRole('dialog', { name: 'Your account is locked' });
  await page.getByRole('button', { name: 'Support on its page' }).click();
  // Starts to listen before the click and is awaited after it; a listener set up later could miss
  // the new page.
  const supportPage = page.context().waitForEvent('page');
  await dialog.getByRole('button', { name: 'Contact support' }).click();
  await (await supportPage).close();
  // Support on its own page leaves the dialog open, so it is closed by hand here. The chat further
  // down closes it by itself.
  await dialog.getByRole('button', { name: 'Close' }).last().click();
  await expect(dialog).toBeHidden();

  await page.getByRole('button', { name: 'Support in the chat' }).click();
  await dialog.getByRole('button', { name: 'Contact support' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('chat opened from LOCKED_ACCOUNT_MODAL')).toBeVisible();
});

test('the loader outlasts every request and takes no presses', async ({ app, page }) => {
  await openGallery(app, 'Loaders');
  const loader = page.getByTestId('fullscreen-loader-backdrop');
  await page.getByRole('button', { name: 'Start both' }).click();
  await expect(loader).toBeVisible();
  // The focus may still be on the button under the loader. The count at the end shows that this
  // key didn't start the requests again.
  await page.keyboard.press('Enter');
  await page.waitForTimeout(1800);
  // The first check wants the loader still there after 1.8 seconds, the second waits until it
  // goes.
  await expect(loader).toBeVisible();
  await expect(loader).toBeHidden();
  await expect(page.getByText('started 1 times')).toBeVisible();
});

test('a toast leaves the focus to whoever types', async ({ app, page }) => {
  await openGallery(app, 'Toasts');
  const note = page.getByLabel('Note');
  await page.getByRole('button', { name: 'one for the next screen' }).click();
  await note.pressSequentially('ha');
  await page.getByTestId('global-toast-toast').waitFor();
  // These keys go to whatever has the focus once the toast is there, so "half" is complete if the
  // field kept it.
  await page.keyboard.type('lf');
  await expect(note).toHaveValue('half');
});

test('a toast is heard in sentences, and leaves the focus where it is', async ({ app, page }) => {
  await openGallery(app, 'Toasts');
  const button = page.getByRole('button', { name: 'a failure' });
  await button.press('Enter');
  // The whole text has to match, full stops included, which part its two sentences for a listener.
  await expect(page.locator('[aria-live=polite]')).toHaveText(
    'Your message wasn’t sent. Please try again.',
  );
  await expect(button).toBeFocused();
});

test('toasts stand together until they are pressed or left behind', async ({ app, page }) => {
  await openGallery(app, 'Toasts');
  const toasts = page.getByTestId('global-toast-toast');
  const raise = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await raise('one that stays');
  await raise('one that leaves with its screen');
  await raise('one that stays');
  await expect(toasts).toHaveCount(3);
  // Of three toasts the pressed one goes, and the one bound to its screen goes with the change of
  // screen, which leaves one.
  await toasts.first().click();
  await expect(toasts).toHaveCount(2);
  await raise('go to another screen');
  await expect(toasts).toHaveText(/New message from Ada/);
  // Without first(), Playwright refuses to click if there is more than one toast.
  await toasts.click();
  await expect(toasts).toHaveCount(0);
});
