import { useLayoutEffect } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { closeButtonHeaderWithCustomPress } from '@/core/header/closeButtonHeaders';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/onboarding/strings';
import { useCryptoOrderManager } from '../CryptoOrderManager';
import type { CryptoNavigation } from '../routes';
import { backToCoin } from './nextPage';
import './strings';

interface Props {
  navigation: CryptoNavigation;
}

export const CRYPTO_COLORS = {
  buttonPrimaryColor: 'productCrypto',
  circleBorderColor: 'productCryptoPrimary',
  circleColor: 'productCryptoDark',
  iconColor: 'productCryptoPrimary',
} as const;

export function CryptoDeclinedApplicationScreen({ navigation }: Props) {
  const { symbol } = useCryptoOrderManager().pendingOrder;
  return (
    <LowContentInterstitialTemplate
      {...CRYPTO_COLORS}
      iconName="AccountSupport"
      title={templateTs1('cryptoApplicationErrorDeclinedTitle')}
      subtitle={
        <>
          {templateTs1('cryptoApplicationErrorHasCashDeclinedSubtitle')}
          <InlineLink
            accessibilityRole="link"
            color="productCryptoPrimary"
            underline={false}
            onPress={() => openUrlInBrowser(config.HELP_CENTER_APPLICATION_DENIED_URL)}
            analytics={['CryptoApplicationDeclinedHelpCenter']}
            testID="application-denied-help-center"
          >
            {templateTs1('cryptoApplicationHelpCenter')}
          </InlineLink>
          {templateTs1('cryptoApplicationErrorHasCashDeclinedSubtitle2')}
        </>
      }
      primaryButtonLabel={templateTs1('cryptoDoneButtonText')}
      onContinue={() => backToCoin(navigation, symbol)}
      testID="crypto-application-error"
    />
  );
}

export function CryptoPendingApplicationScreen({ navigation }: Props) {
  const { symbol } = useCryptoOrderManager().pendingOrder;
  return (
    <LowContentInterstitialTemplate
      {...CRYPTO_COLORS}
      title={templateTs1('cryptoApplicationErrorPendingTitle')}
      subtitle={templateTs1('cryptoApplicationErrorPendingSubtitle')}
      primaryButtonLabel={templateTs1('cryptoDoneButtonText')}
      onContinue={() => backToCoin(navigation, symbol)}
      testID="crypto-application-error"
    />
  );
}

/** The application is where it was, or nobody knows; the next try looks first. */
export function CryptoOnboardingGenericError({ navigation }: Props) {
  const { symbol, isPromoFlow } = useCryptoOrderManager().pendingOrder;
  const leave = () =>
    isPromoFlow ? navigation.popTo('CryptoAssetSelection') : backToCoin(navigation, symbol);
  useLayoutEffect(() => {
    navigation.setOptions({
      title: ' ',
      header: closeButtonHeaderWithCustomPress({ onPress: leave }),
    });
  });
  return (
    <LowContentInterstitialTemplate
      {...CRYPTO_COLORS}
      iconName="AccountSupport"
      title={templateTs1('cryptoOnboardingGenericErrorTitle')}
      subtitle={templateTs1('cryptoOnboardingGenericErrorSubtitle')}
      primaryButtonLabel={templateTs1('done')}
      primaryAnalyticsKey="CryptoOrderErrorScreenPrimaryButton"
      onContinue={leave}
      testID="crypto-order-error-screen"
    />
  );
}

/** Asks whoever closes an application whether they mean it. */
export function CryptoExitSpeedBumpModal({ navigation }: Props) {
  const { symbol } = useCryptoOrderManager().pendingOrder;
  return (
    <SpeedBumpModal
      isVisible
      product="Crypto"
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      subheader={templateTs1('onboardingExitSpeedbumpPreAuthSubheader')}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      onPrimaryPress={() => backToCoin(navigation, symbol)}
      // Reports go by this spelling.
      primaryButtonAnalytics={['CryptoExitSpeedBumpModal', { action: 'confrimPressed' }]}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onSecondaryPress={() => navigation.pop()}
      secondaryButtonAnalytics={['CryptoExitSpeedBumpModal', { action: 'cancelPressed' }]}
      testID="crypto-exit-speedbump"
    />
  );
}
