import { COUNTRY_CODE } from '@/core/forms/address/countryCodes';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  selectApplicationPersonHomeAddress,
  selectApplicationPersonMailingAddress,
} from '@/core/onboarding/onboardingSelectors';
import {
  useUpdateProfileUserOpenHomeAddressMutation,
  useUpdateProfileUserOpenMailingAddressMutation,
} from '@/core/profile/profileMutations';
import type { Session } from '@/core/session/types';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { openApp } from '@/core/signIn/signIn';
import { customerLeft } from '@/core/store/customerLeft';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAccountReady } from '@/domain/onboarding/scopeRules';
import { useRouteByUserStatus } from '../../useRouteByUserStatus';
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
  const routeByUserStatus = useRouteByUserStatus({ logger, done: 'link opened' });

  return async (session: Session): Promise<void> => {
    if (!isAccountReady(session)) {
      await routeByUserStatus(session);
      return;
    }
    await updateProfileAddresses();
    if (isSessionActive) {
      openMergedAccount(session);
      await complete();
    } else {
      await signIn();
      showPoints();
    }
  };
}

/**
 * Goes on as the customer that two accounts became, with nothing left of the first one. All in one
 * step, so that no screen sees the app without a customer.
 */
export function openMergedAccount(session: Session) {
  const { dispatch } = vantuStore.store;
  dispatch(customerLeft());
  dispatch(updateSession(session));
  openApp(session);
}

/** Gives the profile the addresses that the customer has just applied with. */
function useUpdateProfileAddressOpenFromApplication() {
  const getHomeAddress = useLazySelector(selectApplicationPersonHomeAddress);
  const getMailingAddress = useLazySelector(selectApplicationPersonMailingAddress);
  const [updateHomeAddress] = useUpdateProfileUserOpenHomeAddressMutation();
  const [updateMailingAddress] = useUpdateProfileUserOpenMailingAddressMutation();
  const dispatch = useAppDispatch();

  return async (): Promise<void> => {
    const home = getHomeAddress();
    if (!home) throw new Error('Home address is required');
    const country = { country_code: COUNTRY_CODE.US };
    const mailing = getMailingAddress() ?? home;
    const { error: homeError } = await updateHomeAddress({ ...home, ...country });
    const { error: mailingError } = await updateMailingAddress({ ...mailing, ...country });
    if (!homeError && !mailingError) return;
    // In place of the general message, which would make the customer doubt all the rest.
    dispatch(
      showErrorModal({
        headerText: templateTs1('accountRecoveryMergeAddressNotSavedHeader'),
        subheaderText: templateTs1('accountRecoveryMergeAddressNotSavedSubheader'),
      }),
    );
  };
}
