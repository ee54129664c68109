import type { Reading } from '@/core/api/reading';
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import { PayLaterBulletin } from '../bulletins/PayLaterBulletin';
import { PurchasePowerOffer } from '../purchasePower/PurchasePowerOffer';
import { LoadedLoan } from './LoadedLoan';
import { LoanActivityTimeline } from './LoanActivityTimeline';
import { LoanDetailsCard } from './LoanDetailsCard';

interface InProgressLoanDetailsProps {
  query: Reading<PayLaterLoanWithSchedule>;
  /** Opens the pay sheet, which the screen holds: it outlasts what is drawn here. */
  onPayPress: () => void;
}

/** A loan that is being paid back: what is due, what stands in the way, what was paid. */
export const InProgressLoanDetails = ({ query, onPayPress }: InProgressLoanDetailsProps) => (
  <LoadedLoan query={query}>
    {(loan) => (
      <>
        <PayLaterBulletin loan={loan} onPressCTA={onPayPress} />
        <LoanDetailsCard loan={loan} onPayPress={onPayPress} />
        <PurchasePowerOffer loan={loan} />
        <LoanActivityTimeline loan={loan} />
      </>
    )}
  </LoadedLoan>
);
