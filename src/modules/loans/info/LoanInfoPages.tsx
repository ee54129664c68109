import type { StaticScreenProps } from '@react-navigation/native';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { selectLoanLateFeeConstant } from '@/core/api/sharedConstants/sharedConstantsApi';
import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanDetailRoutes } from '../routes';
import './strings';

type InfoPageProps = { title: string; text: string; testID: string };

const InfoPage = ({ title, text, testID }: InfoPageProps) => (
  <ScrollLayout testID={testID}>
    <PageTitle title={title} subtitle={text} testID={`${testID}-header`} />
  </ScrollLayout>
);

/** Why all that is left of a loan is due at once. */
export const LoanDueNowInfoPage = ({
  route,
}: StaticScreenProps<LoanDetailRoutes['LoanDueNowInfoPage']>) => (
  <InfoPage
    title={templateTs1('posLoanDueNowTotalBalance')}
    text={templateTs1('posLoanDueNowInfoDescription', {
      dueAmount: toCurrencyFormat(route.params.dueAmount),
    })}
    testID="loan-due-now-learn-more"
  />
);

export function LoanFeeInfoPage() {
  const lateFeeAmount = safeToCurrencyFormat({ value: useAppSelector(selectLoanLateFeeConstant) });
  return (
    <InfoPage
      title={templateTs1('posLoanLateFeeSheetHeader', { lateFeeAmount })}
      text={templateTs1('posLoanLateFeeSheetDescription', { lateFeeAmount })}
      testID="loan-fee-learn-more"
    />
  );
}

/** What a payment is made up of. */
export const LoanPrincipalAndInterestPage = () => (
  <InfoPage
    title={templateTs1('posLoanTxnLearnMoreSheetTitle')}
    text={templateTs1('principalAndInterestInfoDescription')}
    testID="loan-principal-and-interest-info"
  />
);
