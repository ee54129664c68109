import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { readMember } from '@/core/api/apiErrorPredicates';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import type { PosLoanApplication } from '@/domain/posLoan/endpoints';
import { determinePosLoanOnboardingStateV2 } from '@/domain/posLoan/nextPosLoanRoute';
import { posLoanApplicationApi } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectLoanHeld,
  selectPosLoanApplicationsProfile,
  selectPosLoanStatusV2,
} from '@/domain/posLoan/posLoanSelectors';
import type { PosLoanOnboardingRoute, PosLoanOnboardingScreens } from '@/domain/posLoan/routes';

/** How the next page comes: over the one that is shown, or in place of all before it. */
type Way = 'over' | 'alone';

/** Leads from page to page. No page knows which one follows: the application's state decides it. */
export function useNextPosLoanPage() {
  const navigation = useNavigation<NavigationProp<PosLoanOnboardingScreens>>();
  const dispatch = useAppDispatch();
  const getProfile = useLazySelector(selectPosLoanApplicationsProfile);
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const getStatus = useLazySelector(selectPosLoanStatusV2);
  const getChannel = useLazySelector(selectPartnerChannel);
  const getHeld = useLazySelector(selectLoanHeld);

  const open = ({ name, params }: PosLoanOnboardingRoute, way: Way = 'over') => {
    if (way === 'alone') navigation.reset({ index: 0, routes: [{ name, params }] });
    else navigation.navigate({ name, params } as Parameters<typeof navigation.navigate>[0]);
  };

  /** What the shopper has yet to tell is known from their profile, which a fresh page hasn't read. */
  const readProfile = (posLoanId: string) =>
    dispatch(
      posLoanApplicationApi.endpoints.getPosLoanApplicationsProfile.initiate(
        { posLoanId },
        { subscribe: false, forceRefetch: true },
      ),
    ).unwrap();

  const note = (failure: string, error: unknown) => {
    const posLoanId = getPosLoanId();
    logger.error(`Pay Later Onboarding - Failure - ${failure}`, { error, posLoanId });
  };

  const findNext = async (application: PosLoanApplication) => {
    const profile =
      getProfile() ??
      (application.state === 'STARTED' ? await readProfile(application.application_id) : undefined);
    // By the link the shopper came, whatever the lender has noted.
    const partner_channel = getChannel() ?? application.partner_channel;
    return determinePosLoanOnboardingStateV2({ ...application, partner_channel }, profile);
  };

  const openNext = async (application: PosLoanApplication, way?: Way) =>
    open(
      await findNext(application).catch((error) => {
        note('Issue with getting the required data to navigate', error);
        throw error;
      }),
      way,
    );

  /**
   * For every step that can't go on. What failed is noted here, unless it was already. Whoever has the loan, or may
   * have it, can ask again.
   */
  const openError = (error: unknown, failure?: string) => {
    if (failure) note(failure, error);
    // Whoever can't even begin is told to come back, and has nothing to lose.
    const isClosed = getStatus() === undefined && readMember(error, 'status') === 503;
    if (getHeld() !== 'none') {
      open({ name: 'PosLoanOnboardingPendingDecisionScreen', params: { hasWaited: true } });
    } else {
      open({
        name: isClosed
          ? 'PosLoanOnboardingUnavailableScreen'
          : 'PosLoanOnboardingSystemErrorScreen',
      });
    }
  };
  return { open, openNext, openError, readProfile };
}
