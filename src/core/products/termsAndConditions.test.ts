import {
  filterForRequiredTCS,
  getCreditScoreRequiredTCsSelect,
  shouldGetTCsForDDACrossSell,
} from './termsAndConditions';

const document = (name: string, version: number | string) => ({
  name,
  version,
  display_name: name,
  path: `https://terms/${name}`,
});

const REPORT = 'CREDIT_REPORT_AUTHORIZATION';
const ESIGN = 'ESIGN_DISCLOSURE_AND_CONSENT';

test('credit score asks for the newest version, and gives it back as it was read', () => {
  const newest = getCreditScoreRequiredTCsSelect.resultFunc;
  const newestOf = (...versions: (number | string)[]) =>
    newest([...versions.map((version) => document(REPORT, version)), document(ESIGN, 30)])?.version;
  expect([newestOf(10, 9), newestOf('9', '10'), newestOf('1.10', '1.9', '1.0.2')]).toEqual([
    10,
    '10',
    '1.10',
  ]);
  expect(newest([document(ESIGN, 3)])).toEqual({});
  expect(newest(undefined)).toBeUndefined();
});

test('the required documents come in their own order, without versions the customer lacks', () => {
  const held = [
    document('A', 1),
    document('B', 1),
    document('B', 2),
    document('C', 1),
    document('D', '1.0.1'),
    document('D', '1.0.2'),
  ];
  const required = [
    { name: 'D', version: '1.0.2' },
    { name: 'C', version: '1' },
    { name: 'B', version: 2 },
    { name: 'A', version: '2' },
  ];
  expect(filterForRequiredTCS(held, required)).toEqual([
    held[5],
    { ...held[3], version: '1' },
    held[2],
  ]);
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
