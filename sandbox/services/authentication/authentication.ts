import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { AUTHENTICATION_BASE_URL } from '../../../src/domain/authUser/endpoints.ts';
import { commandRoute, type Service } from '../../framework/service.ts';
import { accountRecoveryCommands } from './accountRecovery.ts';
import { contactCommands } from './contacts.ts';
import { completeMagicLink, startMagicLink } from './magicLink.ts';
import { passcodeResetCommands } from './passcodeReset.ts';
import { chooseNewPasscode } from './passcodes.ts';
import { acceptOauth, claimUser, createUser, submitPartnerLead } from './signUp.ts';
import { getUser, updateUsername } from './user.ts';

/** With what customers sign in, and how they change it, recover it or get it back. */
export const authentication: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${AUTHENTICATION_BASE_URL}`,
  routes: [
    getUser,
    commandRoute(
      [
        createUser,
        claimUser,
        chooseNewPasscode,
        updateUsername,
        startMagicLink,
        completeMagicLink,
        acceptOauth,
        ...contactCommands,
        ...accountRecoveryCommands,
      ],
      [submitPartnerLead, ...passcodeResetCommands],
    ),
  ],
};
