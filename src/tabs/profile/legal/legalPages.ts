import { config } from '@/core/settings/config';
import type { LegalDocItem } from './legalDocItems';

/** Items with a page of their own; the deposit agreement's depends on the customer's bank. */
export const LEGAL_PAGES: Partial<Record<LegalDocItem, string>> = {
  termsofservice: config.TAMLO_TERMS_OF_SERVICE,
  policyAndPrivacy: config.TAMLO_PRIVACY_POLICY,
  eSignAgreement: config.TAMLO_ESIGN_AGREEMENT,
  debitRewardsProgramTerms: config.VANTU_DEBIT_REWARDS_TERMS,
  creditReportAuthorization: config.VANTU_CONSUMER_REPORT_SSA_AUTHORIZATION,
  licenses: config.VANTU_LICENSE,
  ratesAndFees: config.VANTU_RATES_AND_FEES,
  loanDocuments: config.VANTU_LOAN_OFFER_TERMS_URL,
  creditBuilderDocuments: config.VANTU_CB_DEPOSIT_AGREEMENT,
  wirelessTerms: config.TAMLO_WIRELESS_TERMS,
};
