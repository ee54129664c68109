import { LegalDocumentsList } from './LegalDocumentsList';
import { useLegalDocumentsMenuItems } from './useLegalDocumentsMenuItems';

export const TermsAndDisclosuresScreen = () => (
  <LegalDocumentsList documents={useLegalDocumentsMenuItems()} testID="terms-and-disclosures" />
);
