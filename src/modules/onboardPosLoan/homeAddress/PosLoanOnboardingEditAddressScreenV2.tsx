import { valibotResolver } from '@hookform/resolvers/valibot';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormProvider, useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { homeAndMailingAddressSchema } from '@/core/forms/address/addressSchema';
import { convertFormAddressToVerifiedUSPSAddress } from '@/core/forms/address/addressShapes';
import { useAppDispatch } from '@/core/store/hooks';
import {
  type PosLoanAddress,
  updatePosLoanHomeAddress,
  updatePosLoanPreviousAddress,
} from '@/domain/posLoan/posLoanOnboardingSlice';
import { usePosLoanOnboardingApplicationReviewFormData } from '@/domain/posLoan/posLoanReviewForm';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { PosLoanOnboardingEditAddressTemplateV2 } from './PosLoanOnboardingEditAddressTemplateV2';
import { useAddressVerification } from './useAddressVerification';

type Props = NativeStackScreenProps<
  PosLoanOnboardingScreens,
  'PosLoanOnboardingEditHomeAddressScreenV2'
>;

/** Corrects the home address of a pay-later application. */
export function PosLoanOnboardingEditAddressScreenV2({ navigation, route }: Props) {
  const { address, store } = useStoredAddress({
    isPrevious: route.params?.isDataCorrectionFlow === true,
  });
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(homeAndMailingAddressSchema()),
    defaultValues: { homeAddress: address },
  });
  const { verifiedHomeAddress, unverifiedHomeAddress, getVerifiedHomeAddress } =
    useAddressVerification({ homeAddress: address });

  const storeAndLeave = () => {
    store({
      verifiedAddress: verifiedHomeAddress,
      originalAddress:
        unverifiedHomeAddress && convertFormAddressToVerifiedUSPSAddress(unverifiedHomeAddress),
    });
    navigation.goBack();
  };

  return (
    <FormProvider {...form}>
      <Box flex={1} backgroundColor="backgroundSecondary">
        <PosLoanOnboardingEditAddressTemplateV2
          verifiedHomeAddress={verifiedHomeAddress}
          unverifiedHomeAddress={unverifiedHomeAddress}
          onVerifyHomeAddress={getVerifiedHomeAddress}
          onAddressConfirmed={storeAndLeave}
          testID="pos-loan-home-address-edit"
        />
      </Box>
    </FormProvider>
  );
}

/** The application's home address, or the one before it, and how to store another. */
function useStoredAddress({ isPrevious }: { isPrevious: boolean }) {
  const dispatch = useAppDispatch();
  const { homeAddress, previousAddress } = usePosLoanOnboardingApplicationReviewFormData().state;
  const update = isPrevious ? updatePosLoanPreviousAddress : updatePosLoanHomeAddress;
  return {
    address: isPrevious ? previousAddress : homeAddress,
    store: (address: PosLoanAddress) => void dispatch(update(address)),
  };
}
