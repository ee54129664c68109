/*
 * Tells the customer that the passcode reset was declined, and offers a link to customer service
 * or the way back to the welcome screen. The current product decides the colours and is also
 * reported with the screen's load event.
 */
import { useMemo } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { productTemplateColors } from '@/components/onboarding/productTemplateColors';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { useSignInNavigation } from '../useSignInNavigation';
import './strings';

/** The back end can't tell by what the customer knows that it is them. */
export function PasscodeResetDeclinedScreen() {
  const { popTo } = useSignInNavigation();
  // Splits one result three ways: product goes to analytics, productColor to the link, and the
  // remaining colours to the template. They are spread after backgroundColor there, so a key of
  // the same name among them would win.
  const { product, productColor, ...colors } = productTemplateColors(useGetProduct().product);
  // Keeps the same object until the product changes. Built inline, it would be a new one on every
  // render, and the hook below would get a changed argument each time.
  const loaded = useMemo(
    () => ({ status: 'loaded' as const, properties: { Product: product } }),
    [product],
  );
  useLoadEvent('PasscodeResetDeclined', loaded);
  return (
    <LowContentInterstitialTemplate
      title={templateTs1('passcodeResetDeclinedTitle')}
      subtitle={
        <>
          {templateTs1('passcodeResetDecliedSubtitle')}
          <InlineLink
            color={productColor}
            onPress={() => openUrlInBrowser(config.VANTU_CONTACT_CUSTOMER_SERVICE_URL)}
            analytics={['PasscodeResetDeclinedContactLink']}
            testID="passcode-reset-declined-contact"
          >
            {templateTs1('passcodeResetDeclinedSubtitleLink')}
          </InlineLink>
        </>
      }
      iconName="AccountSupport"
      backgroundColor="backgroundPrimary"
      {...colors}
      primaryButtonLabel={templateTs1('done')}
      onContinue={() => popTo('Welcome')}
      testID="passcode-reset-declined"
    />
  );
}
