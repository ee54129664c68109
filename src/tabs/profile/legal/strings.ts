import { addStrings } from '@/core/strings/stringTable';

addStrings({
  legalDocumentsTitle: 'Legal documents',
  termsofservice: 'Terms of service',
  policyAndPrivacy: 'Privacy policy',
  eSignAgreement: 'E-sign agreement',
  debitRewardsProgramTerms: 'Debit rewards terms',
  depositAccountAgreement: 'Deposit account agreement',
  creditReportAuthorization: 'Credit report authorization',
  licenses: 'Licenses',
  ratesAndFees: 'Rates and fees',
  investDocuments: 'Invest agreements',
  cryptoDocuments: 'Crypto agreements',
  loanDocuments: 'Loan terms',
  creditBuilderDocuments: 'Credit builder agreement',
  wirelessTerms: 'Phone plan terms',

  tncCryptoDocsAgreement: 'Crypto agreement',
  tncCryptoDocsZeroHashAgreement: 'Zero Hash user agreement',
  tncCryptoDocsZeroHashDisclosures: 'Zero Hash disclosures',
  tncCryptoDocsZeroHashPrivacyNotice: 'Zero Hash privacy notice',
  tncInvestDocsAgreement: 'Invest agreement',
  tncInvestDocsDriveWealthAgreement: 'DriveWealth customer agreement',
  tncInvestDocsCustomerRelationshipSummary: 'Customer relationship summary',
  tncInvestDocsDriveWealthRiskDisclosures: 'DriveWealth risk disclosures',
});
