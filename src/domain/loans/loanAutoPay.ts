import { createSelector } from '@reduxjs/toolkit';
import { sharedSelector } from '@/core/store/selectors';
import { vantuStore } from '@/core/store/vantuStore';
import { isDebitCard } from '@/domain/transfers/accounts/accountKinds';
import {
  selectAllWalletDeviceTransferAccounts,
  selectTransferAccountById,
} from '@/domain/transfers/accounts/transferAccountSelectors';
import type { LoanPocket } from './endpoints';
import { selectAllPosLoanPockets } from './loanPocketSelectors';

const payingAccountId = ({ auto_pay }: LoanPocket) => auto_pay?.payment_source_id;

/** Loans that one of the customer's saved debit cards pays by itself. */
export const selectPOSLoansWithDebitCardAutopay = sharedSelector((userId: string) =>
  createSelector(
    [
      selectAllPosLoanPockets(userId),
      selectAllWalletDeviceTransferAccounts({ oneTimeUse: 'false', userId }),
    ],
    (pockets, cards) =>
      pockets.filter((pocket) => cards.some(({ id }) => id === payingAccountId(pocket))),
  ),
);

/** The same of loans at hand, as the accounts are at this moment. */
export const getPOSLoansWithDebitCardAutoPay = (
  userId: string,
  pockets: LoanPocket[],
): LoanPocket[] =>
  pockets.filter((pocket) => {
    const accountId = payingAccountId(pocket);
    const state = vantuStore.store.getState();
    return accountId && isDebitCard(selectTransferAccountById({ userId, accountId })(state));
  });
