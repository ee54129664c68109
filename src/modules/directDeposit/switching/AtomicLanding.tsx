import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAtomic } from './useAtomic';
import '../strings';

const TEST_ID = 'atomic-landing';

/** Says what the firm that switches the customer's pay will do, before its pages open. */
export function AtomicLanding() {
  const { isStarting, start } = useAtomic();
  return (
    <ModularInterstitial
      product="Cash"
      HeaderIllustration={
        <LargeIcon
          name="MoneyMovementDirectDeposit"
          containerHeight={200}
          testID={`${TEST_ID}-picture`}
        />
      }
      Header={
        <Headline
          size="medium"
          title={templateTs1('atomicLandingHeader')}
          subtitle={templateTs1('atomicLandingContent')}
          testID={`${TEST_ID}-headline`}
        />
      }
      Footer={
        <ButtonsContainer>
          <Disclaimer testID={TEST_ID}>
            {templateTs1('atomicLandingDisclaimer')}{' '}
            <InlineLink
              product="Cash"
              accessibilityRole="link"
              onPress={() => openUrlInBrowser(config.ATOMIC_PRIVACY_POLICY_URL)}
              testID={`${TEST_ID}-privacy`}
            >
              {templateTs1('atomicLandingDisclaimerPrivacyPolicy')}
            </InlineLink>
          </Disclaimer>
          <PrimaryButton
            loading={isStarting}
            onPress={start}
            analytics={['AtomicContinueButton']}
            testID={TEST_ID}
          >
            {templateTs1('continue')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
