/*
 * Gives the money movement buttons their savings colours, with a balance of 0 and an empty account
 * id when none is passed.
 */
import { MoneyMovementActionButtons } from '../MoneyMovementActionButtons';

type SavingsMoneyButtonsProps = { balance?: number; accountId?: string };

export const SavingsMoneyButtons = ({ balance = 0, accountId = '' }: SavingsMoneyButtonsProps) => (
  <MoneyMovementActionButtons
    balance={balance}
    accountId={accountId}
    moveButtonColor="productSavings"
    moveButtonVariant="secondary"
  />
);
