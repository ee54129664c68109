import { config } from '@/core/settings/config';
import { LegalDocumentsList } from './LegalDocumentsList';
import { toPageRows } from './toPageRows';
import './strings';

const PAGES = {
  tncInvestDocsAgreement: config.VANTU_INVEST_AGREEMENT,
  tncInvestDocsDriveWealthAgreement: config.VANTU_DRIVEWEALTH_AGREEMENT,
  tncInvestDocsCustomerRelationshipSummary: config.VANTU_CUSTOMER_RELATIONSHIP_SUMMARY,
  tncInvestDocsDriveWealthRiskDisclosures: config.VANTU_DRIVEWEALTH_RISK_DISCLOSURES,
};

export const InvestDocumentsScreen = () => (
  <LegalDocumentsList documents={toPageRows(PAGES)} testID="invest-documents" />
);
