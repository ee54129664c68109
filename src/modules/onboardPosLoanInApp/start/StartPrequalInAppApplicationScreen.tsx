import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { clearPartner } from '@/core/onboarding/onboardingSlice';
import { isPosLoanPrequalFlow, Partner } from '@/core/products/partner';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { PREQUAL_LOAN_MAX_AMT } from '@/domain/posLoan/endpoints';
import { useLazyGetInAppLoanQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import { useNextLoanPage } from '../useNextLoanPage';
import { StartPage } from './StartPage';
import { useBeginLoan, useOrderLoan } from './useBeginLoan';

/** Asks the lender how much the customer could borrow, unless that was asked before. */
export function StartPrequalInAppApplicationScreen() {
  const dispatch = useAppDispatch();
  const getOnboarding = useLazySelector(selectOnboardingState);
  const findPrequal = useFindPrequal();
  const order = useOrderLoan();
  const begin = useBeginLoan();
  const { navigation, openNext } = useNextLoanPage();

  const ask = () =>
    order({
      loan_amount: getOnboarding().posLoanLoanAmount || PREQUAL_LOAN_MAX_AMT,
      shopper_context: 'VANTU_APP_SPENDING_POWER_CARD',
      partner: Partner.GROVANE_SHOPPER_POS_LOAN_PREQUAL,
    });
  const start = async () => {
    // Whoever had come from a shop is only asking now.
    dispatch(clearPartner());
    const loan = await begin((await findPrequal()) ?? (await ask()));
    if (loan.state !== 'STARTED' && loan.state !== 'DECLINED') return openNext(loan);
    navigation.navigate(
      loan.state === 'STARTED' && loan.verified_user
        ? 'PosLoanPrequalEligibilityCheckScreen'
        : 'PosLoanInAppPrequalDeniedScreen',
    );
  };
  return <StartPage task={start} onlyAsks testID="start-prequal-in-app" />;
}

/** Nothing more comes of such a prequalification. */
const ENDED = ['EXPIRED', 'FAILED', 'WITHDRAWN'];

/** Gives a function that finds the prequalification which was begun before. A loan for an order isn't one. */
function useFindPrequal() {
  const getOnboarding = useLazySelector(selectOnboardingState);
  const [getLoan] = useLazyGetInAppLoanQuery();
  return async () => {
    const { posLoanId } = getOnboarding();
    if (!posLoanId) return undefined;
    const { data: loan, error } = await getLoan({ posLoanId });
    if (error && !isGone(error)) throw error;
    return loan && isPosLoanPrequalFlow(loan.partner) && !ENDED.includes(loan.state)
      ? posLoanId
      : undefined;
  };
}

const isGone = (error: object) =>
  isPosLoanOnboardingForbiddenUserError(error) || ('status' in error && error.status === 404);
