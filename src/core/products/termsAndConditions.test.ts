import {
  filterForRequiredTCS,
  getCreditScoreRequiredTCsSelect,
  shouldGetTCsForDDACrossSell,
  withVersionNumber,
} from './termsAndConditions';

const document = (name: string, version: number | string) =>
  withVersionNumber({ name, version, display_name: name, path: `https://terms/${name}` });

const REPORT = 'CREDIT_REPORT_AUTHORIZATION';
const ESIGN = 'ESIGN_DISCLOSURE_AND_CONSENT';

test('credit score asks for the newest version, also past the ninth and when written as text', () => {
  const newest = getCreditScoreRequiredTCsSelect.resultFunc;
  expect(newest([document(REPORT, '9'), document(ESIGN, 30), document(REPORT, '10')])).toEqual(
    document(REPORT, 10),
  );
  expect(newest([document(ESIGN, 3)])).toEqual({});
  expect(newest(undefined)).toBeUndefined();
});

test('the required documents come in their own order, without versions the customer lacks', () => {
  const held = [document('A', 1), document('B', 1), document('B', 2), document('C', 1)];
  const required = [
    { name: 'C', version: '1' },
    { name: 'B', version: 2 },
    { name: 'A', version: '2' },
  ];
  expect(filterForRequiredTCS(held, required)).toEqual([{ ...held[3], version: '1' }, held[2]]);
});

test.each([
  [{ isCreditCardUser: true }, true],
  [{ hasNoEnrollments: true, piiUpdateStatus: 'RESTRICTED' }, true],
  [{ hasNoEnrollments: true, piiUpdateStatus: 'OPEN' }, false],
  [{ piiUpdateStatus: 'RESTRICTED' }, false],
])('terms for the checking offer: %j gives %s', (customer, expected) => {
  const nobody = {
    isLoansUser: false,
    isCreditInsightsUser: false,
    isPayLaterUser: false,
    isCreditCardUser: false,
    hasNoEnrollments: false,
  };
  expect(shouldGetTCsForDDACrossSell({ ...nobody, ...customer })).toBe(expected);
});
