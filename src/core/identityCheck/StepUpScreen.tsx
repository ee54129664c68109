/*
 * Fills the step-up with a header to close it and one of two pages: where the identity can be
 * checked, a request to do so with the consent and a button, and elsewhere the way to the app. The
 * button starts the run of `useStepUpRun`, which gets all props but `loading` and `onClose`.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { HEADER_HEIGHT, NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FooterDisclaimer } from './consentTexts';
import { FinishInAppPage } from './FinishInAppPage';
import { canCheckIdentity } from './startPersona';
import { type StepUpRun, useStepUpRun } from './useStepUpRun';
import './strings';

interface StepUpScreenProps extends StepUpRun {
  /**
   * Work outside the run, such as sending the request that waited; the button shows as loading
   * during either.
   */
  loading: boolean;
  /**
   * Called by the header's cross, and by the page that leads to the app once its store is opened.
   */
  onClose: () => void;
}

/** Asks the customer to verify their identity, and waits with them for the decision. */
export function StepUpScreen({ loading, onClose, ...stepUp }: StepUpScreenProps) {
  // Called even where no check can be taken, as hooks must run in the same order on every render.
  // The modal gives this screen a new key for each decision and visit, so a run's state isn't
  // carried over.
  const { isRunning, run } = useStepUpRun(stepUp);
  // The header is drawn here and not by a navigator, so its height, with the inset above it, is
  // handed to the content by hand.
  const { top } = useSafeInsets();
  return (
    <Box width="100%" height="100%" backgroundColor="backgroundPrimary">
      <NavigationHeader title=" " canGoBack crossAsBack goBack={onClose} />
      <HeaderHeightContext value={HEADER_HEIGHT + top}>
        {canCheckIdentity() ? (
          <ScrollLayout
            footer={
              <>
                <FooterDisclaimer />
                <Spacer vertical="m" />
                <Button
                  loading={loading || isRunning}
                  onPress={run}
                  analytics={['StartIdentityVerificationButton']}
                  testID="start-identity-verification"
                >
                  {templateTs1('identityVerificationStepUpButton')}
                </Button>
              </>
            }
          >
            <Box flex={1} alignItems="center" justifyContent="center">
              <CircleWell size="avatar" color="productBrandPrimary">
                <VANTUIcon name="AccountSupport" size="xxl" color="backgroundPrimary" />
              </CircleWell>
              <CopyHeader
                alignCenter
                title={templateTs1('identityVerificationStepUpTitle')}
                subtitle={templateTs1('identityVerificationStepUpSubtitle')}
                testID="identity-step-up"
              />
            </Box>
          </ScrollLayout>
        ) : (
          <FinishInAppPage onLeave={onClose} />
        )}
      </HeaderHeightContext>
    </Box>
  );
}
