import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toPercent } from '@/domain/transactions/transactionFormats';
import './strings';

/** The ring of a new loan is never quite empty. */
const LOAN_PROGRESS_PERCENTAGE_DEFAULT = 0.01;

/** How much of the loans on a card is paid back, from 0 to 1. */
export const LoanProgressRing = ({ progress }: { progress: number }) => (
  <CircularProgress
    progress={Math.max(progress, LOAN_PROGRESS_PERCENTAGE_DEFAULT)}
    color="productLoansPrimary"
    size="withoutContainer"
    accessible
    role="img"
    accessibilityLabel={templateTs1('loansCardProgressAccessibilityLabel', {
      percent: toPercent(Math.round(progress * 100)),
    })}
  />
);
