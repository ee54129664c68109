import { vantuApi } from '@/core/api/families/vantuApi';
import { commandsOf } from './commandsOf';

/** The service names one step after the other until the customer may choose a new passcode. */
export const passcodeResetCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = commandsOf(build);
    return {
      authenticationCommandStartPasscodeReset: command('START_PASSCODE_RESET'),
      authenticationCommandSubmitPasscodeResetStepUp: command('SUBMIT_PASSCODE_RESET_STEP_UP'),
      authenticationCommandResetPasscode: command('RESET_PASSCODE', { changesUser: true }),
    };
  },
});

export const {
  useAuthenticationCommandStartPasscodeResetMutation,
  useAuthenticationCommandSubmitPasscodeResetStepUpMutation,
  useAuthenticationCommandResetPasscodeMutation,
} = passcodeResetCommands;
