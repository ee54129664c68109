import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { useNumericFlag } from '@/core/flags/numericFlags';
import { toCurrencyFormat } from '@/core/format/currency';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardingRoutes } from '../../routes';
import { QuilletOnboardingGrantConsentPresentation } from './QuilletOnboardingGrantConsentPresentation';
import { useConsent } from './useConsent';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'QuilletOnboardingGrantConsentScreen'>;

/** Where the link from the partner's service desk leads. */
export function QuilletOnboardingGrantConsentScreen({ route }: Props) {
  const visit = useConsent(route.params.consentId);
  const minimum = useNumericFlag('check-deposit-onboarding-minimum') ?? 20;
  useLoader({ isLoading: visit.isLoading, variant: 'opaque' });
  if (visit.isLoading) return null;
  return (
    <QuilletOnboardingGrantConsentPresentation
      context={visit.consent?.context}
      isButtonLoading={visit.isGranting}
      onGrantConsentAndContinue={visit.goOn}
      checkDepositOnboardingMinimum={toCurrencyFormat(minimum, false)}
      promotionAmount={visit.consent?.promotion_amount}
      unavailable={<ConsentUnavailable onRetry={visit.retry} isRetrying={visit.isRetrying} />}
    />
  );
}

/** The consent couldn't be read, or is for something that this app doesn't know. */
const ConsentUnavailable = ({
  onRetry,
  isRetrying,
}: {
  onRetry: () => void;
  isRetrying: boolean;
}) => (
  <Confirmation
    icon="GenericWarningCircle"
    product="Cash"
    title={templateTs1('quilletConsentUnavailableTitle')}
    subtitle={templateTs1('quilletConsentUnavailableSubtitle')}
    footer={
      <Button
        color={getProductButtonColor('Cash')}
        loading={isRetrying}
        onPress={onRetry}
        analytics={['QuilletConsentRetryButton']}
        testID="quillet-consent-retry"
      >
        {templateTs1('onboardingTryAgain')}
      </Button>
    }
    testID="quillet-consent-unavailable"
  />
);
