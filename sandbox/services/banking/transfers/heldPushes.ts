import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { SentCode } from '../../identity/SentCode.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { plan } from '../calendar.ts';
import { awaitVerification, stopAwaitingVerification } from './verifications.ts';

/** Money that nobody confirms is free again by then. */
const HOLD_MS = 10 * 60_000;
/** Tries with all the codes of one push together. */
const ATTEMPTS = 3;

type Endings = { release: () => void; cancel: () => void };
type Hold = Endings & { code: SentCode; attemptsLeft: number };

const holdsOf = perCustomer(() => new Map<string, Hold>());

/** Texts the customer a code; the push ends once, with it or without. */
export function holdPush(customer: Customer, id: string, endings: Endings) {
  const end = (finish: () => void) => () => {
    if (!holdsOf(customer).delete(id)) return;
    stopAwaitingVerification(customer, id);
    finish();
  };
  const hold = { release: end(endings.release), cancel: end(endings.cancel) };
  holdsOf(customer).set(id, { ...hold, code: new SentCode(customer), attemptsLeft: ATTEMPTS });
  awaitVerification(customer, id, hold);
  plan(customer, customer.clock.now() + HOLD_MS, hold.cancel);
}

function requireHold(customer: Customer, id: string): Hold {
  const hold = holdsOf(customer).get(id);
  if (!hold) throw notFound('VERIFICATION_NOT_FOUND');
  return hold;
}

export const heldPushCommands = [
  bankingCommand('DEBIT_OCT_COMPLETE_CUSTOMER_VERIFICATION', ({ customer, body }) => {
    const hold = requireHold(customer, body.debit_oct_out_id);
    if (hold.attemptsLeft === 0) throw typeError(400, 'STEP_UP_MAX_ATTEMPTS_MET');
    const refusal = hold.code.refusalOf(body.otp);
    if (!refusal) return hold.release();
    if (refusal === 'expired') throw typeError(400, 'STEP_UP_EXPIRED');
    hold.attemptsLeft -= 1;
    // The money stays set aside until that is canceled, or runs out.
    throw typeError(
      400,
      hold.attemptsLeft > 0 ? 'STEP_UP_INCORRECT_INPUT' : 'STEP_UP_MAX_ATTEMPTS_MET',
    );
  }),
  bankingCommand('DEBIT_OCT_RESEND_VERIFICATION_CODE', ({ customer, body }) => {
    requireHold(customer, body.debit_oct_out_id).code = new SentCode(customer);
  }),
];
