import { useHeaderHeight } from '@react-navigation/elements';
import { useIsFocused } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { useLoader } from '@/core/loader/useLoader';
import { isPosLoanFlow } from '@/core/products/partner';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getLoadingText } from '@/domain/onboarding/submission/getLoadingText';
import { useStepColors } from '../useStepColors';
import { useStartPartnerApplication } from './useStartPartnerApplication';
import '../strings';

/** A waiting point for those whom a partner sent; it only shows when their application can't start. */
export function StartPartnerApplicationScreen() {
  const { partner, hasFailed, retry } = useStartPartnerApplication();
  const { buttonColor, primaryProductColor, productColor } = useStepColors();
  const headerHeight = useHeaderHeight();
  useLoader({
    isLoading: useIsFocused() && !hasFailed,
    variant: 'opaque',
    iconColor: primaryProductColor,
    loadingText: isPosLoanFlow(partner)
      ? getLoadingText({ partner, reachedPollingMax: false })
      : {
          title: templateTs1('onboardingStartPartnerApplicationLoadingTitle'),
          subtitle: templateTs1('onboardingStartPartnerApplicationLoadingSubtitle'),
        },
  });
  if (!hasFailed) return null;
  return (
    <Confirmation
      icon="GenericWarningCircle"
      product={productColor}
      title={templateTs1('onboardingStartPartnerApplicationFailedTitle')}
      subtitle={templateTs1('onboardingStartPartnerApplicationFailedSubtitle')}
      headerHeight={headerHeight}
      footer={
        <Button
          color={buttonColor}
          analytics={['StartPartnerApplicationRetryButton']}
          onPress={retry}
          testID="start-partner-application-retry"
        >
          {templateTs1('onboardingTryAgain')}
        </Button>
      }
      testID="start-partner-application-failed"
    />
  );
}
