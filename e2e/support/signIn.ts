import { expect, type FrameLocator, type Page } from '@playwright/test';
import { decodeJwt } from 'jose';
import { DEMO_CODE } from '../../sandbox/customers/customerSeeds.ts';
import { demoCustomers } from '../../sandbox/customers/demoCustomers.ts';
import { STAND_IN_PATHS } from '../../src/core/api/constants/standInPaths.ts';
import {
  AUTH0_PASSCODE_GRANT_TYPE,
  AUTH0_PASSCODE_REALM,
  TOKEN_PATH,
  type TokenReply,
} from '../../src/core/auth/endpoints.ts';
import { withAccounts } from '../../src/core/enrollments/enrollmentRules.ts';
import {
  KELVRA_USER_ID_JWT_KEY,
  USER_LEGACY_ENROLLMENTS,
  USER_LEGACY_ENROLLMENTS_DISPLAY_STATUS,
} from '../../src/core/session/claims.ts';
import type { Session } from '../../src/core/session/types.ts';
import type { TestUser } from '../../src/developerTools/testAccount/endpoints.ts';
import { standInUrl } from './appUrl.ts';

export type Situation = (typeof demoCustomers)[number]['situation'];

export function demoCustomer(situation: Situation) {
  const customer = demoCustomers.find((each) => each.situation === situation);
  if (!customer) throw new Error(`There is no demo customer "${situation}"`);
  return customer;
}

/** Goes from the welcome screen to where the code is asked for. */
export async function askForCode(
  page: Page,
  phone: string,
  way: 'Sign in' | 'Create an account' | 'Open an account' = 'Sign in',
) {
  await page.getByRole('button', { name: way }).click();
  await page.getByLabel('Phone number').fill(phone);
  await page.getByRole('button', { name: 'Continue' }).click();
}

export async function askForEmailCode(page: Page, email: string) {
  await page.getByLabel('Email address').fill(email);
  await page.getByRole('button', { name: 'Continue' }).filter({ visible: true }).click();
}

export const enterCode = (page: Page | FrameLocator, code = DEMO_CODE) =>
  page.getByLabel('Code, digit 1 of 6').filter({ visible: true }).fill(code);

/** What the app says of the code. */
export const underCode = (page: Page) =>
  page.getByTestId('passwordless-input-tooltip').filter({ visible: true });

export const passcodeBoxes = (page: Page | FrameLocator) =>
  page.getByLabel(/Passcode( again)?, digit/).filter({ visible: true });

export const enterPasscode = (page: Page | FrameLocator, passcode: string) =>
  passcodeBoxes(page).first().fill(passcode);

/** What the app says of the passcode. */
export const underPasscode = (page: Page | FrameLocator) =>
  page.getByTestId('passcode-input-tooltip');

/** Answers with the last four digits of a number that proves who the customer is. */
export async function enterLastFour(page: Page, digits: string) {
  const next = page.getByRole('button', { name: /^(Continue|Next)$/ }).filter({ visible: true });
  await page
    .getByLabel(/Last four/)
    .filter({ visible: true })
    .fill(digits);
  await next.click();
  await expect(next.and(page.locator('[aria-busy=true]'))).toHaveCount(0);
}

/** Signs a customer with a passcode in, from the welcome screen to the home screen. */
export async function signInByHand(page: Page, situation: Situation) {
  const { phone, passcode } = demoCustomer(situation);
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await page.getByTestId('total-balance').waitFor();
}

/**
 * Has the app that was just opened find a customer with a passcode signed in, as after a restart. Much quicker than
 * `signInByHand`, for tests of anything else than signing in.
 */
export async function signIn(page: Page, who: Situation | TestUser) {
  const customer = typeof who === 'string' ? demoCustomer(who) : who;
  const session = await startSession(page, customer);
  await keepSession(page, session);
  await page.reload({ waitUntil: 'commit' });
  const hasLeftChecking = session.enrollmentsDisplay?.vantu_banking === 'OFF';
  const balance = page.getByTestId(
    hasLeftChecking ? 'credit-card-card-limit-amount' : 'total-balance',
  );
  // Home may open the welcome to a product over itself at once.
  const welcome = page.getByRole('button', { name: 'Got it' });
  await balance.or(welcome).filter({ visible: true }).first().waitFor();
}

