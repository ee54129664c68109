import { config } from '@/core/settings/config';
import { LegalDocumentsList } from './LegalDocumentsList';
import { toPageRows } from './toPageRows';
import './strings';

const PAGES = {
  tncCryptoDocsAgreement: config.VANTU_CRYPTO_AGREEMENT,
  tncCryptoDocsZeroHashAgreement: config.VANTU_ZEROHASH_AGREEMENT,
  tncCryptoDocsZeroHashDisclosures: config.VANTU_ZEROHASH_DISCLOSURES,
  tncCryptoDocsZeroHashPrivacyNotice: config.VANTU_ZEROHASH_PRIVACY_NOTICE,
};

export const CryptoDocumentsScreen = () => (
  <LegalDocumentsList documents={toPageRows(PAGES)} testID="crypto-documents" />
);
