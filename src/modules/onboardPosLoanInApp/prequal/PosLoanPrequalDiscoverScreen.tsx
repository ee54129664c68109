/*
 * Shows the page that invites a customer to prequalify, with a picture, a headline, the lender's
 * disclosures and one button. No loan is read or ordered here: the button only navigates to
 * StartPrequalInAppApplicationScreen, which looks for an earlier prequalification and orders one
 * if there is none. The license link leaves the app's pages by opening the address from the config
 * in a browser.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useNextLoanPage } from '../useNextLoanPage';
import './strings';
import '../strings';

/**
 * Stands unchanged on the note below the button, and with an ending on the button and the screen.
 * The headline, the disclosures and the license link have IDs of their own.
 */
const TEST_ID = 'pos-loan-onboarding-prequal-discover';

/** Invites customers to learn how much they could borrow. */
export function PosLoanPrequalDiscoverScreen() {
  // Only navigation is taken, because openNext works from a loan and this page has none.
  const { navigation } = useNextLoanPage();
  // The explicit space after the disclosures keeps them apart from the link, since JSX drops the
  // line break between the two.
  return (
    <ModularInterstitial
      product="Loans"
      HeaderIllustration={
        <Box height={200} justifyContent="center">
          <ThemedImage
            source={require('../../../../assets/images/posLoan/posLoanFtux/PayLaterImage.png')}
            width="100%"
            height={180}
            resizeMode="contain"
            aria-hidden
          />
        </Box>
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('posLoanPrequalDiscoverYourSpendingPower')}
          subtitle={templateTs1('posLoanPrequalSeeIfYouQualify')}
          testID="prequal-discover-title"
        />
      }
      Disclaimer={
        <Disclaimer textAlign="left" testID="pos-loan-prequal-discover-disclosures">
          {templateTs1('posLoanPrequalCategorySuccessDisclosures')}{' '}
          <InlineLink
            accessibilityRole="link"
            color="contentTertiary"
            onPress={() => openUrlInBrowser(config.VANTU_LICENSE)}
            testID="vantu-license-link"
          >
            {templateTs1('posLoanPrequalVantuLicensesLabel')}
          </InlineLink>
        </Disclaimer>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            margins={{ marginBottom: 'm' }}
            onPress={() => navigation.navigate('StartPrequalInAppApplicationScreen')}
            analytics={['PosLoanOnboardingLoanPrequalCatgoryDiscoverContinueButton']}
            testID={`${TEST_ID}-continue-button`}
          >
            {templateTs1('posLoanOnboardingContinue')}
          </PrimaryButton>
          <Disclaimer testID={TEST_ID}>
            {templateTs1('posLoanPrequalNotApplicationForCredit')}
          </Disclaimer>
        </ButtonsContainer>
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}
