import { transformAdvanceEligibilityResponse, transformCreateAdvanceRequest } from './fennixApi';

test('the reply’s cents and percent become dollars and a share', () => {
  const reply = { advanceMaximum: 12_345, maxAdvanceablePercent: 50, payDate: '2027-01-08' };
  expect(transformAdvanceEligibilityResponse(reply)).toMatchObject({
    advanceMaximum: 123.45,
    maxAdvanceablePercent: 0.5,
    payDate: '2027-01-08',
  });
});

test.each([[null], [{}], [{ advanceMaximum: null, authorizationTerms: null }]])(
  'a reply of %j offers nothing, and breaks no screen',
  (reply) => {
    expect(transformAdvanceEligibilityResponse(reply)).toMatchObject({
      advanceInterval: 'PAY_PERIOD',
      advancingEligibilityStatus: 'UNDEFINED',
      advanceMaximum: 0,
      authorizationTerms: [],
      advanceInfoDisclosure: [''],
      unlimitedAdvances: false,
    });
  },
);

test.each([
  [19.99, 1999],
  [19.999, 2000],
  [75, 7500],
])('%d dollars are asked for as %d cents', (amount, cents) => {
  const clientAuthorization = { acceptedTerms: [], signatureURL: '', buttonText: 'continue' };
  expect(transformCreateAdvanceRequest({ amount, clientAuthorization })).toEqual({
    amount: cents,
    clientAuthorization,
  });
});