type Secrets = Pick<TestUser, 'email' | 'passcode'>;

export async function startSession(
  { request }: Pick<Page, 'request'>,
  { email, passcode }: Secrets,
): Promise<Session> {
  const reply = await request.post(`${standInUrl()}${STAND_IN_PATHS.AUTH_LOGIN}${TOKEN_PATH}`, {
    form: {
      grant_type: AUTH0_PASSCODE_GRANT_TYPE,
      realm: AUTH0_PASSCODE_REALM,
      username: email,
      password: passcode,
    },
  });
  const token: TokenReply = await reply.json();
  const claims = decodeJwt<Record<string, string>>(token.access_token);
  const enrollments = readClaim(claims[USER_LEGACY_ENROLLMENTS]);
  return {
    userId: claims[KELVRA_USER_ID_JWT_KEY],
    enrollments: enrollments && withAccounts(enrollments),
    enrollmentsDisplay: readClaim(claims[USER_LEGACY_ENROLLMENTS_DISPLAY_STATUS]),
    token: {
      accessToken: token.access_token,
      expiresIn: token.expires_in,
      tokenType: token.token_type,
      scope: token.scope,
    },
    refreshToken: token.refresh_token,
    isStepUpToken: false,
    createdTime: 0,
    // The app renews it at once, and keeps what it keeps of any sign-in.
    expirationTime: 0,
  };
}

const readClaim = (text?: string) => text && JSON.parse(text);

/** Leaves a session where the app keeps its own. */
const keepSession = (page: Page, session: Session) =>
  page.evaluate(async (text) => {
    // The welcome screen may still be loading, and would complain about what never comes.
    window.addEventListener('unhandledrejection', (event) => event.preventDefault());
    window.addEventListener('error', (event) => event.preventDefault());
    window.stop();
    const done = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    const opening = indexedDB.open('secure-storage');
    opening.onupgradeneeded = () => opening.result.createObjectStore('items');
    const database = await done(opening);
    const items = () => database.transaction('items', 'readwrite').objectStore('items');
    const algorithm = { name: 'AES-GCM', length: 256, iv: new Uint8Array(12) };
    const key =
      (await done<CryptoKey | undefined>(items().get('key'))) ??
      (await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']));
    const cipher = await crypto.subtle.encrypt(algorithm, key, new TextEncoder().encode(text));
    await done(items().put(key, 'key'));
    await done(items().put({ iv: algorithm.iv, cipher }, 'item:vantu_user_session'));
    localStorage.setItem('SIGNED_IN_LAST_USE', `${Date.now()}`);
    localStorage.setItem('starts-elsewhere', 'true');
  }, JSON.stringify(session));

/** The customer was in another tab until the page opens, and isn't asked for the passcode. */
export const keepInUse = (page: Page) =>
  page.addInitScript(() => {
    if (localStorage.getItem('SIGNED_IN_LAST_USE')) {
      localStorage.setItem('SIGNED_IN_LAST_USE', `${Date.now()}`);
    }
  });

/** Has the app ask whether the customer really leaves, and gives the button that says yes. */
export async function askToSignOut(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  return page.getByRole('dialog').getByRole('button', { name: 'Sign out' });
}

/** Opens the app where the device has lost its session, but not what lets the passcode back in. */
export async function comeBackByPasscode(page: Page) {
  await page.evaluate(async () => {
    const done = (request: IDBRequest) =>
      new Promise((resolve) => request.addEventListener('success', resolve));
    const opening = indexedDB.open('secure-storage');
    await done(opening);
    const items = opening.result.transaction('items', 'readwrite').objectStore('items');
    await done(items.delete('item:vantu_user_session'));
  });
  await page.reload();
}
