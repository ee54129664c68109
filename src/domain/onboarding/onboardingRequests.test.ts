import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { createStore } from '@/core/store/createStore';
import { applicationsApi } from './applicationsApi';
import { startApplicationBody } from './onboardingCommandsApi';
import { isApplicationReadyToSubmit, isPreV1FrontDoorState } from './readiness';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test.each([
  [{ product_intent: 'vantu_banking' as const }, { product_intent: 'vantu_banking' }],
  [{ type: 'ORRIN' }, {}],
  [
    { type: 'ORRIN', application_lead_id: 'l1' },
    { referred_application: { type: 'ORRIN', application_lead_id: 'l1' } },
  ],
  [
    { referrer_details: { referralCode: 'r', campaignId: 'c' }, pos_loan_id: 'p' },
    {
      referrer_details: { referral_code: 'r', campaign_id: 'c' },
      loan_application: { pos_loan_id: 'p' },
    },
  ],
])('a start with %j sends what was given, and no more', (argument, body) => {
  expect(startApplicationBody(argument)).toEqual({ application_version: 'v2', ...body });
});

const address = {
  address1: '1 Elm St',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};
const person = {
  person_id: 'p',
  first_name: 'Nadia',
  last_name: 'Newman',
  email: 'n@example.com',
  phone_number: '+12125550100',
  address,
  mailing_address: address,
  dob: '1990-01-31',
  ssn: '123454321',
};
const application = (fields: object): OnboardingApplication => ({
  application_id: 'a',
  status: 'APPLICATION_STARTED',
  last_updated: '',
  people: [{ ...person, ...fields }],
});

test.each(['last_name', 'email', 'phone_number', 'address', 'mailing_address', 'dob', 'ssn'])(
  'an application without %s isn’t ready',
  (field) => {
    expect(isApplicationReadyToSubmit(application({}))).toBe(true);
    expect(isApplicationReadyToSubmit(application({ [field]: undefined }))).toBe(false);
  },
);

test('a product is chosen by the front door, a partner, a link or an application under way', () => {
  const frontDoorEnabled = true;
  expect(isPreV1FrontDoorState({ frontDoorEnabled })).toBe(true);
  expect(isPreV1FrontDoorState({})).toBe(false);
  for (const chosen of [
    { onboardingFrontDoorState: { visited: true } },
    { partner: 'ORRIN' as const },
    { productIntent: 'vantu_banking' as const },
    { application: application({}) },
  ]) {
    expect(isPreV1FrontDoorState({ frontDoorEnabled, ...chosen })).toBe(false);
  }
});

const toMexico = {
  destination_country_code: 'MEX',
  recipient: { name: { first_name: 'Ana', last_name: 'Luna' } },
};

test.each([
  [toMexico, toMexico],
  [{ recipient: toMexico }, toMexico],
  [{ destination_country_code: 'MEX' }, undefined],
  [{}, undefined],
  [null, undefined],
])('who gets the money abroad is found in %j', async (reply, recipient) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(reply));
  const { getGlobalTransferRecipientInfo } = applicationsApi.endpoints;
  const lead = { application_lead_id: 'l1' };
  const reading = createStore().dispatch(getGlobalTransferRecipientInfo.initiate(lead));
  expect(await reading.unwrap()).toEqual({ recipient });
});
