import { Box } from 'vantu-ui/atoms/Box';
import { BankingIdentityInterstitial } from '@/components/onboarding/banking/outcomePages';
import { BankingDealBanner } from '@/components/onboarding/valueProposition';

const TEST_ID = 'grovane-shopper-verify-interstitial';

/** The last page that there is so far, so its button has nowhere to lead. */
export const GrovaneShopperIdentityInterstitial = () => (
  <BankingIdentityInterstitial
    header={
      <Box marginHorizontal="m">
        <BankingDealBanner testID={`${TEST_ID}-deal-banner`} />
      </Box>
    }
    iconName="GenericShieldLock"
    onContinue={() => {}}
    testID={TEST_ID}
  />
);
