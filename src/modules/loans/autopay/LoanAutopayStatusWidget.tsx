import { useNavigation } from '@react-navigation/native';
import { AutopayStatusWidget } from '@/components/autopay/AutopayStatusWidget';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';

/** Whether a loan pays itself, and the way to change that. */
export function LoanAutopayStatusWidget({ loan }: { loan: LoanPocket }) {
  const { navigate } = useNavigation();
  const { pocket_id: pocketId, auto_pay, pos_loan_terms, loan_payment_summary } = loan;
  const isOn = auto_pay !== undefined;
  // Until the store has taken the money, the dates may still change.
  const hasDate = isOn && pos_loan_terms?.is_fully_settled === true;
  return (
    <AutopayStatusWidget
      isAutoPayEnabled={isOn}
      paymentAccount={usePayingAccount(auto_pay?.payment_source_id)}
      nextAutoPayDate={hasDate ? loan_payment_summary?.next_due_date : undefined}
      onPress={() =>
        navigate('LoanDetail', { screen: 'LoanAutopaySettings', params: { pocketId } })
      }
    />
  );
}

function usePayingAccount(accountId?: string) {
  const userId = useAppSelector(selectUserId);
  useAccountLists({ skip: !accountId });
  return useAppSelector(selectTransferAccountById({ userId, accountId }));
}
