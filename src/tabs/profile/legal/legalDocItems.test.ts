import { legalDocItemsOf } from './legalDocItems';

const on = { id: '1', display_status: 'ON' } as const;
const everyone = [
  'termsofservice',
  'policyAndPrivacy',
  'eSignAgreement',
  'debitRewardsProgramTerms',
];

test('papers that several products share are listed once, those of products that were left not at all', () => {
  expect(legalDocItemsOf()).toEqual(everyone);
  expect(
    legalDocItemsOf({
      vantu_credit_card: on,
      vantu_credit_builder: [on],
      vantu_crypto: { ...on, display_status: 'OFF' },
    }),
  ).toEqual([...everyone, 'licenses', 'creditReportAuthorization', 'creditBuilderDocuments']);
});
