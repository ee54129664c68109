import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { selectEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingUserDAAUrl } from '@/domain/bankingUser/useBankingUser';
import { useProfileNavigation } from '../useProfileNavigation';
import { type LegalDocItem, legalDocItemsOf } from './legalDocItems';
import './strings';

export type LegalDocument = {
  key: string;
  displayName: string;
  onPress: () => void;
};

export const TermsAndDisclosuresScreen = () => (
  <LegalDocumentsList documents={useLegalDocumentsMenuItems()} testID="terms-and-disclosures" />
);

/** Items with a page of their own; the deposit agreement's depends on the customer's bank. */
const LEGAL_PAGES: Partial<Record<LegalDocItem, string>> = {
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

/** The signed-in customer's terms and disclosures. */
function useLegalDocumentsMenuItems(): LegalDocument[] {
  const { navigate } = useProfileNavigation();
  const enrollments = useAppSelector(selectEnrollments);
  const depositAgreement = useBankingUserDAAUrl();
  const open = (item: LegalDocItem) => {
    if (item === 'investDocuments') return navigate('InvestDocuments');
    if (item === 'cryptoDocuments') return navigate('CryptoDocuments');
    openUrlInBrowser(item === 'depositAccountAgreement' ? depositAgreement : LEGAL_PAGES[item]);
  };
  return legalDocItemsOf(enrollments).map((key) => ({
    key,
    displayName: templateTs1(key),
    onPress: () => open(key),
  }));
}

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
  <ScrollLayout testID={testID}>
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
