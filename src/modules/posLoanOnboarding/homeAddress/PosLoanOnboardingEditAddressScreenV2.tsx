/*
 * Edits one stored address of the application, from reading it to writing it back. The stored
 * address seeds both the form and the verification hook, and the template gets the form through
 * `FormProvider`. The template asks for a check through `onVerifyHomeAddress`; the results come
 * back as props, and its confirmation stores them and leaves.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormProvider, useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { convertFormAddressToVerifiedUSPSAddress } from '@/core/forms/address/renameFields';
import { homeAndMailingAddressSchema } from '@/core/forms/schemas/homeAndMailingAddressSchema';
import type { PosLoanOnboardingRoutes } from '../routes';
import { PosLoanOnboardingEditAddressTemplateV2 } from './PosLoanOnboardingEditAddressTemplateV2';
import { useAddressVerification } from './useAddressVerification';
import { useStoredAddress } from './useStoredAddress';

type Props = NativeStackScreenProps<
  PosLoanOnboardingRoutes,
  'PosLoanOnboardingEditHomeAddressScreenV2'
>;

/** Corrects the home address of a pay-later application. */
export function PosLoanOnboardingEditAddressScreenV2({ navigation, route }: Props) {
  // Only an explicit `true` selects the previous address; absent params or an absent flag mean the
  // home address.
  const { address, store } = useStoredAddress({
    isPrevious: route.params?.isDataCorrectionFlow === true,
  });
  // The default values are taken when the form is first made, so a later change in the store
  // doesn't overwrite what is typed.
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(homeAndMailingAddressSchema()),
    defaultValues: { homeAddress: address },
  });
  const { verifiedHomeAddress, unverifiedHomeAddress, getVerifiedHomeAddress } =
    useAddressVerification({ homeAddress: address });

  const storeAndLeave = () => {
    // The unverified address still has the form's field names and is renamed before it is stored;
    // when there is none, `undefined` is stored.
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
