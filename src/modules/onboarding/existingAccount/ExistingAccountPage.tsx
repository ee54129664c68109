/*
 * Shows the closing confirmation for a customer who already has an account, and holds the way out
 * that the linked-account screens share. That way out depends on where the code runs: in an iframe
 * it exits onboarding with a status, elsewhere it signs the customer in. useStepTask wraps it and
 * supplies the loading flag of the button.
 */
import type { ReactNode } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { isIframe } from '@/platform/os';

interface Props {
  icon?: IconName;
  title: string;
  subtitle: string;
  /** Other ways on than leaving. */
  footer?: ReactNode;
}

/** What the customer still has to do, now that whoever sent them knows the account. */
export function ExistingAccountPage(props: Props) {
  // A footer passed in takes the place of the Done button, so it has to bring its own way on.
  const { icon = 'AccountSupport', title, subtitle, footer } = props;
  const [leave, isLeaving] = useStepTask(useLeaveWithAccount());
  return (
    <Confirmation
      icon={icon}
      product="Cash"
      title={title}
      subtitle={subtitle}
      footer={
        footer ?? (
          <Button
            color={getProductButtonColor('Cash')}
            loading={isLeaving}
            onPress={leave}
            analytics={['QuilletExistingAccountDoneButton']}
            testID="quillet-existing-account-done"
          >
            {templateTs1('done')}
          </Button>
        )
      }
      testID="quillet-existing-account-linked"
    />
  );
}

/** Whoever is on their own phone has proven that the account is theirs, and may use it. */
export function useLeaveWithAccount() {
  const dispatch = useAppDispatch();
  const { signIn } = useSessionManager();
  const { exitOnboarding } = useExitOnboarding();
  return async () => {
    // No sign-in happens in an iframe, and the onboarding state isn't cleared here either.
    if (isIframe()) {
      exitOnboarding({ manualStatus: 'EXISTING_USER' });
      return;
    }
    // Signing in comes first: if it throws, the onboarding state is still there for another try.
    await signIn();
    dispatch(clearOnboardingState());
  };
}
