import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { DebitDeclinedPage } from '@/components/posLoan/offers/DebitDeclinedPage';
import { LoanCardPage } from '@/components/posLoan/offers/LoanCardPage';
import {
  EditLoanCardAddressPage,
  LoanCardAddressPage,
} from '@/components/posLoan/payment/LoanCardAddressPages';
import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectInAppLoanOffer } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import type { InAppLoanRoutes } from '../routes';
import { usePayWith } from './usePayWith';

type Props<Name extends keyof InAppLoanRoutes> = NativeStackScreenProps<InAppLoanRoutes, Name>;

const useDownPayment = () => useAppSelector(selectInAppLoanOffer)?.down_payment_amount;

/** Takes the card's number. The next page sends it, with its address. */
export function PosLoanOnboardingDebitCardEntryScreen({
  navigation,
}: Props<'PosLoanOnboardingDebitCardEntryScreen'>) {
  useVgsSubmitData({ service: 'ZARROW' });
  return (
    <LoanCardPage
      service="ZARROW"
      downPaymentAmount={useDownPayment()}
      isLoading={false}
      onSubmit={() => navigation.navigate('PosLoanDebitCardAddressVerificationScreen')}
    />
  );
}

export function PosLoanDebitCardAddressVerificationScreen({
  navigation,
  route,
}: Props<'PosLoanDebitCardAddressVerificationScreen'>) {
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  return (
    <LoanCardAddressPage
      posLoanId={posLoanId}
      address={route.params?.address}
      onAdded={usePayWith().payWithNew}
      onEdit={() => navigation.navigate('PosLoanEditDebitCardAddressScreen')}
    />
  );
}

const logger = baseLogger.extend('Pos Loan Edit Debit Card Mailing Address');

export const PosLoanEditDebitCardAddressScreen = ({
  navigation,
}: Props<'PosLoanEditDebitCardAddressScreen'>) => (
  <EditLoanCardAddressPage
    onVerified={(choice) => navigation.navigate('PosLoanSelectAddressScreen', choice)}
    logger={logger}
  />
);

/** The bank turned the card down for what is due at once, so that there is no loan yet. */
export const PosLoanOnboardingDebitDeclinedScreen = ({
  navigation,
}: Props<'PosLoanOnboardingDebitDeclinedScreen'>) => (
  <DebitDeclinedPage
    downPaymentAmount={useDownPayment()}
    onEnterNew={() => navigation.navigate('PosLoanOnboardingDebitCardEntryScreen')}
    onTryAgain={() => navigation.goBack()}
  />
);
