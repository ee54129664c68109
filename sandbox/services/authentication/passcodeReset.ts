/*
 * Leads someone who forgot their passcode through a list of proofs to a new one. Starting finds
 * the customer by a mailed token or by their access token; each right answer moves on to the next
 * proof, and once none is left a proven token is issued, which `RESET_PASSCODE` trades for the new
 * passcode. A decision id names the step in progress, and the `Reset` stored under it remembers
 * what is still open. These commands are open, so the customer comes from the token or the stored
 * reset.
 */
import {
  PASSCODE_RESET_LINK_PATH,
  type PasscodeResetStep,
  type PasscodeResetStepUp,
} from '../../../src/domain/authUser/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { Tickets } from '../../framework/Tickets.ts';
import { bearerTokenOf, readAccessToken } from '../identity/accessToken.ts';
import { countWrongSecret } from '../identity/wrongSecrets.ts';
import { sendLink } from '../mail/mail.ts';
import { isPending, isVerified, newDecision } from '../risk/decisions.ts';
import { openAuthenticationCommand } from './authenticationCommand.ts';
import { setPasscode } from './passcodes.ts';

const TOKEN_LIFE_MS = 15 * 60 * 1000;

type ResetToken = {
  customer: Customer;
  /** A link by e-mail only says who wants a new passcode; proof comes after it. */
  isProven: boolean;
};

const resetTokensOf = perState(({ clock }) => new Tickets<ResetToken>(clock, TOKEN_LIFE_MS));

type Proof = PasscodeResetStepUp['type'];
type Reset = {
  customer: Customer;
  /** What is still to be proven, the one being asked for first. */
  proofs: Proof[];
  /**
   * Counts for the proof in front. A right answer gives the next proof a full count, while a
   * failed identity check passes on what is left.
   */
  triesLeft: number;
};

const TRIES = 3;
/** Every demo customer's cards end in these. */
const CARD_LAST_FOUR = '5309';

/** By the decision that asks for the next proof. */
const resetsOf = perState(() => new Map<string, Reset>());

/**
 * The order is the order of asking. In the situation "everything", the tax id comes first and the
 * card second.
 */
function proofsFor({ profile, situation }: Customer): Proof[] {
  // Who opened a wallet alone never gave a tax id.
  if (!profile.last_four_ssn) return ['IDENTITY_VERIFICATION'];
  if (situation === 'everything') return ['LAST_FOUR_TIN', 'LAST_FOUR_CARD'];
  if (situation === 'overdue loan') return ['LAST_FOUR_TIN', 'IDENTITY_VERIFICATION'];
  return ['LAST_FOUR_TIN'];
}

function nextStep(
  state: SandboxState,
  customer: Customer,
  proofs: Proof[],
  triesLeft = TRIES,
): PasscodeResetStep {
  // An empty list means that all is proven. Otherwise the step gets a decision id of its own,
  // under which `submitStepUp` finds it again.
  const [status] = proofs;
  if (!status) {
    const reset_token = resetTokensOf(state).issue({ customer, isProven: true });
    return { status: 'SET_PASSCODE', reset_token };
  }
  const decision_id = newDecision(state, customer);
  resetsOf(state).set(decision_id, { customer, proofs, triesLeft });
  return { status, decision_id };
}

function isRight(state: SandboxState, customer: Customer, answer: PasscodeResetStepUp): boolean {
  switch (answer.type) {
    case 'LAST_FOUR_TIN':
      return answer.last4_tin === customer.profile.last_four_ssn;
    case 'LAST_FOUR_CARD':
      return answer.last4_card === CARD_LAST_FOUR;
    case 'LAST_FOUR_WALLET_CARD':
      return answer.last4_wallet_card === CARD_LAST_FOUR;
    case 'IDENTITY_VERIFICATION':
      return isVerified(state, customer, answer.decision_id);
  }
}

const start = openAuthenticationCommand(
  'START_PASSCODE_RESET',
  async ({ state, headers, body: { reset_token } }) => {
    const byToken = resetTokensOf(state).read(reset_token);
    // A token that was sent but is unknown or expired ends here, rather than falling back to
    // whoever is signed in.
    if (reset_token && !byToken) throw typeError(400, 'LINK_INVALID');
    // Someone who has proven everything gets the same token back and can go straight to choosing a
    // passcode.
    if (reset_token && byToken?.isProven) return { status: 'SET_PASSCODE', reset_token };

    const signedIn = await readAccessToken(state, bearerTokenOf(headers) ?? '');
    const customer = byToken?.customer ?? signedIn?.grant.customer;
    if (!customer?.userId) throw typeError(401, 'UNAUTHORIZED');
    return customer.isBlocked
      ? { status: 'DECLINED' }
      : nextStep(state, customer, proofsFor(customer));
  },
);

const submitStepUp = openAuthenticationCommand(
  'SUBMIT_PASSCODE_RESET_STEP_UP',
  ({ state, body }) => {
    const reset = resetsOf(state).get(body.decision_id);
    // An unknown decision leaves `asked` undefined. Answering another proof than the one in front
    // is refused as well, so no step can be skipped.
    const [asked, ...more] = reset?.proofs ?? [];
    if (!reset || asked !== body.type) throw typeError(400, 'STEP_INVALID');
    const sameStep = { status: asked, decision_id: body.decision_id };
    const isIdentityCheck = asked === 'IDENTITY_VERIFICATION';
    // An undecided check is no wrong answer: it costs no try, and the caller can ask again with
    // the same id.
    if (isIdentityCheck && isPending(state, body.decision_id)) return sameStep;

    const isPassed = isRight(state, reset.customer, body);
    if (!isPassed) reset.triesLeft -= 1;
    // Wrong digits also count against the customer, beyond this one reset, so starting over gives
    // no endless guesses. A failed identity check isn't a guess and is left out.
    if (!isPassed && !isIdentityCheck) countWrongSecret(reset.customer);
    // With three tries, the wrong answers leave 2, 1 and 0, and the third is declined. A blocked
    // customer is declined even when the answer is right.
    const mayTryAgain = reset.triesLeft > 0 && !reset.customer.isBlocked;
    if (!isPassed && mayTryAgain && !isIdentityCheck) return sameStep;
    // A step that is passed or over must go, so that its id can't be answered a second time.
    resetsOf(state).delete(body.decision_id);
    if (!mayTryAgain) return { status: 'DECLINED' };
    // What the risk service has decided stays so, and another check needs a decision of its own.
    return isPassed
      ? nextStep(state, reset.customer, more)
      : nextStep(state, reset.customer, reset.proofs, reset.triesLeft);
  },
);

const reset = openAuthenticationCommand('RESET_PASSCODE', ({ state, body }) => {
  const token = resetTokensOf(state).read(body.reset_token);
  // The token from a mailed link isn't proven yet and gets the same refusal as a dead one.
  if (!token?.isProven) throw typeError(400, 'LINK_INVALID');
  // A malformed passcode throws here, before the token is spent, so the caller can try again with
  // the same token.
  const reply = setPasscode(token.customer, body.passcode);
  resetTokensOf(state).spend(body.reset_token);
  return reply;
});

export const passcodeResetCommands = [start, submitStepUp, reset];

export const sendResetLink = (state: SandboxState, customer: Customer) =>
  sendLink(state, {
    to: customer.email ?? '',
    path: PASSCODE_RESET_LINK_PATH,
    query: { token: resetTokensOf(state).issue({ customer, isProven: false }) },
  });
