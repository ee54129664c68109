import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { CardAddressPage } from '@/components/cardAddress/CardAddressPage';
import { EditCardAddressPage } from '@/components/cardAddress/EditCardAddressPage';
import { SelectCardAddressPage } from '@/components/cardAddress/SelectCardAddressPage';
import { DebitDeclinedPage } from '@/components/posLoan/offers/DebitDeclinedPage';
import { LoanCardPage } from '@/components/posLoan/offers/LoanCardPage';
import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { getPreferredMailingAddress } from '@/core/forms/address/getPreferredMailingAddress';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  selectApplicationId,
  selectApplicationPersonHomeAddress,
  selectApplicationPersonMailingAddress,
  selectPosLoanId,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useVerifyAddressMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { selectInAppLoanOffer } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { useAddLoanWalletDevice } from '@/domain/posLoan/useAddLoanWalletDevice';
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

/** The application's address, or else the one on file. */
function useKnownAddress() {
  const { data: profile } = useGetProfileUser();
  const applicationMailingAddress = useAppSelector(selectApplicationPersonMailingAddress);
  const applicationHomeAddress = useAppSelector(selectApplicationPersonHomeAddress);
  return useMemo(
    () =>
      getPreferredMailingAddress({
        applicationMailingAddress,
        profileMailingAddress: profile?.mailing_address,
        applicationHomeAddress,
        profileHomeAddress: profile?.home_address,
      }),
    [applicationMailingAddress, applicationHomeAddress, profile],
  );
}

export function PosLoanDebitCardAddressVerificationScreen({
  navigation,
  route,
}: Props<'PosLoanDebitCardAddressVerificationScreen'>) {
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  const known = useKnownAddress();
  const { add, isAdding } = useAddLoanWalletDevice({
    posLoanId,
    onAdded: usePayWith().payWithNew,
  });
  return (
    <CardAddressPage
      address={route.params?.address ?? known}
      product="Loans"
      isAdding={isAdding}
      onAdd={add}
      onEdit={() => navigation.navigate('PosLoanEditDebitCardAddressScreen')}
      analytics={['PosLoanDebitCardAddressContinue']}
      testID="pos-loan-debit-card-address"
    />
  );
}

const logger = baseLogger.extend('Pos Loan Edit Debit Card Mailing Address');

export function PosLoanEditDebitCardAddressScreen({
  navigation,
}: Props<'PosLoanEditDebitCardAddressScreen'>) {
  const application_id = useAppSelector(selectApplicationId) ?? '';
  const [verify] = useVerifyAddressMutation();
  return (
    <EditCardAddressPage
      initialAddress={useKnownAddress()}
      product="Loans"
      verify={async (address) =>
        (await verify({ address, application_id, address_type: 'MAILING' })).data
      }
      onVerified={(choice) => navigation.navigate('PosLoanSelectAddressScreen', choice)}
      logger={logger}
      testID="pos-loan-edit-debit-card-mailing-address-form"
    />
  );
}

export const PosLoanSelectAddressScreen = ({
  navigation,
  route,
}: Props<'PosLoanSelectAddressScreen'>) => (
  <SelectCardAddressPage
    {...route.params}
    product="Loans"
    onSelect={(address) =>
      navigation.popTo('PosLoanDebitCardAddressVerificationScreen', { address })
    }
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
