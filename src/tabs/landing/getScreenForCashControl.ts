import type { NavigationState, PartialState } from '@react-navigation/native';

type Route = { name: string; state?: NavigationState | PartialState<NavigationState> };
export type TabBarState = { index: number; routes: readonly Route[] };

const LABELS = new Map([
  ['Balance', 'Balance Tab'],
  ['HomeTab', 'Balance Tab'],
  ['Banking', 'Banking Screen'],
  ['Loan', 'Loans Screen'],
  ['CreditBuilder', 'Credit Builder Screen'],
  ['CreditCardHome', 'Credit Card Screen'],
  ['WalletTab', 'Wallet Tab'],
  ['VantuUpsTab', 'Vantu Ups Tab'],
  ['ProfileTab', 'Profile Tab'],
]);

/** The open tab; on the home tab the screen that lies on top there. */
export function getCurrentScreenName({ routes, index }: TabBarState): string | undefined {
  const route = routes[index];
  if (route?.name !== 'HomeTab') return route?.name;
  return route.state?.routes.at(-1)?.name ?? route.name;
}

/** What analytics call the screen on which the cash-control button is pressed. */
export const getScreenForCashControl = (state: TabBarState): string =>
  LABELS.get(getCurrentScreenName(state) ?? '') ?? 'Unknown Screen';
