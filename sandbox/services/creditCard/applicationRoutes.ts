import type {
  CreditCardApplication,
  CreditCardApplicationFlow,
  CreditCardApplicationLead,
  CreditCardApplicationReply,
  CreditCardOffer,
  CreditCardQuickScreenDetails,
  QuickScreenAction,
  SubmitApplicationBody,
} from '@/domain/creditCard/application/endpoints';
import { APPLICATION_PATHS as PATHS } from '../../../src/domain/creditCard/application/endpoints.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { get, openGet, openPost, post, put, type Route } from '../../framework/route.ts';
import {
  accept,
  create,
  declineFirmOffer,
  firmOffer,
  listApplications,
  readApplication,
  submit,
  submitCheck,
} from './applications.ts';

type Reply = CreditCardApplicationReply;

const withoutCard = ({ card_type: _, ...offer }: CreditCardOffer): CreditCardOffer => offer;

/** Only a firm offer says which card it is for, and beside the offer. */
const toReply = (application: CreditCardApplication): Reply => ({
  application: { ...application, offers: application.offers?.map(withoutCard) },
});

/** Applying for the credit card. Firm offers are read and declined by people without an account, too. */
export const applicationRoutes: Route[] = [
  get<{ applications: CreditCardApplication[] }>(PATHS.APPLICATIONS, ({ customer }) => ({
    applications: listApplications(customer).map((one) => toReply(one).application),
  })),
  post<{ application_flow: CreditCardApplicationFlow }, Reply>(
    PATHS.APPLICATIONS,
    ({ customer, body }) => toReply(create(customer, body.application_flow)),
  ),
  get<Reply>(PATHS.APPLICATION, ({ customer, params }) =>
    toReply(readApplication(customer, params.applicationId)),
  ),
  post<SubmitApplicationBody, Reply>(PATHS.SUBMIT, ({ state, customer, params, body }) => {
    if (!body.device_fingerprint) throw typeError(400, 'DEVICE_FINGERPRINT_REQUIRED');
    const { quickScreenAcceptenceId } = body;
    return toReply(submit(state, customer, params.applicationId, quickScreenAcceptenceId));
  }),
  post<void, Reply>(PATHS.ACCEPT, ({ state, customer, params }) =>
    toReply(accept(state, customer, params.applicationId)),
  ),
  put<{ email: string }>(PATHS.EMAIL, ({ customer, params }) => {
    readApplication(customer, params.applicationId);
  }),
  post<{ last_four_ssn: string }, { match: boolean }>(PATHS.VERIFY_SSN, ({ customer, body }) => ({
    match: body.last_four_ssn === customer.profile.last_four_ssn,
  })),
  post<void, Reply>(PATHS.PERSONA, ({ state, customer, params }) =>
    toReply(submitCheck(state, customer, params.applicationId)),
  ),
  openGet<CreditCardApplicationLead>(PATHS.LEAD, ({ params }) => {
    if (params.leadId?.includes('unknown')) throw notFound('LEAD_NOT_FOUND');
    return {
      profile_data: { first_name: 'Noor', last_name: 'Haddad', email: 'noor@example.com' },
    };
  }),

  openGet<CreditCardQuickScreenDetails>(PATHS.QUICK_SCREEN, ({ state, params, query }) => {
    const details = firmOffer(state, params.userId, query.sig);
    return details && { ...details, offer_details: withoutCard(details.offer_details) };
  }),
  openPost(PATHS.QUICK_SCREEN_DECLINE, ({ state, params }) =>
    declineFirmOffer(state, params.userId),
  ),
  openPost<{ action_type: QuickScreenAction }>(PATHS.QUICK_SCREEN_ACTIONS, () => undefined),
];
