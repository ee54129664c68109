import { formatPhoneNumberForApi } from '@/core/format/phone';
import { baseLogger } from '@/core/logger/baseLogger';
import type { AppDispatch } from '@/core/store/createStore';
import type { RootState } from '@/core/store/rootReducer';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';
import { authUserQueries } from '@/domain/authUser/authUserQueries';
import { onboardingCommandsApi } from '../onboardingCommandsApi';

addStrings({
  visitOfAnotherHeader: 'This link is for someone else',
  visitOfAnotherBody:
    'It goes with a different phone number than yours. Nothing was added to your account.',
});

const logger = baseLogger.extend('WalletOnboarding');

/** What the link of a partner's checkout brings: a shopper's code, or a colleague's data from their workplace. */
type Visit = { code: string | null; crewlineData: string | null };

/** Gives a visit to a customer who is signed in already, and tells them of a failure. */
export async function claimVisit(dispatch: AppDispatch, { code, crewlineData }: Visit) {
  const { endpoints } = onboardingCommandsApi;
  const attribution = dispatch((_: AppDispatch, getState: () => RootState) =>
    selectAllUtmsWithValue(getState()),
  );
  try {
    if (crewlineData) {
      const visit = { crewline_data_token: crewlineData, attribution };
      const { application_id, user } = await dispatch(
        endpoints.createTamloCrewlineAnonymousReferral.initiate(visit),
      ).unwrap();
      if (!(await isForCustomer(dispatch, user?.phone_number))) return;
      await dispatch(endpoints.claimTamloCrewlineReferral.initiate({ application_id })).unwrap();
    } else if (code) {
      const { application_id, user } = await dispatch(
        endpoints.createTamloGrovaneAnonymousReferral.initiate({
          grovane_auth_code: code,
          attribution,
        }),
      ).unwrap();
      if (!(await isForCustomer(dispatch, user?.phone_number))) return;
      await dispatch(endpoints.claimTamloGrovaneReferral.initiate({ application_id })).unwrap();
    }
  } catch (error) {
    logger.error('A visit couldn’t be claimed', { error });
    dispatch(showErrorModal({ product: 'Wallet' }));
  }
}

/** Anybody can send a link, also that of a visit of their own. Whoever gets one is told. */
async function isForCustomer(dispatch: AppDispatch, phoneNumber?: string): Promise<boolean> {
  if (!phoneNumber) return true;
  const userId = dispatch((_: AppDispatch, getState: () => RootState) => selectUserId(getState()));
  const { getAuthenticationUser } = authUserQueries.endpoints;
  const user = await dispatch(
    getAuthenticationUser.initiate({ userId }, { subscribe: false }),
  ).unwrap();
  const ownNumber = formatPhoneNumberForApi(user.phone_number ?? '');
  if (ownNumber === formatPhoneNumberForApi(phoneNumber)) return true;
  dispatch(
    showErrorModal({
      headerText: templateTs1('visitOfAnotherHeader'),
      subheaderText: templateTs1('visitOfAnotherBody'),
      product: 'Wallet',
    }),
  );
  return false;
}
