import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { BankingIdentityStep } from '@/components/onboarding/banking/BankingIdentityStep';
import { BankingIdentityInterstitial } from '@/components/onboarding/banking/outcomePages';
import { knownIdentityOf } from '@/components/onboarding/knownIdentity';
import { BankingDealBanner } from '@/components/onboarding/valueProposition';
import {
  selectApplication,
  selectHasReviewedDDACrossSellIdentityScreen,
} from '@/core/onboarding/onboardingSelectors';
import { updateHasReviewedDDACrossSellIdentityScreen } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { isApplicationFieldEditable } from '@/domain/onboarding/banking/applicationRules';
import {
  type IdentityInfo,
  useUpdateIdentityInfo,
} from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import type { CrossSellRoutes } from '../../routes';
import { TEST_IDS } from '../testIds';
import { useSaveAndGoOn } from './useSaveAndGoOn';

export function CrossSellBankingIdentityInterstitialScreen() {
  const { navigate } = useNavigation<NavigationProp<CrossSellRoutes>>();
  return (
    <BankingIdentityInterstitial
      header={
        <Box marginHorizontal="m">
          <BankingDealBanner testID={TEST_IDS.IDENTITY_INTERSTITIAL} />
        </Box>
      }
      iconName="GenericShieldLock"
      onContinue={() => navigate('CrossSellBankingIdentity')}
      testID={`${TEST_IDS.IDENTITY_INTERSTITIAL}-screen`}
    />
  );
}

export function CrossSellBankingIdentityScreen() {
  const application = useAppSelector(selectApplication);
  const hasReviewed = useAppSelector(selectHasReviewedDDACrossSellIdentityScreen);
  const isEditable = isApplicationFieldEditable(application);
  const { ssnOrItin, dateOfBirth } = knownIdentityOf(application?.people[0]);
  return (
    <BankingIdentityStep
      analyticsKey="CrossSellBankingIdentitySubmitButton"
      // What can't be typed must be there.
      knownIdentity={{
        ssnOrItin: hasReviewed || !isEditable.ssn ? ssnOrItin : '',
        dateOfBirth: hasReviewed || !isEditable.dob ? dateOfBirth : '',
      }}
      isEditable={isEditable}
      onSubmit={useSaveIdentity()}
      testID={TEST_IDS.IDENTITY}
    />
  );
}

function useSaveIdentity() {
  const dispatch = useAppDispatch();
  const updateIdentityInfo = useUpdateIdentityInfo();
  return useSaveAndGoOn<IdentityInfo>(
    async (answer) => {
      const { application_id } = await updateIdentityInfo(answer);
      dispatch(updateHasReviewedDDACrossSellIdentityScreen({ forApplicationId: application_id }));
    },
    () => 'CrossSellBankingReview',
    'Failed to update identity info',
  );
}
