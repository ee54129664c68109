/*
 * Adds two commands to the shared API through commandsOf and exports their hooks. Neither sets
 * changesUser, so a success doesn't cause the authentication user to be read again.
 */
import { vantuApi } from '@/core/api/families/vantuApi';
import { commandsOf } from './commandsOf';

export const partnerSignUpCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = commandsOf(build);
    return {
      submitPartnerLeadOAuthCode: command('SUBMIT_PARTNER_LEAD_OAUTH_CODE'),
      authenticationWebhookOauthAccept: command('OAUTH_ACCEPT', { showErrorModal: true }),
    };
  },
});

export const {
  useSubmitPartnerLeadOAuthCodeMutation,
  useAuthenticationWebhookOauthAcceptMutation,
} = partnerSignUpCommands;
