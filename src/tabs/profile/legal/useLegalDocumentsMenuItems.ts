import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { useBankingUserDAAUrl } from '@/core/bankingUser/useBankingUser';
import { selectEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useProfileNavigation } from '../useProfileNavigation';
import type { LegalDocument } from './LegalDocumentsScreens';
import { type LegalDocItem, legalDocItemsOf } from './legalDocItems';
import './strings';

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
