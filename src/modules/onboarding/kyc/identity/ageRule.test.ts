import { ageRuleOf } from './useDefineDobValidationSchema';

test.each([
  [18, { product: 'vantu_banking', homeState: 'MS' }],
  [21, { product: 'vantu_credit_builder', homeState: 'MS' }],
  [21, { product: 'vantu_pos_loan', homeState: 'MS' }],
  [18, { product: 'vantu_pos_loan', homeState: 'AR', partner: 'ORRIN' }],
  [16, { product: 'vantu_banking', partner: 'GROVANE_ASSOCIATE', isRetail: true }],
  [1, { product: 'vantu_banking', partner: 'GROVANE_RETAIL', isRetail: true }],
] as const)('from the age of %d: %j', (age, applicant) => {
  expect(ageRuleOf({ isRetail: false, ...applicant }).minAge).toBe(age);
});
