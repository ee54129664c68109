import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { useBankingUserDAAUrl } from '@/core/bankingUser/useBankingUserDAAUrl';
import { selectEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import type { LegalDocItem } from './legalDocItems';
import { legalDocItemsOf } from './legalDocItemsOf';
import { LEGAL_PAGES } from './legalPages';
import type { LegalDocument } from './renderLegalDocumentsItem';
import './strings';

/** The signed-in customer's terms and disclosures. */
export function useLegalDocumentsMenuItems(): LegalDocument[] {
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
