import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import type { ProductType } from '@/core/products/productTypes';
import type { QuilletRecipient } from '@/domain/globalTransfer/endpoints';
import type {
  ApplicationLeadMetadata,
  PartnerBankReply,
  ValueProposition,
  WhoAmI,
} from '@/domain/onboarding/endpoints';
import type { AnonymousFeatureFlags } from '@/domain/onboarding/wallet/endpoints';
import { ONBOARDING_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { ONBOARDING_PATHS, WhoAmIStatus } from '../../../src/domain/onboarding/endpoints.ts';
import { ANONYMOUS_FLAGS_PATH } from '../../../src/domain/onboarding/wallet/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { get, openGet } from '../../framework/route.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { commandRoute, type Service } from '../../framework/service.ts';
import { flagsOf } from '../flags/flags.ts';
import { requiredFor } from '../terms/documents.ts';
import { applicationsOf, readApplication } from './applications.ts';
import { onboardingCommands, openOnboardingCommands } from './commands.ts';
import { consentRoutes, leadOf } from './consents.ts';
import { creditBuilderRoutes } from './creditBuilder.ts';
import { readPartnerBank } from './partnerBank.ts';
import { loanSummariesOf, posLoanRoutes, posLoansMayLack } from './posLoans.ts';
import { readVisit, walletDecisionOf } from './referrals.ts';

const { APPLICATIONS, APPLICATION_LEADS, METADATA, RECIPIENT } = ONBOARDING_PATHS;

export const onboarding: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${ONBOARDING_BASE_URL}`,
  routes: [
    get<WhoAmI>(ONBOARDING_PATHS.WHO_AM_I, ({ state, customer }) => whoIs(state, customer)),
    get<OnboardingApplication>(
      `${APPLICATIONS}/:id`,
      ({ state, customer, params }) =>
        readVisit(state, customer, params.id) ?? readApplication(state, customer, params.id),
    ),
    openGet<ValueProposition>(ONBOARDING_PATHS.VALUE_PROPOSITION, ({ query }) =>
      query.partner === 'NO_PARTNER'
        ? { valuePropString: '' }
        : { valuePropString: 'Get paid up to 2 days early with direct deposit.' },
    ),
    get<{ application_lead_id: string }>(ONBOARDING_PATHS.APPLICATION_LEAD_ID, ({ query }) => ({
      application_lead_id: leadOf(query.consent_id),
    })),
    get<ApplicationLeadMetadata>(`${APPLICATION_LEADS}/:id${METADATA}`, ({ customer }) => ({
      phone_number: customer.phone,
    })),
    get<{ recipient: QuilletRecipient }>(`${APPLICATION_LEADS}/:id${RECIPIENT}`, () => ({
      recipient: {
        destination_country_code: 'MEX',
        quote_by: 'RECEIVE_AMOUNT',
        amount: { value: 300 },
        service_option_code: 'BANK_DEPOSIT',
        recipient: { name: { first_name: 'Lucía', last_name: 'Ortega' } },
      },
    })),
    get<{ required_tcs: ReturnType<typeof requiredFor> }>(
      ONBOARDING_PATHS.REQUIRED_TERMS,
      ({ customer, query }) => ({
        required_tcs: requiredFor(customer, query.product_type as ProductType),
      }),
    ),
    get<PartnerBankReply>(ONBOARDING_PATHS.PARTNER_BANK, ({ customer }) =>
      readPartnerBank(customer),
    ),
    openGet<AnonymousFeatureFlags>(ANONYMOUS_FLAGS_PATH, ({ state }) => {
      const key = 'tamlo-partner-onboarding-api';
      const value = flagsOf(state)[key];
      return value === 'halden' ? { [key]: value } : { [key]: 'zarrow' };
    }),
    ...creditBuilderRoutes,
    ...posLoanRoutes,
    ...consentRoutes,
    commandRoute(onboardingCommands, openOnboardingCommands),
  ],
  mayLack: [
    'active_applications',
    'address.country_code',
    'mailing_address.country_code',
    'has_app_access',
    'moreDetailsLink',
    'referral_context',
    'valuePropString',
    ...posLoansMayLack,
  ],
};

function whoIs(state: SandboxState, customer: Customer): WhoAmI {
  const held = customer.enrollments.peek();
  const entryOf = (isHeld: boolean) => ({
    status: isHeld ? WhoAmIStatus.OnboardingComplete : WhoAmIStatus.NotFound,
    has_app_access: isHeld,
  });
  const applied = [...applicationsOf(customer).values()]
    .map(({ application }) => application.peek())
    .findLast(({ product_type }) => product_type === 'vantu_banking');
  return {
    products: {
      demand_deposit_accounts: {
        // A denied buyer of a card has an account that is no more than the card.
        ...entryOf('vantu_banking' in held || 'vantu_banking_lite' in held),
        ...(applied && { application_id: applied.application_id }),
        ...(applied && !('vantu_banking' in held) && { status: stageOf(applied) }),
      },
      pos_loan: {
        has_app_access: 'vantu_pos_loan' in held,
        ...loanSummariesOf(state, customer),
      },
      vantu_wallet: { ...entryOf('vantu_wallet' in held), ...walletDecisionOf(customer) },
    },
  };
}

const stageOf = ({ status }: OnboardingApplication): WhoAmIStatus => {
  if (status.startsWith('APPLICATION_DENIED')) return WhoAmIStatus.Denied;
  if (status === 'APPLICATION_EXPIRED') return WhoAmIStatus.Expired;
  return WhoAmIStatus.InProgress;
};
