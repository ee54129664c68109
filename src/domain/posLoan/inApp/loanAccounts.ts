import type { SelectedPaymentDetails } from '@/domain/creditBuilder/onboarding/endpoints';
import {
  isCheckingPocketAccount,
  isLinkedAccount,
  isPocketAccount,
} from '@/domain/transfers/accounts/accountKinds';
import { isDebitCardExpired } from '@/domain/transfers/accounts/debitCardRules';
import {
  DebitCardTransferAccount,
  LinkedTransferAccount,
  PocketTransferAccount,
  type TransferAccount,
} from '@/domain/transfers/accounts/TransferAccount';
import type { PosLoanOffer } from '../endpoints';
import { selectedOfferPaymentMethodsAllowed } from '../posLoanOffers';
import type { PosLoanPaymentMethods } from './endpoints';

type LoanAccount = PocketTransferAccount | LinkedTransferAccount | DebitCardTransferAccount;

/** Pockets first; the newest of the others comes last in the reply, and here before the older ones. */
export const toLoanAccounts = (methods: PosLoanPaymentMethods): LoanAccount[] => [
  ...Object.values(methods.pockets).map((pocket) => new PocketTransferAccount(pocket)),
  ...Object.values(methods.plaid_linked_accounts)
    .map((account) => new LinkedTransferAccount(account))
    .reverse(),
  ...Object.values(methods.debit_wallet_devices)
    .map((device) => new DebitCardTransferAccount(device))
    .reverse(),
];

/** Those that an offer takes, and that still work. */
export function getAccountsFor(
  offer: PosLoanOffer | undefined,
  accounts: LoanAccount[],
): LoanAccount[] {
  const { isPocketsAllowed, isAchAllowed, isDebitAllowed } =
    selectedOfferPaymentMethodsAllowed(offer);
  return accounts.filter((account) => {
    if (isPocketAccount(account)) return isPocketsAllowed;
    return isLinkedAccount(account) ? isAchAllowed : isDebitAllowed && !isDebitCardExpired(account);
  });
}

/**
 * What pays an offer. Nothing that it doesn't take does, also not what was chosen for another one. Of the pockets
 * that is the first which can pay what is due at once, or holds anything at all.
 */
export function findPayingAccount(
  offer: PosLoanOffer | undefined,
  accounts: LoanAccount[] = [],
  chosenId?: string,
): LoanAccount | undefined {
  const usable = getAccountsFor(offer, accounts);
  const chosen = usable.find(({ id }) => id === chosenId);
  if (chosen) return chosen;
  // The chosen account was just added, and isn't listed yet. Nothing pays in its place.
  if (chosenId && !accounts.some(({ id }) => id === chosenId)) return undefined;
  const dueToday = offer?.down_payment_amount ?? 0;
  const canPay = ({ availableBalance }: PocketTransferAccount) =>
    dueToday > 0 ? availableBalance >= dueToday : availableBalance > 0;
  const pockets = usable.filter(isPocketAccount).filter(canPay);
  return (
    pockets.find(isCheckingPocketAccount) ??
    pockets[0] ??
    usable.find((account) => !isPocketAccount(account))
  );
}

/** As the lender is told of it. */
export function toPaymentDetails(account: TransferAccount): SelectedPaymentDetails {
  if (isPocketAccount(account)) return { type: 'BANKING_POCKET_AGGREGATE', pocket_id: account.id };
  return isLinkedAccount(account)
    ? { type: 'BANKING_PLAID_LINKED_ACCOUNT_AGGREGATE', linked_account_id: account.id }
    : { type: 'BANKING_DEBIT_WALLET_DEVICE_AGGREGATE', device_id: account.id };
}
