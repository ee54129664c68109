/*
 * Accepts the offer on screen, but first asks the lender for the application again. It stops if
 * that fails, if the application is no longer approved, or if the chosen offer has changed; then
 * it clears a refused card, sends the acceptance and opens the page that fits the reply. These
 * steps must keep their order, since the acceptance names no offer. Known harmless failures are
 * told in a modal, and other errors go to openError.
 */
import { isNotSent } from '@/core/api/lostReply';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AcceptPosLoanBody } from '@/domain/posLoan/endpoints';
import { determinePosLoanOnboardingCardDeclinedNextScreen } from '@/domain/posLoan/nextPosLoanRoute';
import { useLazyGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { useAcceptPosLoanMutation } from '@/domain/posLoan/posLoanCommandsApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectHasRecoverableRejection,
  selectPosLoanApplicationOfferIdV2,
} from '@/domain/posLoan/posLoanSelectors';
import { useDeleteRecoverableRejection } from '../payment/useDeleteRecoverableRejection';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import './strings';

/** Takes the loan that is shown, once however often it is pressed, and goes on with what became of it. */
export function useAcceptPosLoanOffer() {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  // Read when called and not at render. The running send would otherwise keep the values of the
  // render it began in, and miss what the fresh reply put into the store.
  const getOfferId = useLazySelector(selectPosLoanApplicationOfferIdV2);
  const hasRejection = useLazySelector(selectHasRecoverableRejection);
  const deleteRejection = useDeleteRecoverableRejection();
  const [getPosLoan] = useLazyGetPosLoanQuery();
  const [acceptPosLoan] = useAcceptPosLoanMutation();
  const { open, openNext, openError } = useNextPosLoanPage();
  const dispatch = useAppDispatch();
  const { run, isBusy } = useUninterrupted({ variant: 'opaque', iconColor: 'productLoansPrimary' });

  // The keys are built from the argument, so a new kind needs both a Title and a Text in the
  // strings beside this hook.
  const tell = (what: 'Unsent' | 'OtherOffer') => {
    const headerText = templateTs1(`posLoanAccept${what}Title`);
    const subheaderText = templateTs1(`posLoanAccept${what}Text`);
    dispatch(showErrorModal({ headerText, subheaderText, product: 'Loans' }));
  };

  const send = async (body: AcceptPosLoanBody) => {
    // Taken before the request, since its reply replaces the application in the store. Afterwards
    // the same selector gives the lender's current choice.
    const shownId = getOfferId();
    // The lender lends by the offer that was chosen last, which may have been in another tab.
    const current = await getPosLoan({ posLoanId });
    // Nothing has been accepted at this point, so the shopper can safely be told that nothing was
    // borrowed.
    if (!current.isSuccess) return tell('Unsent');
    const { application } = current.data;
    if (application.state !== 'APPROVED') return openNext(application, 'alone');
    // If six was shown and the reply says twelve, the shopper is told and nothing is sent. By then
    // the store holds twelve, so a second press compares twelve with twelve and goes on.
    if (getOfferId() !== shownId) return tell('OtherOffer');
    // The lender takes nothing else as long as a refused card stands in its books.
    if (hasRejection()) await deleteRejection();
    // Without unwrap the error comes back as a value. If deleting the rejection throws, this line
    // isn't reached.
    const { data: reply, error } = await acceptPosLoan({ posLoanId, ...body });
    if (error) {
      const message =
        'Pay Later Onboarding - Failure - Failed to accept pos loan with unknown error';
      logger.error(message, { error, pos_loan_id: posLoanId });
      // Only an error that shows the request never left may be told as nothing borrowed. With
      // others the lender may have taken the loan, so they are thrown on to openError.
      if (isNotSent(error)) return tell('Unsent');
      throw error;
    }
    // A reply without an application is treated as a declined card, and the reply itself decides
    // the page.
    if (!reply.application) return open(determinePosLoanOnboardingCardDeclinedNextScreen(reply));
    const { state } = reply.application;
    logger.info(
      `Pay Later Onboarding - Success - Application ${state === 'ACCEPTED' ? '' : 'not '}accepted`,
      { posLoanId, state },
    );
    // Awaited, so that a failure to open the next page also reaches the catch below and the loader
    // stays until it is done.
    await openNext(reply.application, 'alone');
  };
  return {
    accept: (body: AcceptPosLoanBody) =>
      run(() => send(body).catch((error) => openError(error, 'Application submission'))),
    isAccepting: isBusy,
  };
}
