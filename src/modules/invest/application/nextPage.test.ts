import type { InvestApplication } from '@/domain/invest/endpoints';
import { stepAfter, stepsSoFar } from './nextPage';

const MONEY = { yearly_income: 'x', networth: 'x', employment_status: 'x' };
const OWNER = { regulatory_status: 'SENIOR_EXEC_OR_SHAREHOLDER' } as const;
const COMPANY = { associated_stock_details: { company_name: 'x', ticker_symbol: 'x' } };
const REST = { required_data: ['something new'] };

test.each<[string, Partial<InvestApplication>, string]>([
  ['nothing is answered', REST, 'RegulatoryScreen'],
  ['the company is missing', { ...OWNER, ...MONEY }, 'RegulatoryScreen CompanyAndTicker'],
  [
    'work and money are missing',
    { regulatory_status: 'BOTH', ...REST },
    'RegulatoryScreen FinanceScreen',
  ],
  [
    'nothing is missing',
    { regulatory_status: 'NONE', ...MONEY },
    'RegulatoryScreen FinanceScreen AccountAgreement',
  ],
  [
    'nothing is missing of an owner',
    { ...OWNER, ...COMPANY, ...MONEY },
    'RegulatoryScreen CompanyAndTicker FinanceScreen AccountAgreement',
  ],
  // All that the app asks for is there, so it begins where it can be corrected.
  ['more is asked for', { regulatory_status: 'NONE', ...MONEY, ...REST }, 'RegulatoryScreen'],
])('where %s, an application is taken up at the last of its pages', (_, answers, pages) => {
  const application = { required_data: [], ...answers } as unknown as InvestApplication;
  expect(stepsSoFar(application).join(' ')).toBe(pages);
});

test('only owners are asked for their company', () => {
  expect(stepAfter('RegulatoryScreen', OWNER)).toBe('CompanyAndTicker');
  expect(stepAfter('RegulatoryScreen', { regulatory_status: 'BOTH' })).toBe('FinanceScreen');
});
