import { valibotResolver } from '@hookform/resolvers/valibot';
import { StackActions, useNavigation } from '@react-navigation/native';
import { FormProvider, type Resolver, useForm } from 'react-hook-form';
import {
  AddressCollectionFields,
  type Addresses,
  type AddressesForm,
  withoutUnusedAddress,
} from '@/components/onboarding/banking/AddressCollectionFields';
import { BankingStep } from '@/components/onboarding/banking/BankingStep';
import { homeAndMailingAddressSchema } from '@/core/forms/address/addressSchema';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { selectApplicationPerson } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { hasRequiredContactInfo } from '@/domain/onboarding/banking/applicationRules';
import { useUpdatePersonAddresses } from '@/domain/onboarding/banking/useUpdateContactInfo';
import { TEST_IDS } from '../testIds';
import { EmptyPage } from './EmptyPage';
import { useCrossSellBankingAddressValidation } from './useCrossSellBankingAddressValidation';
import { useKnownContactInfo } from './useKnownContactInfo';
import { useIdentityPage, useSaveAndGoOn } from './useSaveAndGoOn';
import '../strings';

/** Shows where the customer lives and gets their post, to confirm or to correct. */
export function CrossSellBankingAddressReviewScreen() {
  const navigation = useNavigation();
  const known = useKnownContactInfo();
  const hasNoAddress = known !== undefined && !known.homeAddress;
  // There is nothing to confirm.
  useLeadOn(hasNoAddress, () =>
    navigation.dispatch(StackActions.replace('CrossSellBankingHomeAddress')),
  );
  return known?.homeAddress ? <AddressReview known={known} /> : <EmptyPage />;
}

const resolver = valibotResolver(homeAndMailingAddressSchema()) as Resolver<
  AddressesForm,
  unknown,
  Addresses
>;

function AddressReview({ known }: { known: Partial<AddressesForm> }) {
  const { homeAddress, sendCardToDifferentAddress = false, mailingAddress } = known;
  const form = useForm({
    resolver,
    defaultValues: { homeAddress, sendCardToDifferentAddress, mailingAddress },
  });
  const { isValid, isSubmitting } = form.formState;
  const submit = useSaveAddresses();
  return (
    <BankingStep
      title={templateTs1('crossSellBankingAddressReviewTitle')}
      subtitle={templateTs1('crossSellBankingAddressReviewSubtitle')}
      analyticsKey="CrossSellBankingAddressReviewSubmitButton"
      isReady={isValid}
      isBusy={isSubmitting}
      onSubmit={() => void form.handleSubmit((answer) => submit(withoutUnusedAddress(answer)))()}
      testID={TEST_IDS.ADDRESS_REVIEW}
    >
      <FormProvider {...form}>
        <AddressCollectionFields
          {...useCrossSellBankingAddressValidation()}
          testID={TEST_IDS.ADDRESS_REVIEW}
        />
      </FormProvider>
    </BankingStep>
  );
}

/** Gives a function that saves the addresses, and asks next for an e-mail address where there is none. */
export function useSaveAddresses() {
  const getPerson = useLazySelector(selectApplicationPerson);
  const getIdentityPage = useIdentityPage();
  return useSaveAndGoOn<Addresses>(useUpdatePersonAddresses(), () =>
    hasRequiredContactInfo(getPerson()) ? getIdentityPage() : 'CrossSellBankingContactInfo',
  );
}
