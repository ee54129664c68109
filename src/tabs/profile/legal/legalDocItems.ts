import type { EnrollmentKey, Enrollments } from '@/core/enrollments/Enrollments';
import { CHECKING, isEnrollmentsListOn } from '@/core/enrollments/enrollmentRules';

export type LegalDocItem =
  | 'termsofservice'
  | 'policyAndPrivacy'
  | 'eSignAgreement'
  | 'debitRewardsProgramTerms'
  | 'depositAccountAgreement'
  | 'creditReportAuthorization'
  | 'licenses'
  | 'ratesAndFees'
  | 'investDocuments'
  | 'cryptoDocuments'
  | 'loanDocuments'
  | 'creditBuilderDocuments'
  | 'wirelessTerms';

export const LEGAL_DOC_ITEMS_GLOBAL: LegalDocItem[] = [
  'termsofservice',
  'policyAndPrivacy',
  'eSignAgreement',
  'debitRewardsProgramTerms',
];
export const LEGAL_DOC_ITEMS_BANKING: LegalDocItem[] = [
  'depositAccountAgreement',
  'creditReportAuthorization',
  'licenses',
  'ratesAndFees',
];
export const LEGAL_DOC_ITEMS_CREDIT_CARD: LegalDocItem[] = [
  'licenses',
  'creditReportAuthorization',
];
export const LEGAL_DOC_ITEMS_WALLET: LegalDocItem[] = [];
export const LEGAL_DOC_ITEMS_INVEST: LegalDocItem[] = ['investDocuments'];
export const LEGAL_DOC_ITEMS_CRYPTO: LegalDocItem[] = ['cryptoDocuments'];
export const LEGAL_DOC_ITEMS_PAY_LATER: LegalDocItem[] = [];
export const LEGAL_DOC_ITEMS_LOANS: LegalDocItem[] = ['licenses', 'loanDocuments'];
export const LEGAL_DOC_ITEMS_CREDIT_SCORE: LegalDocItem[] = ['creditReportAuthorization'];
export const LEGAL_DOC_ITEMS_CREDIT_BUILDER: LegalDocItem[] = [
  'creditReportAuthorization',
  'licenses',
  'creditBuilderDocuments',
];
export const LEGAL_DOC_ITEMS_WIRELESS: LegalDocItem[] = ['wirelessTerms'];

const ITEMS_BY_PRODUCT: [EnrollmentKey[], LegalDocItem[]][] = [
  [CHECKING, LEGAL_DOC_ITEMS_BANKING],
  [['vantu_credit_card'], LEGAL_DOC_ITEMS_CREDIT_CARD],
  [['vantu_wallet'], LEGAL_DOC_ITEMS_WALLET],
  [['vantu_invest'], LEGAL_DOC_ITEMS_INVEST],
  [['vantu_crypto'], LEGAL_DOC_ITEMS_CRYPTO],
  [['vantu_partner_pos_loan'], LEGAL_DOC_ITEMS_PAY_LATER],
  [['vantu_pos_loan'], LEGAL_DOC_ITEMS_LOANS],
  [['vantu_credit_insights'], LEGAL_DOC_ITEMS_CREDIT_SCORE],
  [['vantu_credit_builder'], LEGAL_DOC_ITEMS_CREDIT_BUILDER],
  [['tamlo_wireless'], LEGAL_DOC_ITEMS_WIRELESS],
];

/** What everyone agreed to, then what comes with the products the customer holds; each item once. */
export function legalDocItemsOf(enrollments?: Enrollments): LegalDocItem[] {
  const ofProducts = ITEMS_BY_PRODUCT.filter(([keys]) => isEnrollmentsListOn(keys, enrollments));
  return [...new Set([LEGAL_DOC_ITEMS_GLOBAL, ...ofProducts.map(([, items]) => items)].flat())];
}
