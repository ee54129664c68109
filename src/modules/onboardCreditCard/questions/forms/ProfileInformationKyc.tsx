/*
 * Shows the address on file for the card and lets the applicant keep it or confirm another. No
 * form library is involved: a newly confirmed address lives in local state, and the one on file
 * serves only for display and readiness. Submitting sends that state, so mailingAddress is
 * undefined where nothing new was confirmed, and the receiver can tell a kept address from a
 * changed one. Sending runs one at a time and marks the page as busy meanwhile.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import {
  convertApplicationAddressToFormAddress,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import { AddressCollectionCell } from '@/core/forms/addressEntry/AddressCollectionCell';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import type { ProfileUser } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';
import { useOrTell } from '../../stack/useTellFailure';
import { CreditCardOnboardingPreQualTermsText } from '../../terms/applicationTerms';
import { CardFormPage } from '../CardFormPage';
import { useCreditCardMailingAddressValidation } from '../cardAddressValidation';

interface Props {
  user: Partial<Pick<ProfileUser, 'mailing_address' | 'home_address'>>;
  flow: CreditCardApplicationFlow;
  /** Gets an address only where another one was entered. */
  onContinue: (answers: { mailingAddress?: FormAddress }) => Promise<unknown>;
  testID: string;
}

/** Shows where the card of somebody whose identity is on file goes, which they may change. */
export function CreditCardOnboardingProfileInformationKycTemplate(props: Props) {
  const { user, flow, onContinue, testID } = props;
  const isPreQual = flow === 'PRE_QUALIFICATION';
  // A mailing address on file wins over the home address. With neither, the page isn't ready until
  // an address has been confirmed in the cell.
  const known = user.mailing_address ?? user.home_address;
  // Not initialised with the known address, because that would send the old one as if it had just
  // been entered.
  const [mailingAddress, setMailingAddress] = useState<FormAddress>();
  const [isSending, setIsSending] = useState(false);
  const send = useOrTell(onContinue);
  const runOneAtATime = useOneAtATime();
  const submit = () =>
    runOneAtATime(async () => {
      // Raised before the call and lowered once it has settled, so the address cell is disabled
      // while its value is being sent.
      setIsSending(true);
      await send({ mailingAddress });
      setIsSending(false);
    });
  return (
    <CardFormPage
      title={templateTs1('creditCardOnboardingMailingAddressTitle')}
      subtitle={templateTs1('creditCardOnboardingMailingAddressSubtitle')}
      buttonText={
        isPreQual ? templateTs1('creditCardOnboardingPersonalInfoButtonPreQual') : undefined
      }
      isReady={mailingAddress !== undefined || known !== undefined}
      isBusy={isSending}
      onSubmit={submit}
      analytics="CreditCardProfileInformationKycButton"
      testID={`${testID}-profile-information`}
    >
      <Box gap="m">
        <AddressCollectionCell
          label={templateTs1('creditCardOnboardingMailingAddressLabel')}
          initialAddressValue={known && convertApplicationAddressToFormAddress(known)}
          allowPOBoxes
          validation={useCreditCardMailingAddressValidation()}
          onConfirm={setMailingAddress}
          disabled={isSending}
          product="CreditCard"
          testID={`${testID}-mailing-address`}
        />
        {isPreQual ? <CreditCardOnboardingPreQualTermsText testID={testID} /> : null}
      </Box>
    </CardFormPage>
  );
}
