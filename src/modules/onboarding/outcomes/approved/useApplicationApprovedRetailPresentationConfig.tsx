import { Box } from 'vantu-ui/atoms/Box';
import { NumberDisclaimer } from 'vantu-ui/molecules/disclaimers';
import { ApplicationApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationApprovedPageTemplate';
import { Illustration } from '@/components/onboarding/decisionPages/Illustration';
import { valuePropOf } from '@/components/onboarding/decisionPages/OnboardingValuePropRow';
import { presentationOf } from '@/components/onboarding/decisionPages/presentation';
import { StoreBadges } from '@/components/onboarding/decisionPages/StoreBadges';
import { Partner } from '@/core/products/partner';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import { useEnterApp } from '../useEnterApp';
import { useWelcomeTitle } from './useWelcomeTitle';
import '../strings';

/** The end of activating a card from the store. */
export function useApplicationApprovedRetailPresentationConfig() {
  const { enterApp } = useEnterApp({ product: 'vantu_banking', flow: 'retail' });
  return presentationOf(ApplicationApprovedPageTemplate, {
    partner: Partner.GROVANE_RETAIL,
    title: useWelcomeTitle('jhookActivationSuccessTitle'),
    image: <Illustration name="storeCard" />,
    valueProps: [
      valuePropOf('MoneyMovementCashBack', templateTs1('jhookActivationSuccessEarlyPayValueProp')),
      valuePropOf('CashControlDepositCash', templateTs1('jhookActivationFreeDepositsValueProp')),
      valuePropOf('GenericNoFees', templateTs1('jhookActivationNoFeesValueProp')),
    ],
    content: (
      <>
        {isWeb() ? <StoreBadges testID="check-cashing-onboarding" /> : null}
        <Disclaimer />
      </>
    ),
    continueText: templateTs1('continue'),
    onContinue: enterApp,
  });
}

const Disclaimer = () => (
  <Box gap="s">
    <NumberDisclaimer legendNumber={1} disclaimerParts={earlyPayDisclaimer()} />
    <NumberDisclaimer
      legendNumber={2}
      disclaimerParts={[templateTs1('freeCashDepositsDisclaimer')]}
    />
  </Box>
);

/** Its words for direct deposit lead to what that is. */
function earlyPayDisclaimer() {
  const link = templateTs1('earlyPayDisclaimerLink');
  const [before = '', after = ''] = templateTs1('earlyPayDisclaimer').split(link);
  return [
    before.trim(),
    { text: link, url: config.DIRECT_DEPOSIT_HELP_URL, testID: 'direct-deposits' },
    after.trim(),
  ];
}
