import { useState } from 'react';
import {
  convertToAddress,
  convertToAddressFormSchema,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import { useConfirmAddress } from '@/core/forms/addressEntry/useConfirmAddress';
import { useDefaultMailingAddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { selectPreferredMailingAddress } from '@/core/profile/profileAddressSelectors';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import { useAppSelector } from '@/core/store/hooks';
import { usePrepareKnownCustomerOutcome } from '@/domain/crossSell/outcomes';
import { useDDANonKYCCrossSell } from '@/domain/crossSell/useDDANonKYCCrossSell';
import { useCrossSellWave } from '../application/endings/useCrossSellWave';

/** Opens a checking account with no more than the address that the card goes to. */
export function useApplyWithAddress() {
  const known = useAppSelector(selectPreferredMailingAddress);
  const [entered, setEntered] = useState<FormAddress>();
  const address = entered ?? known;

  const apply = useApply();
  const [verify, { isLoading: isVerifying }] = useProfileCommandVerifyAddressMutation();
  const validation = useDefaultMailingAddressValidation({
    request: (body) => verify({ ...body, address_type: 'MAILING' }).unwrap(),
  });
  // What is confirmed here opens the account, so it is always shown once more.
  const check = useConfirmAddress({ validation, asksAlways: true, onConfirm: apply });
  return {
    address,
    setAddress: setEntered,
    validation,
    check,
    isVerifying,
    submit: () => address && void check.submit(convertToAddressFormSchema(address)),
  };
}

function useApply() {
  const startCrossSell = useDDANonKYCCrossSell();
  const prepareOutcome = usePrepareKnownCustomerOutcome();
  const submitInWave = useCrossSellWave('Issue with banking non-kyc cross sell');
  return (mailingAddress: FormAddress) =>
    void submitInWave(async () => {
      const application = await startCrossSell(convertToAddress(mailingAddress));
      return { goOn: await prepareOutcome(application) };
    });
}
