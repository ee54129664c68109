import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  EditLoanCardAddressPage,
  LoanCardAddressPage,
} from '@/components/posLoan/payment/LoanCardAddressPages';
import { useAppSelector } from '@/core/store/hooks';
import { useLazyGetPosLoanPaymentMethodsQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanOnboardingLogger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { usePayWith } from './usePayWith';

/** For a debit card whose bank wants to know its address. It joins the shopper's own cards. */

type Props<Name extends keyof PosLoanOnboardingScreens> = NativeStackScreenProps<
  PosLoanOnboardingScreens,
  Name
>;

export function PosLoanDebitCardAddressVerificationScreen({
  navigation,
  route,
}: Props<'PosLoanDebitCardAddressVerificationScreen'>) {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const [readMethods] = useLazyGetPosLoanPaymentMethodsQuery();
  const payWith = usePayWith();
  return (
    <LoanCardAddressPage
      posLoanId={posLoanId}
      address={route.params?.address}
      onAdded={async (deviceId) => {
        // The review reads them again where that fails.
        await readMethods({ posLoanId });
        payWith(deviceId);
      }}
      onEdit={() => navigation.navigate('PosLoanEditDebitCardAddressScreen')}
    />
  );
}

const logger = {
  info: (message: string) =>
    posLoanOnboardingLogger.info(`Pay Later Onboarding - Success - ${message}`),
};

export const PosLoanEditDebitCardAddressScreen = ({
  navigation,
}: Props<'PosLoanEditDebitCardAddressScreen'>) => (
  <EditLoanCardAddressPage
    onVerified={(choice) => navigation.navigate('PosLoanSelectAddressScreen', choice)}
    logger={logger}
    noteFailure={(error) => {
      const message = 'Pay Later Onboarding - Failure - Failed to verify address';
      posLoanOnboardingLogger.error(message, { error });
    }}
  />
);
