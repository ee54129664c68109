import { vantuApi } from '@/core/api/families/vantuApi';
import { commandsOf } from './commandsOf';

/**
 * A new e-mail or phone number takes three commands: one has a code sent to it, one turns that code
 * into a proof of ownership, and one takes the proof and makes the change.
 */
export const contactCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = commandsOf(build);
    return {
      authenticationCommandStartEmailOwnership: command('START_EMAIL_OWNERSHIP', {
        showErrorModal: true,
      }),
      authenticationCommandVerifyEmailOwnership: command('VERIFY_EMAIL_OWNERSHIP'),
      authenticationCommandUpdateEmail: command('UPDATE_EMAIL', { changesUser: true }),
      authenticationCommandDisassociateEmail: command('DISASSOCIATE_EMAIL', { changesUser: true }),

      authenticationCommandStartPhoneNumberOwnership: command('START_PHONE_NUMBER_OWNERSHIP', {
        showErrorModal: true,
      }),
      authenticationCommandVerifyPhoneNumberOwnership: command('VERIFY_PHONE_NUMBER_OWNERSHIP'),
      authenticationCommandUpdatePhoneNumber: command('UPDATE_PHONE_NUMBER', { changesUser: true }),
      authenticationCommandDisassociatePhoneNumber: command('DISASSOCIATE_PHONE_NUMBER', {
        changesUser: true,
      }),
    };
  },
});

export const {
  useAuthenticationCommandStartEmailOwnershipMutation,
  useAuthenticationCommandVerifyEmailOwnershipMutation,
  useAuthenticationCommandUpdateEmailMutation,
  useAuthenticationCommandDisassociateEmailMutation,
  useAuthenticationCommandStartPhoneNumberOwnershipMutation,
  useAuthenticationCommandVerifyPhoneNumberOwnershipMutation,
  useAuthenticationCommandUpdatePhoneNumberMutation,
  useAuthenticationCommandDisassociatePhoneNumberMutation,
} = contactCommands;
