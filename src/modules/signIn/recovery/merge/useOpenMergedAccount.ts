/*
 * Takes the session of the merged account and gets the customer into the app with it. A ready
 * session is opened at once, one that needs a passcode goes through the step-up modal and is then
 * read anew, and anything else ends on the timeout screen. Opening first saves the addresses of
 * the application, then either swaps the running app over to the account or signs in.
 */
import { COUNTRY_CODE } from '@/core/forms/address/countryCodes';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  selectApplicationPersonHomeAddress,
  selectApplicationPersonMailingAddress,
} from '@/core/onboarding/onboardingSelectors';
import { ProfilePIIUpdateStatus } from '@/core/profile/types';
import { getSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { openAppAsAnother } from '@/core/signIn/openAppAsAnother';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAccountReady, needsLoginWithPasscode } from '@/domain/onboarding/scopeRules';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import {
  useUpdateProfileUserOpenHomeAddressMutation,
  useUpdateProfileUserOpenMailingAddressMutation,
} from '@/domain/profile/addressCommands';
import { useAccountRecoveryNavigation } from '../useAccountRecoveryNavigation';
import {
  useAccountRecoveryMergeComplete,
  useAccountRecoveryMergedPopover,
} from './useAccountRecoveryMergeComplete';
import '../strings';

const logger = baseLogger.extend('AccountRecoveryMerge');

/** Lets the customer into the account that remains, which may ask for its passcode first. */
export function useOpenMergedAccount() {
  const { isSessionActive, signIn } = useSessionManager();
  const updateProfileAddresses = useUpdateProfileAddressOpenFromApplication();
  const complete = useAccountRecoveryMergeComplete();
  const showPoints = useAccountRecoveryMergedPopover();
  const { showStepUpModal } = useAuthStepUp();
  const { replace } = useAccountRecoveryNavigation();
  // With isMerged set, the timeout screen tells the customer that the accounts are combined and
  // that signing in again opens them.
  const giveUp = () => replace('AccountRecoveryMergeTimeout', { isMerged: true });

  const open = async (session: Session): Promise<void> => {
    // The application's addresses are read from the store here, so this must come before complete,
    // which clears application state.
    await updateProfileAddresses();
    // An active session means that the app is already open under the old account, so it is
    // reopened as the other one. Otherwise an ordinary sign-in does it. The points are asked for
    // by hand just in that second case, because complete shows them itself.
    if (isSessionActive) {
      openAppAsAnother(session);
      await complete();
    } else {
      await signIn();
      showPoints();
    }
  };

  const openAfterPasscode = async () => {
    try {
      // The session passed in earlier was the one that lacked the passcode, so the held one is
      // fetched again and checked before it is used.
      const session = await getSession();
      if (session && isAccountReady(session)) await open(session);
      else giveUp();
    } catch (error) {
      logger.error('Unable to open the merged account', { error });
      giveUp();
    }
  };

  return async (session: Session): Promise<void> => {
    if (isAccountReady(session)) await open(session);
    else if (needsLoginWithPasscode(session)) {
      // In place, as the screen that signs in with a passcode isn't there for whoever is signed in.
      showStepUpModal({
        title: templateTs1('accountRecoveryMergePasscodeTitle'),
        // The modal gets no promise to wait for, which is why openAfterPasscode catches its own
        // errors and ends on the timeout screen.
        onComplete: () => void openAfterPasscode(),
        onExit: giveUp,
      });
    } else giveUp();
  };
}

/** Gives the profile the addresses that the customer has just applied with. */
function useUpdateProfileAddressOpenFromApplication() {
  const getHomeAddress = useLazySelector(selectApplicationPersonHomeAddress);
  const getMailingAddress = useLazySelector(selectApplicationPersonMailingAddress);
  const [updateHomeAddress] = useUpdateProfileUserOpenHomeAddressMutation();
  const [updateMailingAddress] = useUpdateProfileUserOpenMailingAddressMutation();
  const getProfile = useLazyGetProfileUser();
  const dispatch = useAppDispatch();

  return async (): Promise<void> => {
    const home = getHomeAddress();
    // Thrown before anything is sent, so a missing home address leaves the profile as it was and
    // stops the opening.
    if (!home) throw new Error('Home address is required');
    const country = { country_code: COUNTRY_CODE.US };
    // Without a separate mailing address, the home address is saved as both.
    const mailing = getMailingAddress() ?? home;
    // The country is spread last and so replaces a country_code in the stored address. Errors come
    // back as values, so the mailing address is tried even when the home address failed.
    const { error: homeError } = await updateHomeAddress({ ...home, ...country });
    const { error: mailingError } = await updateMailingAddress({ ...mailing, ...country });
    if (!homeError && !mailingError) return;
    // Locked details aren't the customer's to change, and nothing is missing there.
    const profile = await getProfile().catch(() => undefined);
    // If the profile couldn't be loaded, it is undefined here and the customer is told about the
    // address after all. The modal doesn't throw, so the account still opens.
    if (profile?.pii_update_status === ProfilePIIUpdateStatus.RESTRICTED) return;
    // In place of the general message, which would make the customer doubt all the rest.
    dispatch(
      showErrorModal({
        headerText: templateTs1('accountRecoveryMergeAddressNotSavedHeader'),
        subheaderText: templateTs1('accountRecoveryMergeAddressNotSavedSubheader'),
      }),
    );
  };
}
