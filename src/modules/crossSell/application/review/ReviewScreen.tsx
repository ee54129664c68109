import { valibotResolver } from '@hookform/resolvers/valibot';
import { FormProvider, type Resolver, useForm, useFormContext } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { TooltipRoomContext } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import {
  AddressCollectionFields,
  type AddressesForm,
  withoutUnusedAddress,
} from '@/components/onboarding/banking/AddressCollectionFields';
import { BankingStep } from '@/components/onboarding/banking/BankingStep';
import { knownContactInfoOf } from '@/components/onboarding/banking/knownContactInfo';
import { useTermsToAccept } from '@/components/onboarding/banking/useTermsToAccept';
import { IdentityFields } from '@/components/onboarding/IdentityFields';
import { knownIdentityOf } from '@/components/onboarding/knownIdentity';
import { NameFields, type Names } from '@/components/onboarding/NameFields';
import { sendWithTaxId } from '@/components/onboarding/refusedTaxId';
import { OnboardingTermsAndConditions } from '@/components/onboarding/terms/OnboardingTermsAndConditions';
import { homeAndMailingAddressSchema } from '@/core/forms/address/addressSchema';
import { defaultDobSchema } from '@/core/forms/schemas/dobSchemas';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';
import type { OnboardingPerson } from '@/core/onboarding/OnboardingApplication';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isApplicationFieldEditable } from '@/domain/onboarding/banking/applicationRules';
import type { IdentityInfo } from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import type { ReviewedDetails } from '@/domain/onboarding/banking/useUpdateReviewPersonalInfo';
import { useCrossSellBankingAddressValidation } from '../steps/useCrossSellBankingAddressValidation';
import { TEST_IDS } from '../testIds';
import { useSubmitReview } from './useSubmitReview';
import '../strings';

/** Shows all that the applicant has answered, to correct and to submit. */
export function CrossSellBankingReviewScreen() {
  const application = useAppSelector(selectApplication);
  const form = useReviewForm(application?.people[0]);
  const submit = useSubmitReview();
  const { terms, isWaiting } = useTermsToAccept();
  const buttonText = templateTs1('onboardingReviewSubmitButton');
  const { isValid, isSubmitting } = form.formState;
  return (
    <BankingStep
      title={templateTs1('crossSellBankingReviewTitle')}
      subtitle={templateTs1('crossSellBankingReviewSubtitle')}
      buttonText={buttonText}
      analyticsKey="CrossSellBankingReviewSubmitButton"
      isReady={isValid}
      isWaiting={isWaiting}
      isBusy={isSubmitting}
      onSubmit={() =>
        void form.handleSubmit(
          sendWithTaxId((answers) => submit(withoutUnusedAddress(answers)), form.setError),
        )()
      }
      testID={TEST_IDS.REVIEW}
    >
      <Box gap="s">
        <FormProvider {...form}>
          <TooltipRoomContext value={false}>
            <ReviewedNames />
            <IdentityFields
              isEditable={isApplicationFieldEditable(application)}
              testID={TEST_IDS.REVIEW}
            />
            <AddressCollectionFields
              {...useCrossSellBankingAddressValidation()}
              testID={TEST_IDS.REVIEW}
            />
          </TooltipRoomContext>
        </FormProvider>
        <OnboardingTermsAndConditions
          {...terms}
          ctaText={buttonText}
          testID="review-screen-terms-and-conditions"
        />
      </Box>
    </BankingStep>
  );
}

type ReviewForm = Names & IdentityInfo & AddressesForm;

const resolver = valibotResolver(
  v.intersect([nameSchema, defaultDobSchema, ssnSchema, homeAndMailingAddressSchema()]),
) as Resolver<ReviewForm, unknown, ReviewForm & ReviewedDetails>;

function useReviewForm(person?: OnboardingPerson) {
  const {
    homeAddress,
    sendCardToDifferentAddress = false,
    mailingAddress,
  } = knownContactInfoOf(person);
  return useForm({
    mode: 'onTouched',
    resolver,
    defaultValues: {
      firstName: person?.first_name ?? '',
      lastName: person?.last_name ?? '',
      ...knownIdentityOf(person),
      homeAddress,
      sendCardToDifferentAddress,
      mailingAddress,
    },
  });
}

function ReviewedNames() {
  const { setFocus } = useFormContext<ReviewForm>();
  return (
    <NameFields
      form={useFormContext<Partial<Names>, unknown, Names>()}
      autoFocusWithDelay={false}
      product="Cash"
      // The enter key goes to the next field: what follows from the button is too much for it.
      onSubmit={() => setFocus('dateOfBirth')}
      testID={TEST_IDS.REVIEW}
    />
  );
}
