/*
 * Wraps the shared pages for bank numbers with the texts and look of a loan. The form hands its
 * numbers to link, which also moves on when it succeeds; if it rejects, the error is turned into
 * an explanation and shown in the app's error modal.
 */
import { BankNumbersInfoPage } from '@/components/bankNumbers/BankNumbersInfoPage';
import { type BankNumbers, BankNumbersPage } from '@/components/bankNumbers/BankNumbersPage';
import { explainFailure } from '@/core/api/explainFailure';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  /** Links the account and goes on; what it throws is told to the customer. */
  link: (numbers: BankNumbers) => Promise<unknown>;
  onInfo: () => void;
}

/** Adds a bank account by its numbers, which then pays the loan. */
export function LoanBankPage({ link, onInfo }: Props) {
  const dispatch = useAppDispatch();
  return (
    <BankNumbersPage
      title={templateTs1('posLoanAddBankAccount')}
      subtitle={templateTs1('posLoanBankAccountSubtitle')}
      buttonText={templateTs1('posLoanBankAccountButton')}
      analytics={['PosLoanOnboardingAchManualEntryButton']}
      product="Loans"
      backgroundColor="backgroundSecondary"
      onSubmit={(numbers) =>
        link(numbers).catch((error) => {
          // The rejection ends here, so the promise given to the form resolves after a failed link
          // too, and the form can't tell the two outcomes apart by it.
          const explanation = explainFailure(error, templateTs1('loanMethodsThing'), {
            headerText: templateTs1('posLoanBankAccountFailedTitle'),
            subheaderText: templateTs1('posLoanBankAccountFailedText'),
          });
          // The product is set after the spread, so it is Loans whatever the explanation may hold.
          dispatch(showErrorModal({ ...explanation, product: 'Loans' }));
        })
      }
      onInfo={onInfo}
      testID="pos-loan-onboarding-ach-manual"
    />
  );
}

export const LoanBankInfoPage = () => (
  <BankNumbersInfoPage
    title={templateTs1('posLoanOnboardingManualAchInfoHeader')}
    subtitle={templateTs1('posLoanOnboardingManualAchInfoSubheader')}
    backgroundColor="backgroundSecondary"
    testID="pos-loan-onboarding-ach-manual-info"
    layoutTestID="pos-loan-onboarding-ach-manual-info-screen"
  />
);
