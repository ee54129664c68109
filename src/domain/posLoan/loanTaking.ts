import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { keepInTab } from '@/core/storage/keepInTab';
import type { AppDispatch } from '@/core/store/createStore';
import type { RootState } from '@/core/store/rootReducer';
import type { PosLoanApplication, PosLoanState } from './endpoints';
import { getChosenOfferId, getSelectedOffer } from './posLoanOffers';
import {
  selectPosLoanIdV2,
  selectTakenLoan,
  type TakenLoan,
  updateTakenLoan,
} from './posLoanOnboardingSlice';

/*
 * What the shopper has taken in a partner's page: one record for all ways out to ask. The tab keeps it, too, as
 * nobody can read the loan between a reload and the next sign-in.
 */

const takenInTab = keepInTab('taken-loan');

const note =
  (loanId: string | undefined, taken?: TakenLoan) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    // The lender may answer whoever has left by now, and another shopper may be here.
    if (loanId !== selectPosLoanIdV2(getState())) return;
    // Once a loan is taken, the lender may no longer list what was offered.
    const terms = taken?.terms ?? selectTakenLoan(getState())?.terms;
    const known = taken && { ...taken, terms };
    if (known) takenInTab.keep(JSON.stringify(known));
    else takenInTab.forget();
    dispatch(updateTakenLoan(known));
  };

/** The taken loan, as the tab knows of it. Of what was being sent when the page was left, nobody heard the answer. */
export function readTakenLoan(loanId: string | undefined): TakenLoan | undefined {
  const taken: TakenLoan | null = JSON.parse(takenInTab.read() ?? 'null');
  if (!taken || taken.loanId !== loanId) return undefined;
  return taken.held === 'sending' ? { ...taken, held: 'maybe' } : taken;
}

/** In between the lender works, or asks for a code first. */
const NOT_LENT: PosLoanState[] = ['APPROVED', 'DECLINED', 'WITHDRAWN', 'EXPIRED', 'FAILED'];

function toTaken(application: PosLoanApplication): TakenLoan | undefined {
  const { application_id: loanId, state } = application;
  if (NOT_LENT.includes(state)) return undefined;
  return {
    loanId,
    held: state === 'ACCEPTED' ? 'loan' : 'maybe',
    terms: termsOf(application),
  };
}

function termsOf(application?: PosLoanApplication): TakenLoan['terms'] {
  const offer = application && getSelectedOffer(getChosenOfferId(application), application.offers);
  return (
    offer && {
      termLength: offer.number_of_payments,
      monthlyInstallmentAmount: offer.periodic_payment_amount,
    }
  );
}

/**
 * For the press that takes a loan: until it is answered, no other answer counts.
 * @param application As the shopper has seen it.
 */
export const noteTaking =
  (
    loanId: string,
    answer: Promise<{ data: { application?: PosLoanApplication } }>,
    application?: PosLoanApplication,
  ) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const before = selectTakenLoan(getState());
    dispatch(note(loanId, { loanId, held: 'sending', terms: termsOf(application) }));
    const taken = await answer.then(
      ({ data }) => data.application && toTaken(data.application),
      ({ error }): TakenLoan | undefined => {
        // An earlier press may have taken it.
        if (isNotSent(error)) return before;
        return isReplyLost(error) ? { loanId, held: 'maybe' } : undefined;
      },
    );
    dispatch(note(loanId, taken));
  };

/** For whatever else the lender says of the loan. Without an application the card was refused that was to pay. */
export const noteAnswer =
  (loanId: string | undefined, application?: PosLoanApplication) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const held = selectTakenLoan(getState())?.held;
    if (held === 'sending' || (!held && application?.state !== 'ACCEPTED')) return;
    dispatch(note(loanId, application && toTaken(application)));
  };
