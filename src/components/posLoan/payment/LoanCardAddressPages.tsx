/*
 * Shows, edits and picks the address for a debit card that is to pay a loan. An address handed in
 * wins over the known one, which is drawn from the application in the store and the customer's
 * profile. Editing has the address verified by a request, while the selection page gets its choice
 * as route params and sends the picked address back as a param of the verification screen.
 */
import { StackActions, type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { CardAddressPage } from '@/components/cardAddress/CardAddressPage';
import {
  type AddressChoice,
  EditCardAddressPage,
} from '@/components/cardAddress/EditCardAddressPage';
import { SelectCardAddressPage } from '@/components/cardAddress/SelectCardAddressPage';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { getPreferredMailingAddress } from '@/core/forms/address/getPreferredMailingAddress';
import type { Logger } from '@/core/logger/baseLogger';
import {
  selectApplicationId,
  selectApplicationPersonHomeAddress,
  selectApplicationPersonMailingAddress,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useVerifyAddressMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { useAddLoanWalletDevice } from '@/domain/posLoan/useAddLoanWalletDevice';

/** The application's address, or else the one on file. */
function useKnownAddress() {
  const { data: profile } = useGetProfileUser();
  const applicationMailingAddress = useAppSelector(selectApplicationPersonMailingAddress);
  const applicationHomeAddress = useAppSelector(selectApplicationPersonHomeAddress);
  // Keeps the same result between renders until the store's addresses or the profile change.
  // Before the profile has loaded, the application's addresses are the only ones it can draw on.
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

/**
 * Built on the hook's own argument type, so whatever the hook needs must be passed to the page,
 * which hands it on without address and onEdit.
 */
type CardAddressProps = Parameters<typeof useAddLoanWalletDevice>[0] & {
  /** In place of the one that is known. */
  address?: FormAddress;
  onEdit: () => void;
};

/** Adds the card of the page before, which then can pay a loan. */
export function LoanCardAddressPage({ address, onEdit, ...loan }: CardAddressProps) {
  const known = useKnownAddress();
  const { add, isAdding } = useAddLoanWalletDevice(loan);
  return (
    <CardAddressPage
      address={address ?? known}
      product="Loans"
      isAdding={isAdding}
      onAdd={add}
      onEdit={onEdit}
      analytics={['PosLoanDebitCardAddressContinue']}
      testID="pos-loan-debit-card-address"
    />
  );
}

interface EditAddressProps {
  onVerified: (choice: AddressChoice) => void;
  logger: Pick<Logger, 'info'>;
  /** For the log, when the post couldn't be asked. */
  noteFailure?: (error: unknown) => void;
}

/**
 * Takes noteFailure out for the request below; onVerified and logger go on to the form.
 */
export function EditLoanCardAddressPage({ noteFailure, ...props }: EditAddressProps) {
  const application_id = useAppSelector(selectApplicationId) ?? '';
  const [verify] = useVerifyAddressMutation();
  return (
    <EditCardAddressPage
      {...props}
      initialAddress={useKnownAddress()}
      product="Loans"
      verify={async (address) => {
        // The mutation resolves with either data or an error instead of throwing. After an error
        // the failure is noted and undefined is returned, so the form gets no verdict.
        const reply = await verify({ address, application_id, address_type: 'MAILING' });
        if (reply.error) noteFailure?.(reply.error);
        return reply.data;
      }}
      testID="pos-loan-edit-debit-card-mailing-address-form"
    />
  );
}

/** A page of both applications for a loan, which go on from there alike. */
export function PosLoanSelectAddressScreen({ route }: StaticScreenProps<AddressChoice>) {
  // The navigator's dispatch, not the store's.
  const { dispatch } = useNavigation();
  // popTo goes back to a verification screen already in the stack instead of putting a second one
  // on top, and drops this page on the way.
  return (
    <SelectCardAddressPage
      {...route.params}
      product="Loans"
      onSelect={(address) =>
        dispatch(StackActions.popTo('PosLoanDebitCardAddressVerificationScreen', { address }))
      }
    />
  );
}
