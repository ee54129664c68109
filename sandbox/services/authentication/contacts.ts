/*
 * Lets a customer replace or remove their e-mail and phone number. A new contact is first proven
 * by a code, which yields an ownership token; `update` turns that token back into the contact,
 * checks whether the change is allowed, writes it and spends the token last. What the checks ask
 * for depends on the contact itself, so a tester picks the outcome by choosing the address or
 * number. The written contact reads as unverified at first and as verified some reads later.
 */
import { SCOPES } from '../../../src/core/session/claims.ts';
import type { ArgumentsOf } from '../../../src/domain/authUser/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import type { CustomerCall } from '../../framework/route.ts';
import { readAccessToken } from '../identity/accessToken.ts';
import { isVerified, newDecision } from '../risk/decisions.ts';
import { authenticationCommand } from './authenticationCommand.ts';
import {
  type ContactKind,
  provenBy,
  spendProof,
  startOwnership,
  verifyOwnership,
} from './ownership.ts';
import { verifiedOf } from './user.ts';

const READS_UNTIL_VERIFIED = 2;

type UpdateCall = CustomerCall<ArgumentsOf<'UPDATE_EMAIL'>>;

/** The new address or number itself says what its change must pass. */
const asksFor = {
  riskRefusal: /^denied|0190$/,
  identityStepUp: /^identity|0191$/,
  passcodeStepUp: /^passcode|0192$/,
};

const updateEmail = authenticationCommand('UPDATE_EMAIL', (call) => update(call, 'email'));

/**
 * Someone who got back into an account they had before proves the number of the new sign-up with
 * the access token of that sign-up, which loses the number.
 */
const updatePhoneNumber = authenticationCommand('UPDATE_PHONE_NUMBER', async (call) => {
  const { state, customer, body } = call;
  // The field can hold two kinds of token. One that reads as the access token of another customer
  // with a phone number takes the short path below; anything else is treated as a proof from
  // `verifyOwnership`.
  const signUp = (await readAccessToken(state, body.ownership_token))?.grant.customer;
  if (!signUp?.phone || signUp === customer) return update(call, 'phone');
  if (asksFor.riskRefusal.test(signUp.phone)) throw typeError(403, 'RISK_DENIED');
  // The number has to be copied before the sign-up loses it, or there would be nothing left to
  // copy.
  setContact(customer, 'phone', signUp.phone);
  signUp.phone = undefined;
});

export const contactCommands = [
  authenticationCommand('START_EMAIL_OWNERSHIP', ({ customer, body }) =>
    startOwnership(customer, { kind: 'email', value: body.email }),
  ),
  authenticationCommand('VERIFY_EMAIL_OWNERSHIP', ({ state, customer, body }) => {
    // `as const` keeps `kind` as the literal that `Contact` needs. The address must be spelled as
    // it was when the code was asked for, since letters are made small only later, in `update`.
    const contact = { kind: 'email', value: body.email } as const;
    return { ownership_token: verifyOwnership(state, customer, contact, body.otp) };
  }),
  updateEmail,
  authenticationCommand('DISASSOCIATE_EMAIL', ({ customer }) => {
    if (!customer.email) throw typeError(400, 'NO_EMAIL_TO_DISASSOCIATE');
    customer.email = undefined;
    customer.profile.email = '';
  }),

  authenticationCommand('START_PHONE_NUMBER_OWNERSHIP', ({ customer, body }) =>
    startOwnership(customer, { kind: 'phone', value: body.phone_number }),
  ),
  authenticationCommand('VERIFY_PHONE_NUMBER_OWNERSHIP', ({ state, customer, body }) => {
    const contact = { kind: 'phone', value: body.phone_number } as const;
    return { ownership_token: verifyOwnership(state, customer, contact, body.otp) };
  }),
  updatePhoneNumber,
  authenticationCommand('DISASSOCIATE_PHONE_NUMBER', ({ customer }) => {
    customer.phone = undefined;
  }),
];

/**
 * Throws before anything is written or spent, so the caller can meet the demand and send the same
 * ownership token again.
 */
function refuseUnlessAllowed(call: UpdateCall, kind: ContactKind, value: string) {
  const { state, customer, scopes, body } = call;
  // A customer without a `userId`, such as an unfinished sign-up, doesn't block others from taking
  // the contact.
  if (
    state.customers.some((other) => other !== customer && other.userId && other[kind] === value)
  ) {
    throw typeError(409, 'ENROLLMENT_CONSTRAINT_VIOLATION');
  }
  // The bar splits the whole pattern, so it matches a value that begins with "denied" or one that
  // ends in 0190: +12125550190 is refused.
  if (asksFor.riskRefusal.test(value)) throw typeError(403, 'RISK_DENIED');
  if (asksFor.passcodeStepUp.test(value) && !scopes.includes(SCOPES.ELEVATED)) {
    throw typeError(403, 'PASSCODE_STEP_UP_REQUIRED');
  }
  if (asksFor.identityStepUp.test(value) && !isVerified(state, customer, body.stepup_decision_id)) {
    // Each refusal opens a new decision and sends its id along. The caller gets that decision
    // passed and repeats the update with the id as `stepup_decision_id`.
    const decision_id = newDecision(state, customer);
    throw typeError(403, 'IDENTITY_STEP_UP_REQUIRED', { decision_id });
  }
}

function setContact(customer: Customer, kind: ContactKind, value: string) {
  customer[kind] = value;
  if (kind === 'email') {
    customer.profile.email = value;
    customer.signInName = value;
  } else customer.profile.phone_number = value;
  const verified = verifiedOf(customer);
  // The first change makes a contact that was verified before read as unverified at once; without
  // it the old `true` would show until the second change takes effect. The spread keeps the state
  // of the other kind.
  verified.change((before) => ({ ...before, [kind]: false }));
  verified.change((before) => ({ ...before, [kind]: true }), { afterReads: READS_UNTIL_VERIFIED });
}

function update(call: UpdateCall, kind: ContactKind) {
  const { state, customer, body } = call;
  // E-mails are kept in small letters, however they were typed.
  const value = provenBy(state, body.ownership_token, kind).toLowerCase();
  refuseUnlessAllowed(call, kind, value);
  setContact(customer, kind, value);
  spendProof(state, body.ownership_token);
}
