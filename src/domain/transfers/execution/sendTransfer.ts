import { endOfDay } from 'date-fns/endOfDay';
import { setHours } from 'date-fns/setHours';
import { currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import type { AppDispatch } from '@/core/store/createStore';
import type { CardPayer } from '@/domain/banking/commands/bankingCommands';
import { transferCommands } from '@/domain/banking/commands/transferCommands';
import { isCreditBuilderV2Pocket, isPosLoanPocket } from '../accounts/accountKinds';
import type { TransferType } from '../accounts/transferTypes';
import { isRepeated, type RecurringTransferState } from '../recurringTransfers';
import type { Transfer } from './Transfer';

const { endpoints } = transferCommands;
const untracked = { track: false };

/** Moves money by the one command for accounts of these kinds. Cards answer with more than "yes". */
export function sendTransfer(
  dispatch: AppDispatch,
  transferType: TransferType,
  transfer: Transfer,
): Promise<unknown> {
  switch (transferType) {
    case 'pocket-to-pocket':
      return moveBetweenPockets(dispatch, transfer);
    case 'pocket-to-external':
    case 'external-to-pocket':
      return moveToOrFromBank(dispatch, transfer, transferType === 'pocket-to-external');
    case 'pocket-to-debit-card':
      return payCard(dispatch, transfer);
    case 'debit-card-to-pocket':
      return isPosLoanPocket(transfer.toAccount)
        ? payLoan(dispatch, transfer)
        : chargeCard(dispatch, transfer);
  }
}

/** A day ahead goes out as its noon: the midnight of one is the evening before once the clocks change. */
const toRepetition = ({ startDate, frequency }: RecurringTransferState) => ({
  first_transfer_date: toDateFormat(
    startDate > endOfDay(currentDate()) ? setHours(startDate, 12) : startDate,
    'iso_with_timezone',
  ),
  frequency,
});

function moveBetweenPockets(dispatch: AppDispatch, transfer: Transfer) {
  const { fromAccount, toAccount, amount, recurringTransfer } = transfer;
  const move = { origin_pocket_id: fromAccount.id, destination_pocket_id: toAccount.id, amount };
  if (isRepeated(recurringTransfer)) {
    const command = endpoints.bankingCommandTransferFundsOwnedPocketRecurring;
    const repeated = { ...move, ...toRepetition(recurringTransfer) };
    return dispatch(command.initiate(repeated, untracked)).unwrap();
  }
  const command = isCreditBuilderV2Pocket(toAccount)
    ? endpoints.bankingCommandTransferFundsCreditBuilderV2OneTime
    : endpoints.bankingCommandTransferFundsOwnedPocketOneTime;
  return dispatch(command.initiate(move, untracked)).unwrap();
}

function moveToOrFromBank(dispatch: AppDispatch, transfer: Transfer, isMoneyOut: boolean) {
  const { fromAccount, toAccount, amount, recurringTransfer } = transfer;
  const [pocket, bank] = isMoneyOut ? [fromAccount, toAccount] : [toAccount, fromAccount];
  const move = { amount, pocket_id: pocket.id, linked_account_id: bank.id };
  if (isRepeated(recurringTransfer)) {
    const command = isMoneyOut
      ? endpoints.bankingCommandDebitPocketToLinkedAccountRecurring
      : endpoints.bankingCommandCreditPocketFromLinkedAccountRecurring;
    const repeated = { ...move, ...toRepetition(recurringTransfer) };
    return dispatch(command.initiate(repeated, untracked)).unwrap();
  }
  const command = isMoneyOut
    ? endpoints.bankingCommandDebitPocketToLinkedAccountOneTime
    : endpoints.bankingCommandCreditPocketFromLinkedAccountOneTime;
  return dispatch(command.initiate(move, untracked)).unwrap();
}

function requireKey({ idempotencyKey }: Transfer): string {
  if (idempotencyKey === undefined) {
    throw new Error('Unable to execute transfer, idempotencyKey is missing');
  }
  return idempotencyKey;
}

async function payCard(dispatch: AppDispatch, transfer: Transfer) {
  const push = {
    idempotency_key: requireKey(transfer),
    source_pocket_id: transfer.fromAccount.id,
    destination_wallet_id: transfer.toAccount.id,
    amount: transfer.amount,
  };
  const command = endpoints.bankingCommandPocketToDebitCardStartSend;
  return dispatch(command.initiate(push, untracked)).unwrap();
}

const toPayer = ({ fromAccount, mobilePayPaymentData: paid }: Transfer): CardPayer =>
  paid
    ? { payment_type: paid.wallet, payment_token: { token: paid.token } }
    : { payment_type: 'WALLET_DEVICE', payment_token: { device_id: fromAccount.id } };

async function chargeCard(dispatch: AppDispatch, transfer: Transfer) {
  const funding = {
    ...toPayer(transfer),
    pocket_id: transfer.toAccount.id,
    amount: transfer.amount,
    idempotency_key: requireKey(transfer),
    ...transfer.order,
  };
  const command = endpoints.bankingCommandDebitCardToPocketStartSend;
  return dispatch(command.initiate(funding, untracked)).unwrap();
}

async function payLoan(dispatch: AppDispatch, transfer: Transfer) {
  const { fromAccount, toAccount, amount, loanBalance } = transfer;
  const payment = {
    pocket_id: toAccount.id,
    amount,
    payment_token: { device_id: fromAccount.id },
    idempotency_key: requireKey(transfer),
    loan_balance: loanBalance,
  };
  const command = endpoints.bankingCommandDebitCardToLoanStartPayment;
  return dispatch(command.initiate(payment, untracked)).unwrap();
}
