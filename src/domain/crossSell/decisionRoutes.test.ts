import type {
  ApplicationStatus,
  OnboardingApplication,
  PiiField,
} from '@/core/onboarding/OnboardingApplication';
import { handleApplicationStatus, handleKnownCustomerStatus } from './decisionRoutes';
import type { CrossSellTrigger } from './entryPoint';

const NOTICE = 'DDACrossSellEcomStepUpSpeedbump';
const IN = 'CrossSellBankingApplicationError';

type Case = [
  status: ApplicationStatus,
  of: { pii?: PiiField[]; trigger?: CrossSellTrigger },
  route: string,
  routeOfKnownCustomer: string,
];

test.each<Case>([
  ['APPLICATION_DENIED', {}, 'CrossSellBankingApplicationDenied', 'DDACrossSellApplicationDenied'],
  [
    'APPLICATION_MANUAL_REVIEW_REQUIRED',
    {},
    'CrossSellBankingManualReview',
    'DDACrossSellManualReviewRequired',
  ],
  ['APPLICATION_MANUAL_REVIEW_REQUIRED', { trigger: 'TAMLO_ECOM' }, NOTICE, NOTICE],
  ['APPLICATION_IDENTITY_VERIFICATION_REQUIRED', { trigger: 'TAMLO_ECOM' }, NOTICE, NOTICE],
  [
    'APPLICATION_IDENTITY_VERIFICATION_REQUIRED',
    {},
    'CrossSellBankingStartIdentityVerification',
    'DDANonKYCCrossSellIDVStepUpScreen',
  ],
  [
    'APPLICATION_VERIFY_PII_REQUIRED',
    { pii: ['tin', 'dob'] },
    'CrossSellBankingVerifySSN',
    'DDACrossSellVerifyPiiStepupScreen',
  ],
  [
    'APPLICATION_FULL_SSN_REQUESTED',
    {},
    'CrossSellBankingVerifySSN',
    'DDACrossSellVerifyPiiStepupScreen',
  ],
  ['APPLICATION_TCS_REQUIRED', {}, 'CrossSellBankingReview', 'CrossSellBankingMailingAddress'],
  ['APPLICATION_VERIFY_PII_REQUIRED', {}, IN, IN],
  ['APPLICATION_EMPLOYER_DATA_REQUESTED', {}, IN, IN],
])('%s with %j leads to %s, or to %s', (status, { pii, trigger }, route, known) => {
  const application = {
    status,
    people: [],
    step_up_data: pii && { pii_fields: pii },
  } as unknown as OnboardingApplication;
  expect(handleApplicationStatus({ application, trigger }).route).toBe(route);
  expect(handleKnownCustomerStatus({ application, trigger })).toMatchObject({
    route: known,
    ...(known === 'DDACrossSellVerifyPiiStepupScreen' && { params: { stepUpType: 'tin' } }),
  });
});
