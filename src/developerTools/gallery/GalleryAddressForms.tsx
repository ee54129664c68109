import { FormProvider, useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { AddressCollectionCell } from '@/core/forms/addressEntry/AddressCollectionCell';
import { AddressFormSkeleton } from '@/core/forms/addressEntry/AddressFormSkeleton';
import { AddressInput } from '@/core/forms/addressEntry/AddressInput';
import { AddressSearchForm } from '@/core/forms/addressEntry/AddressSearchForm';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { FullScreenAddressForm } from '@/core/forms/addressEntry/FullScreenAddressForm';
import { useDefaultHomeAddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import type { AddressVerificationResponse } from '@/core/profile/endpoints';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import { GalleryFullScreen } from './GalleryFullScreen';
import { GallerySample } from './GallerySample';

const LONG: FormAddress = {
  addressLine1: '12345 Northwest Martin Luther King Junior Boulevard',
  addressLine2: 'Building 14, Apartment 1207B',
  city: 'Rancho Santa Margarita',
  state: 'CA',
  postalCode: '92688-1234',
};

const nothing = () => {};

export const GalleryAddressForms = () => (
  <>
    <GallerySample label="Entered on a page of its own, and checked">
      <HomeAddress />
    </GallerySample>
    <GallerySample label="Not to be changed">
      <AddressCollectionCell
        label="Home address"
        initialAddressValue={LONG}
        disabled
        onConfirm={nothing}
        testID="fixed-address"
      />
    </GallerySample>
    <GallerySample label="Field of a form, entered in a sheet">
      <FormField />
    </GallerySample>
    <GallerySample label="Search alone">
      <AddressSearchForm
        label="Home address"
        helperText="Where you live, not where you get your mail"
        onContinue={nothing}
        testID="search"
      />
    </GallerySample>
    <GallerySample label="To confirm">
      <ConfirmAddressCell
        header="Mailing address"
        address={LONG}
        pressableText="Change"
        onPress={nothing}
        testID="confirm"
      />
      <ConfirmAddressCell header="Home address" address={LONG} chevron onPress={nothing} />
      <ConfirmAddressCell header="Home address" skeleton />
    </GallerySample>
    <GallerySample label="Loading">
      <AddressFormSkeleton />
    </GallerySample>
    <GalleryFullScreen label="Full screen">
      <Box flex={1} backgroundColor="backgroundPrimary">
        <FullScreenAddressForm
          header={<CopyHeader title="Where do you live?" />}
          headerHeight={HEADER_HEIGHT}
          onSubmit={nothing}
        />
      </Box>
    </GalleryFullScreen>
  </>
);

function HomeAddress() {
  const [verify] = useProfileCommandVerifyAddressMutation();
  const validation = useDefaultHomeAddressValidation({
    request: ({ address }): Promise<AddressVerificationResponse> =>
      verify({ address, address_type: 'HOME' }).unwrap(),
  });
  return (
    <AddressCollectionCell
      label="Home address"
      validation={validation}
      allowOriginalAddress
      onConfirm={nothing}
      testID="home-address"
    />
  );
}

function FormField() {
  const form = useForm<{ address?: FormAddress }>();
  return (
    <FormProvider {...form}>
      <Box>
        <AddressInput
          name="address"
          inputPlaceholder="Employer’s address"
          editAddressSheetTitle="Employer’s address"
          testID="employer-address"
        />
      </Box>
    </FormProvider>
  );
}
