import { LoanBankPage } from '@/components/posLoan/payment/LoanBankPages';
import { useAppSelector } from '@/core/store/hooks';
import { useLinkPosLoanManualAccountMutation } from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { getPosLoanFinancialDeviceId } from '@/domain/transfers/accounts/posLoanFinancialDevice';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { usePayWith } from './usePayWith';

export { LoanBankInfoPage as PosLoanOnboardingAchManualInfoScreen } from '@/components/posLoan/payment/LoanBankPages';

export function PosLoanOnboardingAchManualEntryScreen() {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const [link] = useLinkPosLoanManualAccountMutation();
  const { open } = useNextPosLoanPage();
  const payWith = usePayWith();
  return (
    <LoanBankPage
      link={async ({ accountNumber, routingNumber }) => {
        const { data, error } = await link({
          posLoanId,
          account_number: accountNumber,
          routing_number: routingNumber,
        });
        if (error) {
          posLoanOnboardingLogger.error(
            'Pay Later Onboarding - Failure - Failed command: Link Manual Account for POS Loan',
            { error, posLoanId },
          );
          throw error;
        }
        if ('device_type' in data) return payWith(getPosLoanFinancialDeviceId(data));
        open({
          name: 'PosLoanOnboardingAchManualGeneralDeclineScreen',
          params: { reasonTitle: data.reason_title, reasonText: data.reason_text },
        });
      }}
      onInfo={() => open({ name: 'PosLoanOnboardingAchManualInfoScreen' })}
    />
  );
}
