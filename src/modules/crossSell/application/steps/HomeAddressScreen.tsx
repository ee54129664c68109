import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import {
  AddressCheckDialogs,
  AddressCheckFailure,
} from '@/core/forms/addressEntry/AddressConfirmation';
import { FullScreenAddressForm } from '@/core/forms/addressEntry/FullScreenAddressForm';
import { useConfirmAddress } from '@/core/forms/addressEntry/useConfirmAddress';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TEST_IDS } from '../testIds';
import { useSaveAddresses } from './AddressReviewScreen';
import { useCrossSellBankingAddressValidation } from './useCrossSellBankingAddressValidation';
import '../strings';

/** Asks where the customer lives when no address is on file that a bank would take. */
export function CrossSellBankingHomeAddressScreen() {
  const { homeAddressValidation: validation } = useCrossSellBankingAddressValidation();
  const save = useSaveAddresses();
  const [isSaving, setIsSaving] = useState(false);
  const saveAndGoOn = async (homeAddress: FormAddress) => {
    setIsSaving(true);
    await save({ homeAddress, sendCardToDifferentAddress: false });
    setIsSaving(false);
  };
  const check = useConfirmAddress({
    validation,
    onConfirm: (address) => void saveAndGoOn(address),
  });
  return (
    <>
      <FullScreenAddressForm
        header={<CopyHeader title={templateTs1('crossSellBankingHomeAddressTitle')} />}
        headerHeight={useHeaderHeight()}
        submitButtonText={templateTs1('next')}
        isLoadingSubmitButton={isSaving}
        onSubmit={check.submit}
        autoFocus
        product="Cash"
        testID={TEST_IDS.HOME_ADDRESS}
      >
        <AddressCheckFailure failure={check.failure} testID={TEST_IDS.HOME_ADDRESS} />
      </FullScreenAddressForm>
      <AddressCheckDialogs
        {...check}
        validation={validation}
        product="Cash"
        testID={TEST_IDS.HOME_ADDRESS}
      />
    </>
  );
}
