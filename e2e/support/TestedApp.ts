import type { Page } from '@playwright/test';
import { appAddress } from '../../scripts/support/appAddress.ts';
import type { LaunchArgument } from '../../scripts/support/launchArguments.ts';
import { appUrl } from './appUrl.ts';

type LaunchArguments = Partial<Record<LaunchArgument, unknown>>;

/** The app in this test's page, and what it complained about in the console. */
export class TestedApp {
  private readonly page: Page;
  private readonly expected: RegExp[] = [];
  private readonly errors: string[] = [];

  constructor(page: Page) {
    this.page = page;
    page.on('pageerror', (error) => this.errors.push(error.stack ?? error.message));
    page.on('console', (message) => {
      // The browser itself reports each refused request; whether the app copes is what tests check.
      const isRefusal = message.text().startsWith('Failed to load resource');
      if (message.type() === 'error' && !isRefusal) this.errors.push(message.text());
    });
    // What is announced stands a second time on the page, for the ear.
    const getByText = page.getByText.bind(page);
    page.getByText = (...text) =>
      getByText(...text).and(page.locator(':not(body > [role=none] > [aria-live] *)'));
    // A dialog that has closed may still be fading: nobody can press its buttons, or hears them.
    const getByRole = page.getByRole.bind(page);
    page.getByRole = (role, options) => {
      const found = getByRole(role, options);
      return options?.includeHidden ? found : found.and(page.locator(':not([inert] *)'));
    };
  }

  /** Opens the app at a path, as the phone shows it unless the launch arguments say otherwise. */
  async open(path = '/', launchArguments: LaunchArguments = {}) {
    const { origin, searchParams } = new URL(appUrl());
    await this.page.goto(
      appAddress(new URL(path, origin).href, {
        ...Object.fromEntries(searchParams),
        // Each test begins on a new device, where card holders would be welcomed first.
        e2eShouldSkipCreditCardFTUX: true,
        ...launchArguments,
      }),
    );
  }

  /** Lets the test pass although the app reports an error like this one. */
  expectError(pattern: RegExp) {
    this.expected.push(pattern);
  }

  unexpectedErrors = () =>
    this.errors.filter((error) => !this.expected.some((pattern) => pattern.test(error)));
}
