import { dollarsToPennies } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { BankingPocket } from '@/domain/banking/endpoints';
import type { Payment } from '@/domain/transfers/execution/createPaymentDesk';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Crewline', teamTag: 'CREWLINE' });

export type Advance = {
  /** Dollars. */
  amount: number;
  /** Where it is paid. */
  pocket: BankingPocket;
  /** Sends the command; rejects when it is refused or gets lost. */
  send: () => Promise<unknown>;
};

type Ending = {
  /** Leaves the screen, which pays no second advance. */
  onPaid: () => void;
  /** Runs before the customer is told why. */
  onFailed?: () => void;
};

/** Has an advance paid into the customer's account, and tells if that fails. */
export function useAdvancePayout({ onPaid, onFailed }: Ending) {
  const { pay, isBusy, isChecking, isMade } = usePaymentUnderWay({
    words: {
      name: 'advanceName',
      product: 'Wallet',
      otherRefusal: 'fennixDepositCreateAdvanceFailSubtitle',
    },
    logger,
    failure: 'Unable to create an advance',
    onFailed,
    hasOwnLoader: true,
  });
  return {
    payOut: (advance: Advance) => pay(toPayment(advance), onPaid),
    isPaying: isBusy || isMade,
    /** The reply was lost, and the account is being looked at. */
    isChecking,
  };
}

const toPayment = ({ amount, pocket, send }: Advance): Payment => ({
  // While one advance is in doubt no other is paid, whatever its amount and whichever screen asks.
  name: 'advance on pay',
  amount,
  payee: pocket.name,
  trail: {
    type: 'pay-to-pocket',
    pocketId: pocket.pocket_id,
    isMoneyOut: false,
    cents: dollarsToPennies(amount),
  },
  hasNoKey: true,
  check: 'as often as asked',
  send,
});
