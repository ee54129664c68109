import { useState } from 'react';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { baseLogger } from '@/core/logger/baseLogger';
import { getSession } from '@/core/session/getSession';
import { config } from '@/core/settings/config';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { clearOauth, selectOauth } from '@/core/store/slices/oauthSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthenticationWebhookOauthAcceptMutation } from '@/domain/authUser/authUserCommands';
import { replacePage } from '@/platform/replacePage';
import './strings';

const logger = baseLogger.extend('Incomplete Onboarding Oauth Error Screen');

/** Another service wants access to an account that isn't open yet. */
export const IncompleteOnboardingOauthErrorScreen = () => (
  <LowContentInterstitialTemplate
    title={templateTs1('onboardingIncompletePageTitle')}
    subtitle={templateTs1('onboardingIncompletePageSubtitle')}
    iconName="AccountSupport"
    backgroundColor="backgroundPrimary"
    primaryButtonLabel={templateTs1('done')}
    {...useRefuseOauth()}
    testID="incomplete-onboarding-oauth"
  />
);

/** Tells the service that asked for access to the account why it gets none, and goes back there. */
function useRefuseOauth() {
  const { clientId, state } = useAppSelector(selectOauth);
  const [answer] = useAuthenticationWebhookOauthAcceptMutation();
  const [isAnswering, setIsAnswering] = useState(false);
  const dispatch = useAppDispatch();

  const refuse = async () => {
    const session = await getSession();
    if (!clientId || !state || !session?.token) {
      logger.error('Cannot execute OAuth redirect, missing required field', {
        client_id: clientId,
        state,
        token_present: !!session?.token,
      });
      dispatch(showErrorModal());
      return;
    }
    const { data } = await answer({
      status: 'error',
      state,
      client_id: clientId,
      error: 'access_denied',
      error_description: "User hasn't finished onboarding.",
      error_uri: config.VANTU_WEBSITE_URL,
    });
    // The request has told the customer of its failure, and the button can be pressed again.
    if (!data) return;
    logger.info('Completed the plaid oauth flow, redirecting...', { status: 'error' });
    dispatch(clearOauth());
    await replacePage(data.redirect_uri);
  };

  const onContinue = () => {
    setIsAnswering(true);
    void refuse().finally(() => setIsAnswering(false));
  };
  return { onContinue, loading: isAnswering };
}
