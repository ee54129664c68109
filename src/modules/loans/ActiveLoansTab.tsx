import { useNavigation } from '@react-navigation/native';
import { UnspentLoanBulletins } from '@/components/posLoan/inStore/UnspentLoanBulletins';
import { LayoutTabBarPaddingBox } from '@/components/tabBar';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getIsLoanPaused, LOANS_TAB_MAX_LOAN_DISPLAY } from '@/domain/loans/loanRules';
import { LoansBalance } from './card/LoansBalance';
import { LoanActiveEmptyState } from './LoanActiveEmptyState';
import { LoanPocketList } from './LoanPocketList';
import { LoansBulletin } from './LoansBulletin';
import { LoansTaskCarousel } from './LoansTaskCarousel';
import { LoanTerms } from './LoanTerms';
import { useLoans } from './useLoans';
import './strings';

/** The loans that are yet to pay at a till, that are being paid back, or argued about. */
export const ActiveLoansTab = () => (
  <>
    <UnspentLoanBulletins />
    <OpenLoans />
  </>
);

function OpenLoans() {
  const { activeLoans, openLoans } = useLoans();
  const { navigate } = useNavigation();
  const arePaymentsOff = useBooleanFlag('money-movement-ui-features-disabled') === true;
  if (openLoans.length === 0) return <LoanActiveEmptyState />;
  const [onlyLoan] = openLoans.length === 1 ? openLoans : [];
  return (
    <>
      <LoansTaskCarousel />
      <LoansBulletin
        pausedLoans={activeLoans.filter(getIsLoanPaused)}
        loanPaymentsEnabled={!arePaymentsOff}
      />
      <LoansBalance loans={activeLoans} hostScreen="LoansTab" />
      <LoanPocketList
        title={templateTs1('loansListTitle')}
        loans={openLoans}
        sortLoansBy="next_due_date"
        displayMax={LOANS_TAB_MAX_LOAN_DISPLAY}
        onShowAll={() =>
          navigate('LoanDetail', { screen: 'AllLoans', params: { showActiveLoans: true } })
        }
        onCellPress={(pocketId) =>
          navigate('LoanDetail', { screen: 'LoanDetails', params: { pocketId } })
        }
        onPayPress={
          arePaymentsOff
            ? undefined
            : (pocketId) =>
                navigate('LoanDetail', {
                  screen: 'LoanRepaymentScreen',
                  params: { pocketId, hostScreen: 'LoansTab' },
                })
        }
      />
      {onlyLoan ? <LoanTerms loan={onlyLoan} /> : null}
      <LayoutTabBarPaddingBox />
    </>
  );
}
