import type { RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import { startTimeTracking } from '@/core/monitoring/timeTrackers';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { clearPartner, updatePosLoanId } from '@/core/onboarding/onboardingSlice';
import { isPosLoanInStoreFlow, isPosLoanPrequalFlow, Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { RetrievePOSLoanTimeoutError } from '@/domain/onboarding/onboardingErrors';
import { PREQUAL_LOAN_MAX_AMT } from '@/domain/posLoan/endpoints';
import type { LoanOrder, PosLoan } from '@/domain/posLoan/inApp/endpoints';
import {
  useLazyGetInAppLoanQuery,
  useStartInAppLoanMutation,
} from '@/domain/posLoan/inApp/inAppLoanApi';
import { isBeingTaken } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { useStartLoan } from '@/domain/posLoan/inApp/loanSteps';
import { useFindUnspentLoan } from '@/domain/posLoan/inApp/unspentLoan';
import { isLate, isLeft, useAwaitLoan } from '@/domain/posLoan/inApp/useAwaitLoan';
import type { InAppLoanRoutes } from '../routes';
import { useNextLoanPage } from '../useNextLoanPage';
import { useStartLoanApplication } from './useStartLoanApplication';
import './strings';

interface Props {
  task: () => Promise<unknown>;
  testID: string;
}

/** The app works here. What can't go on says so, and can be tried again or left. */
function StartPage({ task, testID }: Props): ReactNode {
  const { navigation } = useNextLoanPage();
  const start = () =>
    task().catch((error) => {
      if (isLeft(error)) return;
      if (!isPosLoanOnboardingForbiddenUserError(error)) throw error;
      navigation.navigate('PosLoanOnboardingUnassociatedUserModal');
    });
  return (
    <WaitingStep
      task={start}
      productType={PRODUCT_TYPES.VANTU_POS_LOAN}
      failedTitle={templateTs1('posLoanStartFailedTitle')}
      explain={explain}
      testID={testID}
    />
  );
}

function explain(error: unknown) {
  if (error instanceof RetrievePOSLoanTimeoutError) return templateTs1('posLoanStartNotFoundText');
  return isLate(error) ? templateTs1('posLoanStartLateText') : undefined;
}

type StartProps = { route: RouteProp<InAppLoanRoutes, 'StartPosLoanApplicationScreen'> };

/**
 * Begins with a loan that a shop has ordered, or orders what the customer came for, and goes on wherever it stands.
 * At a till nobody takes a second loan by coming back to the first.
 */
export function StartPosLoanApplicationScreen({ route }: StartProps) {
  const dispatch = useAppDispatch();
  const getOnboarding = useLazySelector(selectOnboardingState);
  const order = useOrderLoan();
  const begin = useBeginLoan();
  const findUnspentLoan = useFindUnspentLoan();
  const { navigation, openNext, openError } = useNextLoanPage();
  const startApplication = useStartLoanApplication();
  const start = async () => {
    // Ends on the page that tells how the application went.
    startTimeTracking({ key: 'PosLoanCompletion', stopManually: true });
    const { posLoanId, partner, posLoanLoanAmount } = getOnboarding();
    if (!posLoanId && isPosLoanInStoreFlow(partner)) {
      const unspentId = route.params?.isAnother ? undefined : await findUnspentLoan();
      if (unspentId) {
        dispatch(updatePosLoanId(unspentId));
        return navigation.navigate('PosLoanInStoreBarcodeScreen', { isFoundAgain: true });
      }
      if (!posLoanLoanAmount) return navigation.navigate('PosLoanInStoreLoanAmountScreen');
    }
    const ordered = posLoanId ? undefined : toOrder(partner, posLoanLoanAmount);
    if (!posLoanId && !ordered) return openError(new Error('There is no loan to begin with'));
    const loan = await begin(
      ordered ? await order(ordered, 'Failed to start pos loan') : (posLoanId ?? ''),
    );
    if (loan.state === 'STARTED' && !loan.verified_user) await startApplication(loan);
    else openNext(loan);
  };
  return <StartPage task={start} testID="start-pos-loan" />;
}

/** Online the shop orders the loan, with what is bought. */
function toOrder(partner?: Partner, loanAmount?: string): LoanOrder | undefined {
  if (partner && isPosLoanPrequalFlow(partner)) {
    return { partner, loan_amount: loanAmount || PREQUAL_LOAN_MAX_AMT };
  }
  return partner && isPosLoanInStoreFlow(partner) && loanAmount
    ? { partner, loan_amount: loanAmount }
    : undefined;
}

const logger = baseLogger.extend('Prequal In App Onboarding');

/** Asks the lender how much the customer could borrow, unless that was asked before. */
export function StartPrequalInAppApplicationScreen() {
  const dispatch = useAppDispatch();
  const getOnboarding = useLazySelector(selectOnboardingState);
  const findPrequal = useFindPrequal();
  const order = useOrderLoan();
  const begin = useBeginLoan();
  const { navigation, openNext } = useNextLoanPage();

  const ask = () => {
    // Whoever had come from a shop is only asking now.
    dispatch(clearPartner());
    return order(
      {
        loan_amount: getOnboarding().posLoanLoanAmount || PREQUAL_LOAN_MAX_AMT,
        shopper_context: 'VANTU_APP_SPENDING_POWER_CARD',
        partner: Partner.GROVANE_SHOPPER_POS_LOAN_PREQUAL,
      },
      'Failed to start pos loan in app application',
    );
  };
  const start = async () => {
    const loan = await begin((await findPrequal()) ?? (await ask()));
    if (loan.state !== 'STARTED' && loan.state !== 'DECLINED') return openNext(loan);
    navigation.navigate(
      loan.state === 'STARTED' && loan.verified_user
        ? 'PosLoanPrequalEligibilityCheckScreen'
        : 'PosLoanInAppPrequalDeniedScreen',
    );
  };
  return <StartPage task={start} testID="start-prequal-in-app" />;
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

/** Gives a function that asks the lender for a new loan, and keeps and gives its id. */
function useOrderLoan() {
  const dispatch = useAppDispatch();
  const [create] = useStartInAppLoanMutation();
  return async (loan: LoanOrder, failure: string) => {
    const { pos_loan } = await create(loan)
      .unwrap()
      .catch((error) => {
        logger.error(failure, { error });
        throw error;
      });
    dispatch(updatePosLoanId(pos_loan.pos_loan_id));
    return pos_loan.pos_loan_id;
  };
}

/** Gives a function that reads a loan, which may be about to be made, and has it started if it isn't yet. */
function useBeginLoan() {
  const [getLoan] = useLazyGetInAppLoanQuery();
  const awaitFirstRead = useAwaitLoan({ maxReads: 10 });
  const awaitTaking = useAwaitLoan({ maxReads: 30 });
  const startLoan = useStartLoan();
  const read = async (posLoanId: string) => {
    const { data, error } = await getLoan({ posLoanId });
    // Nobody waits for a loan that is somebody else's.
    if (isPosLoanOnboardingForbiddenUserError(error)) throw error;
    return data ?? awaitFirstRead(posLoanId);
  };
  return async (posLoanId: string): Promise<PosLoan> => {
    const loan = await read(posLoanId).catch((error) => {
      if (!isLeft(error)) {
        logger.error('Failed to get the pos loan from the endpoint', { error, posLoanId });
      }
      throw error;
    });
    // Whoever has taken it already only waits for the lender.
    if (isBeingTaken(loan)) return awaitTaking(posLoanId, ({ state }) => state !== 'PROCESSING');
    return loan.state === 'OPEN' || loan.state === 'PROCESSING' ? startLoan(posLoanId) : loan;
  };
}
