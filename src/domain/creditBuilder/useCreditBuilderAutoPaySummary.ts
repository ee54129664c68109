/*
 * Gathers what a screen needs to tell about autopay on the default credit builder account. The
 * pocket leads to the amount and to the id of the paying account, that id leads to the transfer
 * account, and its balance together with the amount decides the risk.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { selectCreditBuilderPocketAutopayAmount } from './creditBuilderSelectors';
import { isAutoPayAtRisk } from './creditBuilderStatusOf';
import { useDefaultCreditBuilderPocket } from './useDefaultCreditBuilderPocket';

/** How the account's payments make themselves. */
export function useCreditBuilderAutoPaySummary() {
  const userId = useAppSelector(selectUserId);
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  const autoPayAmount = useAppSelector(
    selectCreditBuilderPocketAutopayAmount(pocketIds, pocket?.pocket_id ?? ''),
  );
  // Hooks can't be skipped, so without autopay the lookup below still runs, with an empty id.
  const autoPayAccountId = pocket?.auto_pay?.payment_source_id ?? '';
  const autoPayAccount = useAppSelector(
    selectTransferAccountById({ userId, accountId: autoPayAccountId }),
  );
  const availableBalance = autoPayAccount?.availableBalance;
  // Without a paying account the name is '' while the balance stays undefined, which keeps an
  // unknown balance apart from one of 0.
  return {
    isAutoPayEnabled: pocket?.auto_pay !== undefined,
    autoPayAmount,
    autoPayAccountId,
    autoPayAccount,
    autoPayAccountName: autoPayAccount ? getAccountDisplayName(autoPayAccount) : '',
    autoPayPocketBalance: availableBalance,
    isAutoPayAtRisk: isAutoPayAtRisk(pocket, { autoPayAmount, availableBalance }),
  };
}
