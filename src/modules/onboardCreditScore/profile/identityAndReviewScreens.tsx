import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  ApplicationReviewScreenTemplate,
  type ReviewItem,
} from '@/components/onboarding/ApplicationReviewScreenTemplate';
import { ProfileForm } from '@/components/onboarding/ProfileForm';
import { ReviewTerms, type ReviewTermsProps } from '@/components/onboarding/terms/ReviewTerms';
import { formatAddress } from '@/core/forms/address/formatAddress';
import { formatApplicationDateForDisplay } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsCreditScoreCrossSellFlow } from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { useOpenNextCreditScoreScreen } from '@/domain/creditInsights/nextCreditScoreScreen';
import { useRecordVisitedPage } from '@/domain/onboarding/nextScreen/coreKyc';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { identityQuestion } from '../questions/identityRules';
import { useKnownApplicant } from '../questions/useKnownApplicant';
import { useSaveIdentity } from '../questions/useSaveAnswers';
import type { CreditScoreProfileRoutes } from '../routes';
import { useScoreSubmission } from '../submission/useScoreSubmission';
import '../strings';

type Props<Name extends keyof CreditScoreProfileRoutes> = NativeStackScreenProps<
  CreditScoreProfileRoutes,
  Name
>;

export function CreditScoreOnboardingIdentityScreen({
  route,
}: Props<'CreditScoreOnboardingIdentityScreen'>) {
  const { known, isLoading } = useKnownApplicant();
  const save = useSaveIdentity();
  const openNext = useOpenNextCreditScoreScreen(route.name);
  const recordPage = useRecordVisitedPage(route.name);
  const isCustomer = useAppSelector(selectIsCreditScoreCrossSellFlow);
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <ProfileForm
      title={templateTs1('creditScoreOnboardingIdentityConfirmIdentityTitle')}
      subtitle={templateTs1('creditScoreIdentitySubtitle')}
      buttonAnalytics={['CreditScoreProfileInfoButton']}
      loggerNamespace="CreditScoreOnboarding"
      known={known}
      identity={identityQuestion}
      onSubmit={save(async () => {
        await openNext();
        // Customers begin here, and may come by other applications later.
        if (!route.params?.editMode && !isCustomer) recordPage();
      })}
      product="CreditScore"
      testID="-personal-info"
    />
  );
}

const SUBMIT = 'creditScoreOnboardingReviewSubmit';

const Terms = (terms: ReviewTermsProps) => (
  <ReviewTerms {...terms} buttonText={templateTs1(SUBMIT)} />
);

/** Shows all that is sent, each to be corrected on its own page. */
export function CreditScoreOnboardingReviewScreen() {
  const { terms, isWaiting, submit } = useScoreSubmission({
    passcodeScreen: 'CreditScoreSetPasscodeScreen',
  });
  return (
    <ApplicationReviewScreenTemplate
      reviewItems={useReviewItems()}
      handleSubmit={() => void submit()}
      buttonText={templateTs1(SUBMIT)}
      buttonLoading={isWaiting}
      buttonAnalytics={['CreditScoreOnboardingReviewButton']}
      buttonColor="productCreditScore"
      termsAndConditionDocs={terms}
      ecbsvRequired
      Terms={Terms}
      product="CreditScore"
      testID="credit-score-onboarding-review"
    />
  );
}

function useReviewItems(): ReviewItem[] {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const edit = (screen: string) => () => navigate(screen, { editMode: true });
  const { data: profile } = useGetProfileUser();
  const { first_name, last_name, email, home_address, dob = '', last_four_ssn } = profile ?? {};
  return [
    {
      label: templateTs1('onboardingReviewFullNameHeader'),
      value: [first_name, last_name].filter(Boolean).join(' '),
      onEdit: edit('FirstLastNameScreen'),
      testID: 'full-name-credit-score-review',
    },
    {
      label: templateTs1('onboardingReviewEmailHeader'),
      value: email,
      onEdit: edit('EmailScreen'),
      testID: 'email-credit-score-review',
    },
    {
      label: templateTs1('onboardingReviewHomeAddressHeader'),
      value: home_address && formatAddress(home_address),
      onEdit: edit('CreditScoreOnboardingEditHomeAddressScreen'),
      testID: 'credit-score-onboarding-home-address-review',
    },
    {
      label: templateTs1('onboardingReviewDateOfBirthHeader'),
      value: formatApplicationDateForDisplay(dob),
      onEdit: edit('CreditScoreOnboardingIdentityScreen'),
      testID: 'credit-score-onboarding-dob-review',
    },
    {
      label: templateTs1('creditScoreOnboardingIdentitySSNInputLabel'),
      value: last_four_ssn ? `••• •• ${last_four_ssn}` : '',
      onEdit: edit('CreditScoreOnboardingIdentityScreen'),
      testID: 'credit-score-onboarding-ssn-review',
    },
  ];
}
