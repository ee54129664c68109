import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

async function openLink(page: Page, link: string) {
  await page.getByLabel('Link', { exact: true }).fill(link);
  await page.getByRole('button', { name: 'Open the link' }).click();
}

test('a link opens where it belongs: in the web view, in the browser or in the app', async ({
  app,
  page,
  context,
}) => {
  await context.route(/^https:\/\/[^/]+\.example\//, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<html lang="en"><title>Page</title><h1>${new URL(route.request().url()).host}</h1></html>`,
    }),
  );
  await app.open();
  await signIn(page, 'checking only');
  await openGallery(app, 'Session');

  await openLink(page, 'https://web.vantu.example/disputes/42');
  const webPage = page.getByTestId('web-view').contentFrame();
  await expect(webPage.getByRole('heading')).toHaveText('web.vantu.example');
  await page.getByRole('button', { name: 'Close' }).click();

  for (const link of [
    'https://web.vantu.example/careers',
    'https://link.tamlo.example.other.example/link/home',
  ]) {
    const newTab = context.waitForEvent('page');
    await openLink(page, link);
    await expect(await newTab).toHaveURL(link);
  }

  await openLink(page, 'https://link.tamlo.example/link/home');
  await expect(page.getByTestId('total-balance')).toBeVisible();
  expect(context.pages()).toHaveLength(3);
});
