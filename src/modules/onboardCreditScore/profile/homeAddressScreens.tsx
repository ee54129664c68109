/*
 * Takes the home address in three screens: search, edit, confirm. The search passes its pick to
 * the form as a route param, the form saves it to the profile, and the confirmation shows the
 * address known for the applicant before opening the next step. The form can also be opened in
 * edit mode, and then returns to the review instead of going on to the confirmation.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { EditAddressPage } from '@/components/onboarding/EditAddressPage';
import { EditHomeAddressSearchTemplate } from '@/components/onboarding/EditHomeAddressSearchTemplate';
import { OnboardingPage } from '@/components/onboarding/OnboardingPage';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { useAddressValidations } from '@/core/forms/addressVerification/useAddressValidations';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOpenNextCreditScoreScreen } from '@/domain/creditInsights/nextCreditScoreScreen';
import { useRecordVisitedPage } from '@/domain/onboarding/nextScreen/coreKyc';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useUpdateProfileUserOpenHomeAddressMutation } from '@/domain/profile/addressCommands';
import { useKnownApplicant } from '../questions/useKnownApplicant';
import type { CreditScoreProfileRoutes } from '../routes';
import '@/components/onboarding/strings';
import '../strings';

type Props<Name extends keyof CreditScoreProfileRoutes> = NativeStackScreenProps<
  CreditScoreProfileRoutes,
  Name
>;

/**
 * Saves nothing itself: the picked address lives only in the route params until the form is
 * confirmed.
 */
export function CreditScoreOnboardingHomeAddressSearchScreen({
  navigation,
  route,
}: Props<'CreditScoreOnboardingHomeAddressSearchScreen'>) {
  const recordPage = useRecordVisitedPage(route.name);
  return (
    <EditHomeAddressSearchTemplate
      title={templateTs1('creditScoreHomeAddressHeader')}
      label={templateTs1('creditScoreAddressLabel')}
      helperText={templateTs1('creditScoreOnboardingAddressSearchHelperText')}
      handleContinue={(address) => {
        recordPage();
        navigation.navigate('CreditScoreOnboardingEditHomeAddressScreen', { address });
      }}
      product="CreditScore"
      testID="credit-score-home-address-search"
    />
  );
}

export function CreditScoreOnboardingEditHomeAddressScreen({
  navigation,
  route,
}: Props<'CreditScoreOnboardingEditHomeAddressScreen'>) {
  // The form may be opened without params. It then isn't in edit mode, and starts from the address
  // already known; a freshly picked one takes precedence over that.
  const { address, editMode = false } = route.params ?? {};
  const { known } = useKnownApplicant();
  const [{ homeAddressValidation }] = useAddressValidations();
  const [updateHomeAddress] = useUpdateProfileUserOpenHomeAddressMutation();
  const recordPage = useRecordVisitedPage(route.name);
  const [save, isSaving] = useStepTask(async (entered: FormAddress) => {
    // unwrap turns a failed update into a thrown error. Without it the mutation would resolve with
    // an error object, and the applicant would move on with an address that was never saved.
    await updateHomeAddress(convertToAddress(entered)).unwrap();
    // A correction made from the review goes back there, and the visit isn't recorded. The return
    // keeps the confirmation from being opened as well.
    if (editMode) {
      navigation.popTo('CreditScoreOnboardingReviewScreen');
      return;
    }
    // Comes after the save, so a failed update leaves the page unrecorded.
    recordPage();
    navigation.navigate('CreditScoreOnboardingConfirmHomeAddressScreen');
  });
  return (
    <EditAddressPage
      title={templateTs1('creditScoreHomeAddressHeader')}
      address={address ?? known.homeAddress}
      validation={homeAddressValidation}
      onConfirm={save}
      isSaving={isSaving}
      editMode={editMode}
      withProgressBar={false}
      withBanner={false}
      buttonText={templateTs1('continue')}
      product="CreditScore"
      testID="credit-score-home-address"
    />
  );
}

export function CreditScoreOnboardingConfirmHomeAddressScreen({
  navigation,
  route,
}: Props<'CreditScoreOnboardingConfirmHomeAddressScreen'>) {
  // The address comes from what is known of the applicant, not from a route param, so this screen
  // can be opened without any.
  const { known } = useKnownApplicant();
  const openNext = useOpenNextCreditScoreScreen(route.name);
  const recordPage = useRecordVisitedPage(route.name);
  // The task's busy flag drives the button's loading state for as long as the next screen is being
  // worked out.
  const [goOn, isBusy] = useStepTask(async () => {
    await openNext();
    // Reached only if the next screen could be opened; if openNext fails, this page isn't recorded
    // as visited.
    recordPage();
  });
  return (
    <OnboardingPage
      title={templateTs1('creditScoreAddressConfirmTitle')}
      subtitle={templateTs1('creditScoreAddressConfirmSubtitle')}
      withProgressBar={false}
      withBanner={false}
      footer={
        <Button
          color={getProductButtonColor('CreditScore')}
          loading={isBusy}
          analytics={['CreditScoreConfirmHomeAddressButton']}
          onPress={() => void goOn()}
          testID="credit-score-confirm-home-address-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="credit-score-confirm-home-address"
    >
      <Card borderWidth={1}>
        <ConfirmAddressCell
          header={templateTs1('creditScoreAddressLabel')}
          address={known.homeAddress}
          pressableText={templateTs1('onboardingReviewEditLink')}
          onPress={() => navigation.goBack()}
          product="CreditScore"
          testID="credit-score-confirm-home-address-cell"
        />
      </Card>
    </OnboardingPage>
  );
}
