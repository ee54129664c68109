import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { ValPropBanner } from '@/components/onboarding/valueProposition';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAwaitFunding } from './useAwaitFunding';
import '../strings';

/** The account is open, and the customer stands at the desk that adds their money. */
export function QuilletOnboardingAwaitFundingScreen() {
  const { isForTransfer } = useAwaitFunding();
  return (
    <Confirmation
      icon="AccountSupport"
      product="Cash"
      title={templateTs1('quilletOnboardingPollingForCardFundStatusTitle')}
      subtitle={templateTs1(
        isForTransfer
          ? 'retailGlobalTransferPollingForCardFundStatusSubtitle'
          : 'quilletOnboardingPollingForCardFundStatusSubtitle',
      )}
      testID="quillet-await-funding"
    >
      <Box
        alignItems="center"
        marginVertical="xl"
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={templateTs1('screenLoading')}
      >
        <LoaderDots size={20} testID="quillet-await-funding-dots" />
      </Box>
      <ValPropBanner isInHeader={false} />
    </Confirmation>
  );
}
