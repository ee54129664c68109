import { useState } from 'react';
import {
  convertToAddress,
  convertToAddressFormSchema,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import { useConfirmAddress } from '@/core/forms/addressEntry/useConfirmAddress';
import { useDefaultMailingAddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { PollingError } from '@/core/polling/PollingError';
import { selectPreferredMailingAddress } from '@/core/profile/profileAddressSelectors';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePrepareKnownCustomerOutcome } from '@/domain/crossSell/outcomes';
import { useDDANonKYCCrossSell } from '@/domain/crossSell/useDDANonKYCCrossSell';
import { useCrossSellWave } from '../application/endings/useCrossSellWave';
import './strings';

/** Opens a checking account with no more than the address that the card goes to. */
export function useOpenAccount() {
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
  const dispatch = useAppDispatch();
  const startCrossSell = useDDANonKYCCrossSell();
  const prepareOutcome = usePrepareKnownCustomerOutcome();
  const submitInWave = useCrossSellWave();
  return (mailingAddress: FormAddress) =>
    void submitInWave(async () => {
      try {
        const application = await startCrossSell(convertToAddress(mailingAddress));
        return { goOn: await prepareOutcome(application) };
      } catch (error) {
        if (error instanceof PollingError) throw error;
        return { goOn: () => dispatch(showErrorModal(notSent())) };
      }
    });
}

const notSent = () => ({
  headerText: templateTs1('crossSellNotSentHeader'),
  subheaderText: templateTs1('crossSellNotSentSubheader'),
});
