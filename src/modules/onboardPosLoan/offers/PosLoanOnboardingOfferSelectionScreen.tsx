/*
 * Shows the offers and sends the one chosen to the lender. The screen only reads the store;
 * useChooseOffer does the work: it keeps the shown offers, submits the choice, then picks the next
 * page by the state of the application and by the devices that can pay. A failure ends in an error
 * modal, and the shopper stays on the page.
 */
import { PosLoanOnboardingOfferSelectionPresentation } from '@/components/posLoan/offers/PosLoanOnboardingOfferSelectionPresentation';
import { explainFailure } from '@/core/api/explainFailure';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { determinePosLoanOnboardingOfferSelectionNextScreen } from '@/domain/posLoan/nextPosLoanRoute';
import { useLazyGetPosLoanPaymentMethodsQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { useSelectOfferMutation } from '@/domain/posLoan/posLoanCommandsApi';
import {
  getDevicesFor,
  getSelectedOffer,
  selectedOfferPaymentMethodsAllowed,
} from '@/domain/posLoan/posLoanOffers';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { keepShownOffers, selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectOffersToChoose,
  selectPosLoanAmountFromResponseV2,
  selectPosLoanApplicationOfferIdV2,
} from '@/domain/posLoan/posLoanSelectors';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import './strings';

/** Has the shopper choose one of the lender's offers. */
export function PosLoanOnboardingOfferSelectionScreen() {
  const offers = useAppSelector(selectOffersToChoose);
  const { choose, isChoosing } = useChooseOffer(offers);
  return (
    <PosLoanOnboardingOfferSelectionPresentation
      offers={offers}
      amount={useAppSelector(selectPosLoanAmountFromResponseV2) ?? 0}
      chosenId={useAppSelector(selectPosLoanApplicationOfferIdV2)}
      isLoading={isChoosing}
      onSubmit={choose}
    />
  );
}

/**
 * Gives choose for the press and isChoosing for the loading state. Sending and failing are apart:
 * send may throw at any step, and choose turns that into a modal.
 */
function useChooseOffer(offers: PosLoanOffer[]) {
  const dispatch = useAppDispatch();
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const { open, openNext } = useNextPosLoanPage();
  const [selectOffer] = useSelectOfferMutation();
  const [getMethods] = useLazyGetPosLoanPaymentMethodsQuery();
  const { run, isBusy } = useUninterrupted();

  const send = async (offerId: string) => {
    // The list on screen is stored before the request, so it is already kept when the reply
    // changes the application.
    dispatch(keepShownOffers(offers));
    const { application } = await selectOffer({ posLoanId, offerId }).unwrap();
    // Logged as soon as the lender has taken the choice, so also where the application turns out
    // to be no longer approved.
    logger.info('Pay Later Onboarding - Success - Pos loan offer selection');
    // The lender may take its word back.
    if (application.state !== 'APPROVED') return openNext(application, 'alone');
    // Looked up in the application just returned rather than in the offers on screen, so the
    // payment rules below come from the lender's latest answer.
    const offer = getSelectedOffer(offerId, application.offers);
    // With true, methods already cached for this loan are used without a request. There is no
    // unwrap, so a failed load doesn't throw but leaves methods undefined, and the shopper goes on
    // to the review. With methods loaded, one usable device also leads to the review, while none
    // leads to the page that fits the payment methods the offer allows.
    const { data: methods } = await getMethods({ posLoanId }, true);
    // From the review they can be loaded again.
    open(
      !methods || getDevicesFor(offer, methods.payment_methods).usable.length > 0
        ? { name: 'PosLoanOnboardingReviewScreen' }
        : determinePosLoanOnboardingOfferSelectionNextScreen(
            selectedOfferPaymentMethodsAllowed(offer),
          ),
    );
  };

  // The catch sits inside run, so the busy state lasts until the failure is dealt with, and the
  // caller gets no rejected promise from send.
  const choose = (offerId: string) =>
    run(() =>
      send(offerId).catch((error) => {
        logger.error('Pay Later Onboarding - Failure - Pos loan offer selection', { error });
        const refusal = {
          headerText: templateTs1('posLoanOfferFailedTitle'),
          subheaderText: templateTs1('posLoanOfferFailedText'),
        };
        // Nothing is opened here, so the offers stay on screen and the shopper can choose again.
        dispatch(
          showErrorModal({ ...explainFailure(error, undefined, refusal), product: 'Loans' }),
        );
      }),
    );
  return { choose, isChoosing: isBusy };
}
