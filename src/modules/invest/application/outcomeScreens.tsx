import { useEffect, useEffectEvent } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { selectIsInvestUser } from '@/core/enrollments/enrollmentSelectors';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { leaveScreen } from '@/core/header/leaveScreen';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectInvestApplicationData } from '@/domain/invest/investApplicationApi';
import '@/components/onboarding/strings';
import { useInvestOrderManager } from '../InvestOrderManager';
import { useSubmitInvestOrder } from '../order/useSubmitInvestOrder';
import type { InvestNavigation } from '../routes';
import { backToAsset } from './nextPage';
import './strings';

interface Props {
  navigation: InvestNavigation;
}

export const INVEST_COLORS = {
  buttonPrimaryColor: 'productInvest',
  circleBorderColor: 'productInvestPrimary',
  circleColor: 'productInvestDark',
  iconColor: 'productInvestPrimary',
} as const;

const OUTCOME = {
  ...INVEST_COLORS,
  iconName: 'AccountSupport',
  backgroundColor: 'backgroundPrimary',
  primaryButtonLabel: templateTs1('done'),
} as const;

const logger = new EnhancedLogger({ namespace: 'InvestApplication', teamTag: 'INVST' });

/** Waits for the account as long as the customer does, and then lets them go on with their order. */
export function ApplicationPendingInterstitialScreen({ navigation }: Props) {
  const isOpen = useAppSelector(selectIsInvestUser);
  const { pendingOrder } = useInvestOrderManager();
  const submitOrder = useSubmitInvestOrder(navigation);
  const pollForEnrollment = usePollForEnrollment({
    enrollment: 'vantu_invest',
    logger,
  });
  const wait = useEffectEvent(() => {
    if (!isOpen) pollForEnrollment().catch(() => {});
  });
  useEffect(() => wait(), []);

  if (!isOpen) {
    return (
      <LowContentInterstitialTemplate
        {...OUTCOME}
        title={templateTs1('investApplicationPendingScreenHeader')}
        subtitle={templateTs1('investApplicationPendingScreenSubHeader')}
        onContinue={() => leaveScreen(navigation, 'go-to-parent')}
        testID="application-pending-interstitial-screen"
      />
    );
  }
  const goOn = () => {
    if (pendingOrder.sourceOrDestinationAccount) {
      return navigation.replace('InvestConfirmation', { isSell: false });
    }
    backToAsset(navigation, pendingOrder.symbol);
    // Asks for something that pays.
    submitOrder(pendingOrder);
  };
  return (
    <LowContentInterstitialTemplate
      {...OUTCOME}
      iconName="GenericCheck"
      title={templateTs1('investApplicationOpenHeader')}
      subtitle={templateTs1('investApplicationOpenText')}
      primaryButtonLabel={templateTs1('continue')}
      onContinue={goOn}
      testID="application-open-interstitial-screen"
    />
  );
}

export const ApplicationDeclinedInterstitialScreen = ({ navigation }: Props) => (
  <LowContentInterstitialTemplate
    {...OUTCOME}
    title={templateTs1('investApplicationDeclinedInterstitialScreenHeader')}
    subtitle={
      <>
        {templateTs1('investApplicationDeclinedInterstitialScreenSubHeaderPart1')}
        {templateTs1('space')}
        <InlineLink
          accessibilityRole="link"
          color="productInvestPrimary"
          underline={false}
          onPress={() => openUrlInBrowser(config.VANTU_HELP_URL)}
          testID="application-declined-help-support"
        >
          {templateTs1('investApplicationDeclinedInterstitialScreenSubHeaderLink')}
        </InlineLink>
        {templateTs1('space')}
        {templateTs1('investApplicationDeclinedInterstitialScreenSubHeaderPart2')}
      </>
    }
    onContinue={() => leaveScreen(navigation, 'go-to-parent')}
    // Automation knows it by this spelling.
    testID="appliation-declined_interstitial-screen"
  />
);

/** Asks whoever closes an application whether they mean it. */
export function InvestExitSpeedBumpModal({ navigation }: Props) {
  const { symbol } = useInvestOrderManager().pendingOrder;
  // The first question of all.
  const isKept = Boolean(useAppSelector(selectInvestApplicationData).regulatory_status);
  return (
    <SpeedBumpModal
      isVisible
      product="Invest"
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      subheader={templateTs1(
        isKept
          ? 'onboardingExitSpeedbumpPostAuthSubheader'
          : 'onboardingExitSpeedbumpPreAuthSubheader',
      )}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      onPrimaryPress={() => backToAsset(navigation, symbol)}
      // Reports go by this spelling.
      primaryButtonAnalytics={['InvestExitSpeedBumpModal', { action: 'confrimPressed' }]}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onSecondaryPress={() => navigation.pop()}
      secondaryButtonAnalytics={['InvestExitSpeedBumpModal', { action: 'cancelPressed' }]}
      testID="invest-cross-sell-exit-speedbump"
    />
  );
}
