import { BankNumbersInfoPage } from '@/components/bankNumbers/BankNumbersInfoPage';
import { BankNumbersPage } from '@/components/bankNumbers/BankNumbersPage';
import { explainFailure } from '@/core/api/explainFailure';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLinkPosLoanManualAccountMutation } from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { getPosLoanFinancialDeviceId } from '@/domain/transfers/accounts/posLoanFinancialDevice';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { usePayWith } from './usePayWith';
import './strings';

/** Adds a bank account by its numbers, which then pays the loan. */
export function PosLoanOnboardingAchManualEntryScreen() {
  const dispatch = useAppDispatch();
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const [link] = useLinkPosLoanManualAccountMutation();
  const { open } = useNextPosLoanPage();
  const payWith = usePayWith();
  return (
    <BankNumbersPage
      title={templateTs1('posLoanAddBankAccount')}
      subtitle={templateTs1('posLoanBankAccountSubtitle')}
      buttonText={templateTs1('posLoanBankAccountButton')}
      analytics={['PosLoanOnboardingAchManualEntryButton']}
      product="Loans"
      backgroundColor="backgroundSecondary"
      onSubmit={async ({ accountNumber, routingNumber }) => {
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
          const explanation = explainFailure(error, templateTs1('loanMethodsThing'), {
            headerText: templateTs1('posLoanBankAccountFailedTitle'),
            subheaderText: templateTs1('posLoanBankAccountFailedText'),
          });
          dispatch(showErrorModal({ ...explanation, product: 'Loans' }));
        } else if ('device_type' in data) payWith(getPosLoanFinancialDeviceId(data));
        else open({ name: 'PosLoanOnboardingAchManualGeneralDeclineScreen' });
      }}
      onInfo={() => open({ name: 'PosLoanOnboardingAchManualInfoScreen' })}
      testID="pos-loan-onboarding-ach-manual"
    />
  );
}

export const PosLoanOnboardingAchManualInfoScreen = () => (
  <BankNumbersInfoPage
    title={templateTs1('posLoanOnboardingManualAchInfoHeader')}
    subtitle={templateTs1('posLoanOnboardingManualAchInfoSubheader')}
    backgroundColor="backgroundSecondary"
    testID="pos-loan-onboarding-ach-manual-info"
    layoutTestID="pos-loan-onboarding-ach-manual-info-screen"
  />
);
