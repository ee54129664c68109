/*
 * Sends the customer on to the app: the system of the device picks the store, and one press opens
 * that store and then tells the caller to leave. The page keeps no state of its own.
 */
import { openUrlWithTarget } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { BaseOS, useGetBaseOs } from '@/core/device/useGetBaseOs';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  /**
   * Without it the button's `color` is undefined.
   */
  product?: ProductName;
  /** Leaves what the check was for, which goes on in the app. */
  onLeave: () => unknown;
}

/** In the place of an identity check that can't be taken here: the app can. */
export function FinishInAppPage({ product, onLeave }: Props) {
  // Android is the one system that is asked for, so whatever else the hook answers, "OTHER" as
  // well as "IOS", leads to the Apple store.
  const store =
    useGetBaseOs() === BaseOS.ANDROID
      ? config.VANTU_GOOGLE_PLAY_STORE_URL
      : config.VANTU_APPLE_APP_STORE_URL;
  return (
    <Confirmation
      icon="AccountSupport"
      product={product}
      title={templateTs1('onboardingIdentityVerificationSoftStepUpTitle')}
      subtitle={templateTs1('onboardingIdentityVerificationSoftStepUpSubtitle')}
      footer={
        <Button
          color={product && getProductButtonColor(product)}
          onPress={() => {
            // The store gets a tab of its own, so this page is still there to call `onLeave`.
            openUrlWithTarget(store, '_blank');
            onLeave();
          }}
          analytics={['OnboardingIdentityVerificationSoftStepupExitButton']}
          testID="identity-verification-soft-stepup-button"
        >
          {templateTs1('onboardingIdentityVerificationSoftStepUpCTAText')}
        </Button>
      }
      testID="identity-verification-soft-stepup-screen"
    />
  );
}
