import type { FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { isNotFound } from '@/core/api/apiErrorPredicates';
import { askFrom, NOBODY } from '@/core/api/baseQuery/awaitedRequests';
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { ONBOARDING_WHO_AM_I_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { isTruthy } from '@/core/isTruthy';
import { isPosLoanInStoreFlow } from '@/core/products/partner';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { getPOSLoanVpanStatus } from '@/domain/loans/posLoanApi';
import type { PosLoanSummary } from '@/domain/onboarding/endpoints';
import { whoAmIApi } from '@/domain/onboarding/whoAmIApi';
import type { PosLoanBarcode } from '../endpoints';
import { inAppLoanAtTill } from '../loansInTab';
import { getInAppLoan } from './inAppLoanApi';
import { isPerhapsLent, wasTakenHere } from './inAppLoanSelectors';

/** A loan that is yet to pay at a shop's till. */
export type LoanAtTill = {
  posLoanId: string;
  /** Absent while the lender works on what the customer has taken. */
  barcode?: PosLoanBarcode;
};

type Customer = { user_id: string };

const { useGetLoansAtTillQuery, useLazyGetLoansAtTillQuery } = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** The newest comes first. It fails where none is known, and one couldn't be read. */
    getLoansAtTill: build.query<LoanAtTill[], Customer>({
      queryFn: (customer, { dispatch, getState }) =>
        readLoans(customer, { dispatch, getState: getState as ApiStore['getState'] }).then(
          (data) => ({ data }),
          (error: FetchBaseQueryError) => ({ error }),
        ),
      providesTags: [ONBOARDING_WHO_AM_I_CACHE_TAG],
    }),
  }),
});

async function readLoans(customer: Customer, store: ApiStore): Promise<LoanAtTill[]> {
  const { getOnboardingWhoAmI } = whoAmIApi.endpoints;
  // Whoever asks for the loans says itself that they couldn't be read.
  const whoAmI = await askFrom(NOBODY, () => readNow(store, getOnboardingWhoAmI, customer));
  const { active_applications = [], most_recent_application } = whoAmI.products?.pos_loan ?? {};
  const reads = await Promise.allSettled(
    [...active_applications, most_recent_application]
      .filter(isTruthy)
      .filter(({ partner }) => isPosLoanInStoreFlow(partner))
      .map((loan) => readLoan(loan, store)),
  );
  const loans = reads.flatMap((read) => (read.status === 'fulfilled' ? read.value : []));
  const failure = reads.find(({ status }) => status === 'rejected');
  if (failure?.status === 'rejected' && loans.length === 0) throw failure.reason;
  return loans;
}

async function readLoan(summary: PosLoanSummary, store: ApiStore): Promise<LoanAtTill[]> {
  const posLoanId = summary.pos_loan_id;
  // Only the loan itself tells whether it was taken, or just applied for: the list may be late with it.
  const isOpen = summary.state === 'PROCESSING' || summary.state === 'APPROVED';
  try {
    const loan = isOpen ? await readNow(store, getInAppLoan, { posLoanId }) : summary;
    if (isPerhapsLent(store.getState(), loan)) return [{ posLoanId }];
    if (loan.state !== 'ACCEPTED') return [];
    const barcode = await readNow(store, getPOSLoanVpanStatus, { posLoanId });
    return isSpent(barcode) ? [] : [{ posLoanId, barcode }];
  } catch (error) {
    // Old loans are forgotten, and their barcodes, which then can't pay. Only that of one just taken may yet come.
    const isNew = inAppLoanAtTill.read() === posLoanId || wasTakenHere(store.getState(), posLoanId);
    if (isNotFound(error) && !isNew) return [];
    throw error;
  }
}

const isSpent = ({ status }: PosLoanBarcode) => status === 'USED' || status === 'EXPIRED';

/**
 * The customer's loans at tills, as far as they are known, which may be not at all. One that the lender works on is
 * looked at again until it has its barcode.
 */
export function useLoansAtTill() {
  const user_id = useAppSelector(selectUserId);
  const [isAwaited, setIsAwaited] = useState(false);
  const { currentData } = useGetLoansAtTillQuery(
    { user_id },
    {
      skip: !user_id,
      refetchOnMountOrArgChange: true,
      pollingInterval: isAwaited ? 5 * ONE_SEC_IN_MS : 0,
    },
  );
  const loans = currentData ?? EMPTY_ARRAY;
  const isAnyAwaited = loans.some(({ barcode }) => !barcode);
  if (isAwaited !== isAnyAwaited) setIsAwaited(isAnyAwaited);
  return { loans, isKnown: currentData !== undefined };
}

/** Gives a function that looks for them now, and fails where nobody can tell whether there are any. */
export function useFindLoansAtTill() {
  const getUserId = useLazySelector(selectUserId);
  const [getLoans] = useLazyGetLoansAtTillQuery();
  return () => getLoans({ user_id: getUserId() }).unwrap();
}
