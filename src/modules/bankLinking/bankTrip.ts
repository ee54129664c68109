import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';
import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import { getLaunchLink } from '@/platform/links/systemLinks';

/*
 * On a phone's browser some banks have their customers sign in on pages of their own, which take the app's place.
 * They lead back to `link/banking/return-from-bank`, often in another tab. The session then goes on with its token.
 */

type Page = { name: string; params?: object };

type BankTrip = {
  linkToken: string;
  /** Where the bank was to be linked. */
  page: Page;
  /** Milliseconds since the epoch. */
  since: number;
};

/** A bank that takes longer begins anew as well. */
const KEPT_FOR_MS = 30 * 60_000;

const keyOf = (userId: string) => `${userId}:BANK_TRIP`;

/** Called before a session opens, as nobody tells when it leads away. */
export async function keepBankTrip(userId: string, linkToken: string) {
  const page = findOpenPage();
  if (!page) return;
  const trip: BankTrip = { linkToken, page, since: Date.now() };
  await setItemInAsyncStorage(keyOf(userId), JSON.stringify(trip));
}

export const forgetBankTrip = (userId: string) =>
  deleteItemFromAsyncStorage(keyOf(userId)).catch(() => {});

export type ReturnedSession = { linkToken: string; returnLink: string };

let returned: (ReturnedSession & { userId: string }) | undefined;

/** The page at which a customer whom the bank has led back goes on, if they left from this device just now. */
export async function endBankTrip(userId: string): Promise<Page | undefined> {
  const stored = await getItemFromAsyncStorage(keyOf(userId)).catch(() => null);
  await forgetBankTrip(userId);
  const returnLink = await getLaunchLink();
  if (!stored || !returnLink) return undefined;
  const { linkToken, page, since }: BankTrip = JSON.parse(stored);
  if (Date.now() - since > KEPT_FOR_MS) return undefined;
  returned = { userId, linkToken, returnLink };
  return page;
}

/** The session with which that page goes on in place of a new one. Nobody else may: it brings the customer's bank. */
export function takeReturnedSession(userId: string): ReturnedSession | undefined {
  const session = returned;
  returned = undefined;
  return session?.userId === userId ? session : undefined;
}

function findOpenPage(): Page | undefined {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return findPageIn(root?.routes.at(-1)?.state);
}

/** As a stack opens it: a page within another stack is named by that one's parameters. */
function findPageIn(stack?: NavigationState | PartialState<NavigationState>): Page | undefined {
  const route = stack?.routes[stack.index ?? 0];
  if (!route) return undefined;
  const inner = findPageIn(route.state);
  return {
    name: route.name,
    params: inner ? { screen: inner.name, params: inner.params } : route.params,
  };
}
