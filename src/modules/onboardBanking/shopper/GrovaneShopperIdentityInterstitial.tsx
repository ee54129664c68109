import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { BankingIdentityInterstitial } from '@/components/onboarding/banking/outcomePages';
import { BankingDealBanner } from '@/components/onboarding/valueProposition';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useUpdateContactInfo } from '@/domain/onboarding/banking/useUpdateContactInfo';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import type { GrovaneShopperRoutes, OnboardBankingRoutes } from '../routes';

const TEST_ID = 'grovane-shopper-verify-interstitial';

type Routes = GrovaneShopperRoutes & {
  /** Of the stack around this one. */
  OnboardBanking: NavigatorScreenParams<OnboardBankingRoutes>;
};

/** From here on shoppers are asked what everybody is. */
export function GrovaneShopperIdentityInterstitial({
  navigation,
  route,
}: NativeStackScreenProps<Routes, 'GrovaneShopperIdentityInterstitial'>) {
  const getApplication = useLazySelector(selectApplication);
  const updateContactInfo = useUpdateContactInfo();
  const [goOn, isBusy] = useStepTask(async () => {
    await updateContactInfo({ ...route.params, application: getApplication() });
    navigation.navigate('OnboardBanking', { screen: 'OnboardBankingIdentity' });
  });
  return (
    <BankingIdentityInterstitial
      header={
        <Box marginHorizontal="m">
          <BankingDealBanner testID={`${TEST_ID}-deal-banner`} />
        </Box>
      }
      iconName="GenericShieldLock"
      isBusy={isBusy}
      onContinue={goOn}
      testID={TEST_ID}
    />
  );
}
