import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { baseLogger } from '@/core/logger/baseLogger';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplicationPersonFirstName,
  selectApplicationStatus,
  selectDDACrossSellEntryPoint,
  selectPartner,
  selectTamloEntryPoint,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type ExitSpeedbumpParams, useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useHasOnlyToSubmit } from '@/domain/onboarding/useHasOnlyToSubmit';
import { useCheckoutExitText } from './useCheckoutExitText';
import './strings';

const logger = baseLogger.extend('EXIT');

/** Asks whoever closes an onboarding whether they mean it. */
export function ExitSpeedbumpModal() {
  const navigation = useNavigation();
  const { product, header, originatingSource, subheader }: ExitSpeedbumpParams =
    useRoute().params ?? {};
  const { exitOnboarding } = useExitOnboarding({ partner: useAppSelector(selectPartner) });
  const body = useExitBody(subheader);
  const hasOnlyToSubmit = useHasOnlyToSubmit();

  const leave = () => {
    if (originatingSource === 'BANKING_ONBOARDING') {
      logger.info('Exiting banking onboarding v1', { meta: { banking_onboarding_version: '1' } });
    }
    exitOnboarding(hasOnlyToSubmit ? { manualStatus: 'APPLICATION_INCOMPLETE' } : undefined);
  };
  return (
    <SpeedBumpModal
      isVisible
      header={header ?? templateTs1('onboardingExitSpeedbumpHeader')}
      subheader={body}
      product={product as ProductName | undefined}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onPrimaryPress={leave}
      onSecondaryPress={() => navigation.dispatch(StackActions.pop())}
      testID="onboarding-exit-speedbump"
    />
  );
}

function useExitBody(subheader?: string) {
  const isPosLoan = isPosLoanFlow(useAppSelector(selectPartner));
  const isInCheckout = useAppSelector(selectTamloEntryPoint) === 'ecom';
  // Whoever is offered a checking account there has the wallet, and goes back to it.
  const isCrossSell = useAppSelector(selectDDACrossSellEntryPoint) !== undefined;
  const checkoutExitText = useCheckoutExitText();
  // An application begins with the name.
  const isKept = Boolean(useAppSelector(selectApplicationPersonFirstName));
  const isExpired = useAppSelector(selectApplicationStatus) === ApplicationStatus.Expired;
  if (isPosLoan) return undefined;
  if (isInCheckout && !isCrossSell) return checkoutExitText;
  if (isExpired) return templateTs1('onboardingExitExpiredSubheader');
  if (subheader) return subheader;
  return templateTs1(
    isKept ? 'onboardingExitSpeedbumpSubheader' : 'onboardingExitSpeedbumpPreAuthSubheader',
  );
}
