import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { TRN_CODE } from '@/domain/transactions/trnCodes';
import { transactionWith } from '../transactionForTests';
import type { TransactionDetailValues } from './detailsBuilder';
import { getTransactionDetails } from './getTransactionDetails';

type Fields = Partial<BankingTransactionDetails>;

const { date } = transactionWith({});
const ACH = 'Bank transfer (ACH)';
const from = (description: string) => ({ is_debit: false, client_display: { description } });
const ana = { vantu_to_vantu_id: '1', counter_party_full_name: 'Ana López', note: 'Pizza' };

test.each<[string, Fields, TransactionDetailValues]>([
  [
    'a bank transfer that comes in',
    { source_type: 'ACH_TRANSFER', ...from('From From Here Inc'), hold: { end_date: 'soon' } },
    { from: 'From Here Inc', to: 'Debit', type: ACH, fundsAvailable: 'soon' },
  ],
  [
    'a bank transfer that reverses another',
    { source_type: 'ACH_TRANSFER', reverse_transaction_id: '', trace_id: '42' },
    { type: undefined, traceId: '42', postedDate: date },
  ],
  [
    'a direct deposit',
    { source_type: 'DIRECT_DEPOSIT', ...from('From Northwind') },
    { from: 'From Northwind', to: 'Debit', type: 'Direct deposit' },
  ],
  [
    'a paycheck from another bank',
    { source_type: 'RDFI_PAYCHECK', trn_code: TRN_CODE.DIRECT_DEPOSIT, ...from('Not this') },
    { from: 'Ledger text', type: 'Paycheck (ACH)' },
  ],
  [
    'a kind in lower case',
    { source_type: 'direct_deposit', trn_code: TRN_CODE.DIRECT_DEPOSIT },
    { from: 'Debit', to: 'Ledger text', type: ACH },
  ],
  [
    'a credit for a dispute, whatever its code',
    { loan_transaction_type: 'DISPUTE_CREDIT', trn_code: TRN_CODE.BILL },
    { type: 'Dispute credit' },
  ],
  ['the phone plan', { trn_code: TRN_CODE.PHONE_PLAN }, { from: 'Debit', type: 'Phone plan' }],
  [
    'shares, whose source has no page of its own',
    { source_type: 'INVEST_BUY', trn_code: TRN_CODE.INVEST_BUY },
    { type: 'Investment order' },
  ],
  ['a kind nobody knows', { source_type: 'constructor' }, { from: 'Debit', postedDate: date }],
  [
    'a purchase',
    { source_type: 'VIRTUAL_CARD', client_display: { title: 'Luma', description: 'Rogers, AR' } },
    { from: 'Debit', to: 'Luma', type: 'Virtual card' },
  ],
  [
    'a payment to a person',
    { source_type: 'VANTU_TO_VANTU', vantu_to_vantu_details: ana },
    { from: undefined, to: 'Ana López', for: 'Pizza', userTransactionDate: date },
  ],
  [
    'a payment from a person',
    { source_type: 'VANTU_TO_VANTU', vantu_to_vantu_details: ana, is_debit: false },
    { from: 'Ana López', to: undefined },
  ],
  [
    'a check that was returned',
    { source_type: 'CHECK_MOBILE_DEPOSIT' },
    { from: 'Debit', to: undefined },
  ],
  ['a push to a card unknown', { source_type: 'DEBIT_OCT_OUT' }, { from: 'Debit', to: undefined }],
  [
    'a push to a card of an unknown bank',
    {
      source_type: 'DEBIT_OCT_OUT',
      wallet_device_details: { network_name: 'Visa', last4: '4417' },
    },
    { to: 'Visa card ending in 4417' },
  ],
  [
    'a pull from a card',
    {
      source_type: 'DEBIT_AFT',
      debit_aft_source_details: { issuer: 'Ridgeway', network_name: 'Visa', last4: '4417' },
    },
    { from: 'Ridgeway card ending in 4417', to: 'Debit' },
  ],
  [
    'a cash advance without names',
    { source_type: 'CASH_ADVANCE_WITHDRAWAL' },
    { from: 'Cash advance', to: 'Debit', type: 'Cash advance deposit' },
  ],
  [
    'the payment of a cash advance',
    {
      source_type: 'CASH_ADVANCE_PAYMENT',
      cash_advance_details: {
        destination_account_display_name: 'Advance 2',
        transaction_type_display: 'Autopay',
      },
    },
    { from: 'Debit', to: 'Advance 2', type: 'Autopay' },
  ],
])('the details of %s', (_name, fields, expected) => {
  const values = getTransactionDetails(transactionWith(fields));
  for (const [name, value] of Object.entries(expected)) {
    expect([name, values[name as keyof TransactionDetailValues]]).toEqual([name, value]);
  }
});

// Their texts are found by keys that the check of the string tables can't see.
test.each(
  `CHECK TAMLO BARCODE_CASH_WITHDRAWAL BARCODE_CASH_DEPOSIT POCKET_TRANSFER SAVINGS_BACKUP
  PAY_AUTOSAVE CRYPTOCURRENCY_SELL MAIL_A_CHECK_FEE PROMOTION GROVANE_CASH PARTNER_NON_TIP
  PARTNER_TIP PARTNER_INCENTIVE PARTNER_EARNINGS_ADJUSTMENT PARTNER_TIP_REIMBURSEMENT
  PARTNER_ADJUSTMENT PARTNER_HEALTHCARE_SUBSIDY LOAN_REPAYMENT_ACH LOAN_PURCHASE_REFUND
  LOAN_PAYOUT_CHECK`.split(/\s+/),
)('%s has a name', (source_type) => {
  expect(getTransactionDetails(transactionWith({ source_type })).type).toBeTruthy();
});

test.each(['019', '022', '300', '330', '340', '450', '810'])(
  'code %s alone tells the kind',
  (trn_code) => {
    const transaction = transactionWith({ trn_code, source_type: undefined });
    expect(getTransactionDetails(transaction).type).toBeTruthy();
  },
);
