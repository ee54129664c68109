import { useHeaderHeight } from '@react-navigation/elements';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLegalDocumentsMenuItems } from './useLegalDocumentsMenuItems';
import './strings';

export type LegalDocument = {
  key: string;
  displayName: string;
  onPress: () => void;
};

export const TermsAndDisclosuresScreen = () => (
  <LegalDocumentsList documents={useLegalDocumentsMenuItems()} testID="terms-and-disclosures" />
);

const CRYPTO_PAGES = {
  tncCryptoDocsAgreement: config.VANTU_CRYPTO_AGREEMENT,
  tncCryptoDocsZeroHashAgreement: config.VANTU_ZEROHASH_AGREEMENT,
  tncCryptoDocsZeroHashDisclosures: config.VANTU_ZEROHASH_DISCLOSURES,
  tncCryptoDocsZeroHashPrivacyNotice: config.VANTU_ZEROHASH_PRIVACY_NOTICE,
};

export const CryptoDocumentsScreen = () => (
  <LegalDocumentsList documents={toPageRows(CRYPTO_PAGES)} testID="crypto-documents" />
);

const INVEST_PAGES = {
  tncInvestDocsAgreement: config.VANTU_INVEST_AGREEMENT,
  tncInvestDocsDriveWealthAgreement: config.VANTU_DRIVEWEALTH_AGREEMENT,
  tncInvestDocsCustomerRelationshipSummary: config.VANTU_CUSTOMER_RELATIONSHIP_SUMMARY,
  tncInvestDocsDriveWealthRiskDisclosures: config.VANTU_DRIVEWEALTH_RISK_DISCLOSURES,
};

export const InvestDocumentsScreen = () => (
  <LegalDocumentsList documents={toPageRows(INVEST_PAGES)} testID="invest-documents" />
);

interface LegalDocumentsListProps {
  documents: LegalDocument[];
  testID: string;
}

const LegalDocumentsList = ({ documents, testID }: LegalDocumentsListProps) => (
  <ScrollLayout headerHeight={useHeaderHeight()} testID={testID}>
    <Card marginVertical="m">
      {documents.map((document, index) =>
        renderLegalDocumentsItem({ ...document, showBorder: index < documents.length - 1 }),
      )}
    </Card>
  </ScrollLayout>
);

/** A row for each page, by the key of its name. */
const toPageRows = (pages: Record<string, string>): LegalDocument[] =>
  Object.entries(pages).map(([key, url]) => ({
    key,
    displayName: templateTs1(key) ?? key,
    onPress: () => openUrlInBrowser(url),
  }));

type Row = LegalDocument & { showBorder: boolean };

const renderLegalDocumentsItem = ({ key, displayName, onPress, showBorder }: Row) => (
  <SmallCell
    key={key}
    leftColumnPrimaryLabel={displayName}
    multilinePrimaryLabel
    onPress={onPress}
    analytics={['LegalDocument', { document: key }]}
    borderBottom={showBorder}
    testID={`${key}-cell`}
  />
);
