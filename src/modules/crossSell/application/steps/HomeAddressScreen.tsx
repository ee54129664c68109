import { useState } from 'react';
import { BankingStep } from '@/components/onboarding/banking/BankingStep';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import {
  AddressCheckDialogs,
  AddressCheckFailure,
} from '@/core/forms/addressEntry/AddressConfirmation';
import { AddressFormBase } from '@/core/forms/addressEntry/AddressFormBase';
import { useAddressForm } from '@/core/forms/addressEntry/useAddressForm';
import { useConfirmAddress } from '@/core/forms/addressEntry/useConfirmAddress';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TEST_IDS } from '../testIds';
import { useSaveAddresses } from './AddressReviewScreen';
import { useCrossSellBankingAddressValidation } from './useCrossSellBankingAddressValidation';
import '../strings';

const LOOK = { product: 'Cash', testID: TEST_IDS.HOME_ADDRESS } as const;

/** Asks where the customer lives when no address is on file that a bank would take. */
export function CrossSellBankingHomeAddressScreen() {
  const { homeAddressValidation: validation } = useCrossSellBankingAddressValidation();
  const [save, isSaving] = useSaveHomeAddress();
  const check = useConfirmAddress({ validation, onConfirm: save });
  const form = useAddressForm({ startsWithFirstState: false });
  const { isValid, isSubmitting } = form.formState;
  return (
    <>
      <BankingStep
        title={templateTs1('crossSellBankingHomeAddressTitle')}
        analyticsKey="CrossSellBankingHomeAddressSubmitButton"
        isReady={isValid}
        isBusy={isSubmitting || isSaving}
        onSubmit={() => void form.handleSubmit(check.submit)()}
        testID={TEST_IDS.HOME_ADDRESS}
      >
        <AddressFormBase {...LOOK} form={form} isLoading={isSaving} autoFocus />
        <AddressCheckFailure {...LOOK} failure={check.failure} />
      </BankingStep>
      <AddressCheckDialogs {...LOOK} {...check} validation={validation} />
    </>
  );
}

function useSaveHomeAddress() {
  const saveAddresses = useSaveAddresses();
  const [isSaving, setIsSaving] = useState(false);
  const save = async (homeAddress: FormAddress) => {
    setIsSaving(true);
    await saveAddresses({ homeAddress, sendCardToDifferentAddress: false });
    setIsSaving(false);
  };
  return [save, isSaving] as const;
}
