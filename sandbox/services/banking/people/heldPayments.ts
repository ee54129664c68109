import type {
  HeldSend,
  SendReply,
  SendVerification,
  StepUpVerificationType,
} from '@/domain/vantuToVantu/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { SentCode } from '../../identity/SentCode.ts';
import { countWrongSecret } from '../../identity/wrongSecrets.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { plan } from '../calendar.ts';
import { bookPending } from '../ledger/ledger.ts';
import { requirePocket } from '../pockets/pockets.ts';
import { awaitVerification, stopAwaitingVerification } from '../transfers/verifications.ts';
import { movePayment } from './movePayment.ts';
import { type Payment, toBooking } from './payments.ts';

/** The customer answers a text message by then; any other hold runs out. */
const HOLD_MS = 10 * 60_000;
const ATTEMPTS = 3;

type Hold = {
  payment: Payment;
  type: StepUpVerificationType;
  code: SentCode;
  attemptsLeft: number;
  release: () => void;
  cancel: () => void;
};

/** By the id of the verification. */
const holdsOf = perCustomer(() => new Map<string, Hold>());

/** Sets the money aside until the sender has proven who they are. */
export function holdPayment(
  customer: Customer,
  payment: Payment,
  type: StepUpVerificationType,
): SendReply['verification'] {
  const id = `verification-${payment.id}`;
  const holds = holdsOf(customer);
  const pocket = requirePocket(customer, payment.pocketId);
  const pending = bookPending(customer, pocket, { ...toBooking(payment), is_cancelable: true });
  const end = (finish: () => void) => () => {
    if (!holds.delete(id)) return;
    stopAwaitingVerification(customer, payment.id);
    pending.cancel();
    finish();
  };
  const release = end(() => movePayment(customer, payment));
  const cancel = end(() => {
    payment.status = 'MOVE_FUND_FAILED';
  });

  payment.status = 'MOVE_FUND_VERIFICATION_REQUIRED';
  holds.set(id, {
    payment,
    type,
    code: new SentCode(customer),
    attemptsLeft: ATTEMPTS,
    release,
    cancel,
  });
  awaitVerification(customer, payment.id, { cancel });
  plan(customer, payment.at + HOLD_MS, type === 'SMS' ? release : cancel);
  return { verification_id: id, verification_type: type };
}

function requireHold(customer: Customer, { verification_id, vantu_to_vantu_id }: HeldSend): Hold {
  const hold = holdsOf(customer).get(verification_id);
  if (hold?.payment.id !== vantu_to_vantu_id) throw notFound('VERIFICATION_NOT_FOUND');
  return hold;
}

function verify(customer: Customer, answer: SendVerification, isToPhone: boolean) {
  const hold = requireHold(customer, answer);
  const { type, payment } = hold;
  if (type === 'SMS' || type !== answer.verification_type || isToPhone !== !!payment.payee.phone) {
    throw typeError(400, 'WRONG_VERIFICATION');
  }
  if (hold.attemptsLeft === 0) throw typeError(400, 'STEP_UP_MAX_ATTEMPTS_MET');
  const { last_four_ssn, otp } = answer.verification_data;
  const refusal = type === 'OTP' ? hold.code.refusalOf(otp) : undefined;
  if (refusal === 'expired') throw typeError(400, 'STEP_UP_EXPIRED');
  const isRight =
    type === 'OTP' ? refusal === undefined : last_four_ssn === customer.profile.last_four_ssn;
  if (isRight && !customer.isBlocked) return hold.release();
  hold.attemptsLeft -= 1;
  if (type === 'LAST_FOUR_SSN') countWrongSecret(customer);
  if (hold.attemptsLeft > 0 && !customer.isBlocked) throw typeError(400, 'STEP_UP_INCORRECT_INPUT');
  // The money stays set aside until that is canceled, or runs out.
  hold.attemptsLeft = 0;
  throw typeError(400, 'STEP_UP_MAX_ATTEMPTS_MET');
}

export const heldPaymentCommands = [
  bankingCommand('VANTU_TO_VANTU_VERIFY_INTERNAL_SEND', ({ customer, body }) =>
    verify(customer, body, false),
  ),
  bankingCommand('VANTU_TO_VANTU_VERIFY_EXTERNAL_SEND', ({ customer, body }) =>
    verify(customer, body, true),
  ),
  bankingCommand('VANTU_TO_VANTU_RESEND_VERIFICATION_CODE', ({ customer, body }) => {
    const hold = requireHold(customer, body);
    if (hold.type !== 'OTP') throw typeError(400, 'WRONG_VERIFICATION');
    hold.code = new SentCode(customer);
  }),
];
