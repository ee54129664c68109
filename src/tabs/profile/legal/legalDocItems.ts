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
