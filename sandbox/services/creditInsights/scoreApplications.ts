import type {
  CreditScoreApplication,
  CreditScoreApplicationReply,
  StartCreditScoreApplicationBody,
  SubmitCreditScoreApplicationBody,
} from '@/domain/creditInsights/endpoints';
import { CREDIT_SCORE_APPLICATION_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { CREDIT_SCORE_APPLICATION_PATHS as PATHS } from '../../../src/domain/creditInsights/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get, patch, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { nameColleague } from '../onboarding/colleagues.ts';
import { reportTerms, requireReportTerms, showScore } from './showScore.ts';

/** As for other accounts, these digits of the tax id are declined. */
const DECLINED = '0001';

const applicationsOf = perCustomer((): CreditScoreApplication[] => []);

/** Whoever has begun one goes on with it, also after it was approved. */
function start(customer: Customer) {
  const applications = applicationsOf(customer);
  const begun = applications.find(({ state }) => state !== 'DECLINED');
  if (begun) return begun;
  const application: CreditScoreApplication = {
    application_id: `credit-score-${customer.id}-${applications.length + 1}`,
    state: 'OPEN',
    required_tcs: reportTerms,
  };
  applications.push(application);
  return application;
}

function find(customer: Customer, id?: string) {
  const application = applicationsOf(customer).find(({ application_id }) => application_id === id);
  if (!application) throw notFound('APPLICATION_NOT_FOUND');
  return application;
}

function submit(customer: Customer, application: CreditScoreApplication) {
  if (application.state !== 'OPEN') return;
  const { first_name, home_address, dob, last_four_ssn } = customer.profile;
  // The bureau looks for a person, not for a phone number.
  if (!first_name || !home_address || !dob || !last_four_ssn) {
    throw typeError(400, 'DETAILS_MISSING');
  }
  application.state = last_four_ssn === DECLINED ? 'DECLINED' : 'APPROVED';
  if (application.state === 'APPROVED') showScore(customer);
}

/** Applications for a credit score alone. */
export const scoreApplications: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CREDIT_SCORE_APPLICATION_BASE_URL}`,
  routes: [
    post<StartCreditScoreApplicationBody, CreditScoreApplicationReply>(
      PATHS.START,
      ({ customer, body }) => {
        if (body.crewline_data) nameColleague(customer);
        return { application: start(customer) };
      },
    ),
    get<CreditScoreApplicationReply>(PATHS.APPLICATION, ({ customer, params }) => ({
      application: find(customer, params.applicationId),
    })),
    patch<SubmitCreditScoreApplicationBody, CreditScoreApplicationReply>(
      PATHS.SUBMIT,
      ({ customer, params, body }) => {
        const application = find(customer, params.applicationId);
        requireReportTerms(body.accepted_tcs);
        submit(customer, application);
        return { application };
      },
    ),
  ],
};
