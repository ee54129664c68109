import { useNavigation } from '@react-navigation/native';
import { AutopayStatusWidget } from '@/components/autopay/AutopayStatusWidget';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getNextAutopayDate } from '@/domain/loans/loanDueDates';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';

/** Whether a loan pays itself, and the way to change that. */
export function LoanAutopayStatusWidget({ loan }: { loan: LoanPocket }) {
  const { navigate } = useNavigation();
  const { pocket_id: pocketId, auto_pay } = loan;
  const isOn = auto_pay !== undefined;
  return (
    <AutopayStatusWidget
      isAutoPayEnabled={isOn}
      paymentAccount={usePayingAccount(auto_pay?.payment_source_id)}
      nextAutoPayDate={isOn ? getNextAutopayDate(loan) : undefined}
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
