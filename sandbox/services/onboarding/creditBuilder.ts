import { randomUUID } from 'node:crypto';
import type {
  CreditBuilderApplication,
  CreditBuilderOffer,
} from '@/domain/creditBuilder/onboarding/endpoints';
import type { OnboardingArguments } from '@/domain/onboarding/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { CREDIT_BUILDER_APPLICATION_PATHS as PATHS } from '../../../src/domain/creditBuilder/onboarding/endpoints.ts';
import { enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { dayOf } from '../../framework/bankTime.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get, type Route } from '../../framework/route.ts';
import { Settling } from '../../framework/Settling.ts';
import { startCreditBuilder } from '../banking/creditBuilder/creditBuilderPayments.ts';
import {
  creditBuildersOf,
  dueDateOf,
  INSTALLMENTS,
  isCompleted,
  MONTHLY_CENTS,
} from '../banking/creditBuilder/creditBuilders.ts';
import { holdsChecking } from '../banking/pockets/pockets.ts';
import { hasPlus } from '../banking/users/plusProgress.ts';
import { FOR_CREDIT_BUILDER, referencesTo } from '../terms/documents.ts';
import { requireSource } from './paymentSource.ts';

type Held = {
  application: Settling<CreditBuilderApplication>;
  /** Accepted, though readers see it a little later. */
  isTaken?: boolean;
};

const heldOf = perCustomer(
  ({ clock }): Held => ({
    application: new Settling<CreditBuilderApplication>(clock, { state: 'NON_EXISTENT' }),
  }),
);

const READS_BEFORE_CHANGE = 2;
const later = { afterReads: READS_BEFORE_CHANGE };

type Ending = Pick<CreditBuilderApplication, 'state' | 'decline_reason'>;

/** The last four digits of the tax id say how an application ends; all others are approved. */
const ENDINGS: Record<string, Ending | undefined> = {
  '0001': { state: 'DECLINED' },
  '0011': { state: 'DECLINED', decline_reason: 'CREDIT_FREEZE' },
  '0012': { state: 'DECLINED', decline_reason: 'STATE_RESTRICTION' },
  '0013': { state: 'DECLINED', decline_reason: 'AGE_RESTRICTION_21' },
  '0014': { state: 'FACTA_MATCHED_NUMBER' },
  '0015': { state: 'FACTA_MISMATCHED_NUMBER' },
  '0016': { state: 'FAILED' },
};
/** This one is never decided. */
const UNDECIDED = '0010';
/** This one is declined when the account is about to be opened. */
const DECLINED_LATE = '0017';

const isTaxId = ({ profile }: Customer, lastFour: string) => profile.last_four_ssn === lastFour;

const makeOffer = ({ clock }: Customer): CreditBuilderOffer => ({
  offer_id: `credit-builder-offer-${randomUUID()}`,
  monthly_payment_amount: toDollars(MONTHLY_CENTS),
  number_of_payments: INSTALLMENTS,
  total_amount: toDollars(MONTHLY_CENTS * INSTALLMENTS),
  finance_charge: 0,
  first_payment_date: dayOf(dueDateOf(clock.now(), 0)),
});

const approvalOf = (customer: Customer): Partial<CreditBuilderApplication> => ({
  state: 'APPROVED',
  offer: makeOffer(customer),
  tcs_required: referencesTo(FOR_CREDIT_BUILDER),
});

const CLOSED: CreditBuilderApplication['state'][] = [
  'NON_EXISTENT',
  'DECLINED',
  'EXPIRED',
  'FAILED',
];

const isActive = (account: ReturnType<typeof creditBuildersOf>[number]) =>
  !account.canceled && !isCompleted(account);

/** Who has applied already goes on with that; who was declined may try again. */
export function applyForCreditBuilder(customer: Customer): { credit_builder_id: string } {
  const held = heldOf(customer);
  const { state, credit_builder_id: begun } = held.application.peek();
  if (begun && !CLOSED.includes(state) && state !== 'ACCEPTED') return { credit_builder_id: begun };
  if (creditBuildersOf(customer).some(isActive)) throw typeError(409, 'CREDIT_BUILDER_OPEN');
  if (holdsChecking(customer) && !hasPlus(customer)) {
    throw typeError(403, 'NOT_A_PLUS_USER');
  }
  const credit_builder_id = `credit-builder-application-${randomUUID()}`;
  held.isTaken = false;
  // The first reading still tells of the application before.
  held.application.change(() => ({ credit_builder_id, state: 'SUBMITTED' }), { afterReads: 1 });
  if (!isTaxId(customer, UNDECIDED)) {
    const ending = ENDINGS[customer.profile.last_four_ssn ?? ''] ?? approvalOf(customer);
    held.application.change((current) => ({ ...current, ...ending }), later);
  }
  return { credit_builder_id };
}

function requireApplication(customer: Customer, id: string): Held {
  const held = heldOf(customer);
  if (held.application.peek().credit_builder_id !== id) throw notFound('APPLICATION_NOT_FOUND');
  return held;
}

export function acknowledgeFraudAlert(customer: Customer, id: string) {
  const { application } = requireApplication(customer, id);
  if (!application.peek().state.startsWith('FACTA')) throw typeError(409, 'NO_FRAUD_ALERT');
  application.change((current) => ({ ...current, state: 'SUBMITTED' }), { afterReads: 1 });
  application.change((current) => ({ ...current, ...approvalOf(customer) }), { afterReads: 3 });
}

/** The account is opened once, however often it is asked for. */
export function acceptCreditBuilder(customer: Customer, body: OnboardingArguments<'CB_ACCEPT'>) {
  const { credit_builder_id: id, offer, selected_payment, tcs } = body;
  const held = requireApplication(customer, id);
  if (held.isTaken) return;
  const { state, offer: made, tcs_required = [] } = held.application.peek();
  if (state !== 'APPROVED') throw typeError(409, 'NOT_APPROVED');
  if (offer.offer_id !== made?.offer_id) throw typeError(409, 'OFFER_CHANGED');
  const { details, autopay_enabled } = selected_payment;
  const agreements = [
    ...tcs_required.map(({ name }) => name),
    ...(autopay_enabled ? ['LOAN_AUTO_PAY_AGREEMENT_HTML'] : []),
  ];
  if (!agreements.every((name) => tcs[name])) throw typeError(400, 'TERMS_NOT_ACCEPTED');
  const sourceId = requireSource(customer, details);
  held.isTaken = true;
  if (isTaxId(customer, DECLINED_LATE)) {
    const decline = { state: 'DECLINED', decline_reason: 'CREDIT_FREEZE' } as const;
    held.application.change((current) => ({ ...current, ...decline }), later);
    return;
  }
  const accountId = `vantu_credit_builder-${randomUUID()}`;
  startCreditBuilder(customer, accountId, autopay_enabled ? sourceId : undefined);
  held.application.change((current) => ({ ...current, state: 'SUBMITTED' }), { afterReads: 1 });
  held.application.change((current) => ({ ...current, state: 'ACCEPTED' }), { afterReads: 3 });
  // Somebody new gets the checking account that it belongs to.
  enroll(customer, 'vantu_banking', later);
  enroll(customer, 'vantu_credit_builder', { id: accountId, ...later });
}

export const creditBuilderRoutes: Route[] = [
  get<CreditBuilderApplication>(PATHS.LATEST, ({ customer }) => {
    const application = heldOf(customer).application.read();
    if (application.state === 'NON_EXISTENT') throw notFound('APPLICATION_NOT_FOUND');
    return application;
  }),
  get<{ url: string }>(PATHS.TIL, ({ customer, params, headers }) => {
    requireApplication(customer, params.creditBuilderId ?? '');
    const websites = `http://${headers.get('host')}${STAND_IN_PATHS.WEBSITES}`;
    return { url: `${websites}/vantu.example/legal/credit-builder-loan-agreement` };
  }),
];
