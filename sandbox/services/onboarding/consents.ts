import type { QuilletContext } from '@/core/onboarding/OnboardingState';
import type {
  AccountFunding,
  Consent,
  ConsentArgument,
} from '@/domain/onboarding/quillet/endpoints';
import { CONSENT_PATHS } from '../../../src/domain/onboarding/quillet/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { customerSeeds } from '../../customers/customerSeeds.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer, perState } from '../../framework/perState.ts';
import { openGet, openPost } from '../../framework/route.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';

const grantedIn = perState(() => new Set<string>());

const PHONE = /\d{10}/;
const newcomer = customerSeeds.find(({ situation }) => situation === 'new');

const CONTEXTS: Record<string, QuilletContext> = {
  check: 'CHECK',
  transfer: 'GLOBAL_TRANSFER',
  account: 'GENERIC',
};

const contextOf = (id: string) => Object.entries(CONTEXTS).find(([word]) => id.includes(word))?.[1];

/** The id says how the visit at the service desk goes, as the stand-in's guide tells. */
function read(state: SandboxState, id = ''): Consent {
  if (id.includes('unknown')) throw notFound('CONSENT_NOT_FOUND');
  const context = contextOf(id);
  return {
    status: statusOf(state, id),
    context,
    phone_number: PHONE.exec(id)?.[0] ?? newcomer?.phone ?? '',
    promotion_amount: id.includes('bonus') ? 10 : undefined,
  };
}

function statusOf(state: SandboxState, id: string): Consent['status'] {
  if (id.includes('expired')) return 'EXPIRED';
  return grantedIn(state).has(id) ? 'GRANTED' : 'PENDING';
}

export const consentRoutes = [
  openGet<Consent>(`${CONSENT_PATHS.CONSENT}/:id${CONSENT_PATHS.STATUS}`, ({ state, params }) =>
    read(state, params.id),
  ),
  openPost<ConsentArgument>(CONSENT_PATHS.GRANT, ({ state, body }) => {
    if (read(state, body.consent_id).status === 'EXPIRED') throw typeError(409, 'CONSENT_EXPIRED');
    grantedIn(state).add(body.consent_id);
  }),
];

const LEAD = 'lead-';
export const leadOf = (consentId = '') => `${LEAD}${consentId}`;

const visitOf = perCustomer((): { consentId: string } => ({ consentId: '' }));

/** Notes whom the desk will give money to, and says what they came for. */
export function beginVisit(customer: Customer, leadId = '') {
  if (!leadId.startsWith(LEAD)) return undefined;
  const consentId = leadId.slice(LEAD.length);
  visitOf(customer).consentId = consentId;
  return contextOf(consentId);
}

/** What the desk puts into the account of its visitor. */
export const promisedFunding = (customer: Customer): AccountFunding => {
  const isOnCard = visitOf(customer).consentId.includes('card');
  return {
    status: 'COMPLETED',
    funding_source: isOnCard ? 'CARD' : 'BARCODE',
    funding_amount: 25,
  };
};
