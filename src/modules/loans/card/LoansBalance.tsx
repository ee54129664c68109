import { Box } from 'vantu-ui/atoms/Box';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { LoanProgressRing } from '@/components/productCards/LoanProgressRing';
import { selectLoanLateFeeConstant } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { selectPosLoanRepaymentProgressForPockets } from '@/domain/loans/loanPocketSelectors';
import { sumPosLoanBalances } from '@/domain/loans/loanRules';
import { isLoanPaused, isLoanWithAutopayOn, LoanStatus } from '@/domain/loans/loanStatus';
import type { LoanHostScreen } from '../routes';
import { LoanDueNowLearnMore, LoanFeeLearnMore } from './LearnMoreLine';
import { LoanStateCard } from './LoanStateCard';
import { type LoanState, summarizeLoans } from './loanState';
import { getLoansCardSubheader, type Subheader } from './subheaders';
import './strings';

type LoansBalanceProps = {
  loans: LoanPocket[];
  hostScreen: LoanHostScreen;
  onPress?: () => void;
};

/** What is still owed on these loans together, and what comes next. */
export function LoansBalance({ loans, hostScreen, onPress }: LoansBalanceProps) {
  const userId = useAppSelector(selectUserId);
  const pocketIds = loans.map(({ pocket_id }) => pocket_id);
  const progress = useAppSelector(selectPosLoanRepaymentProgressForPockets(userId, pocketIds));
  const lateFeeConstant = useAppSelector(selectLoanLateFeeConstant);
  const loanPaymentsEnabled = useBooleanFlag('money-movement-ui-features-disabled') !== true;
  const state = summarizeLoans(loans);
  const balance = sumPosLoanBalances(loans);
  const subheader = getLoansCardSubheader({ loans, state, loanPaymentsEnabled, lateFeeConstant });
  const canPay = loanPaymentsEnabled && state !== undefined && offersPayment(state, hostScreen);
  const hasState = state !== undefined && state.status !== LoanStatus.Processing;
  const row = hasState ? (
    <LoanStateCard
      state={state}
      numberOfLoans={loans.length}
      hostScreen={hostScreen}
      canPay={canPay}
    />
  ) : null;
  return (
    <BankCard
      borderColors={LOANS_CARD_GRADIENT}
      eyebrow={getLoansCardEyebrowTitle(loans, hostScreen)}
      title={<CardAmount value={balance} testID="loans-card-balance" />}
      subheader={subheader && SUBHEADER_KEYS[subheader] && templateTs1(SUBHEADER_KEYS[subheader])}
      rightNode={<LoanProgressRing progress={progress} />}
      onPress={onPress}
      analytics={['HomeLoansProductCard']}
      testID="loans-card"
      footer={
        canPay || subheader === 'late fee' || subheader === 'due now' ? (
          <Box paddingHorizontal="m" paddingBottom="m">
            {subheader === 'late fee' ? <LoanFeeLearnMore /> : null}
            {subheader === 'due now' ? <LoanDueNowLearnMore dueAmount={balance} /> : null}
            {canPay ? row : null}
          </Box>
        ) : undefined
      }
    >
      {canPay || !row ? null : <Box marginTop="m">{row}</Box>}
    </BankCard>
  );
}

const SUBHEADER_KEYS: Partial<Record<Subheader, string>> = {
  'paid in full': 'posLoanPaidInFull',
  restricted: 'posLoanRestricted',
  processing: 'posLoanYourLoanIsProcessing',
  'remaining balance': 'remainingBalance',
};

/** On home, nobody is asked to pay what pays itself, or needn't be paid for a while. */
const offersPayment = ({ status }: LoanState, hostScreen: LoanHostScreen): boolean =>
  status !== LoanStatus.Processing &&
  (hostScreen !== 'BalanceTab' || !(isLoanWithAutopayOn(status) || isLoanPaused(status)));

function getLoansCardEyebrowTitle(loans: LoanPocket[], hostScreen: LoanHostScreen): string {
  if (loans.length > 1 && hostScreen !== 'BalanceTab') return templateTs1('remainingBalance');
  return (loans.length === 1 && loans[0]?.name) || templateTs1('loans');
}
