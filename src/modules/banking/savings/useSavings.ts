/*
 * Gathers what a savings balance view needs: the total available, the default pocket's id, the
 * chart flag, the account's opening date and the balance history. The balance is read first
 * because it goes into the history request.
 */
import { useBankingUserOpenDate } from '@/core/bankingUser/useBankingUser';
import { useBooleanFlag } from '@/core/flags/useBooleanFlag';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetCashFlowByTypeHistoryQuery } from '@/domain/banking/endpoints/bankingApi';
import { selectDefaultSavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsPocketsAvailableBalance } from '@/domain/banking/pockets/savingsSelectors';
import { useCashFlowByTypeRequest } from '../charts/useCashFlowByTypeRequest';

/** What the customer has saved, and how it came to that where charts are shown. */
export function useSavings() {
  const userId = useAppSelector(selectUserId);
  const availableBalance = useAppSelector(selectSavingsPocketsAvailableBalance(userId));
  // An empty string when there is no default pocket, so callers always get a string.
  const accountId = useAppSelector(selectDefaultSavePocket(userId))?.pocket_id ?? '';
  const canViewCharts = useBooleanFlag('user-can-view-banking-charts');
  const request = useCashFlowByTypeRequest('Saving', String(availableBalance));
  // While the flag is off no request is made, and history holds neither data nor an error.
  const history = useGetCashFlowByTypeHistoryQuery(request, { skip: !canViewCharts });
  const accountOpenDate = useBankingUserOpenDate();
  return { availableBalance, accountId, canViewCharts, history, accountOpenDate };
}
