import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LoanActiveEmptyState } from '../LoanActiveEmptyState';
import { LoanPocketList } from '../LoanPocketList';
import { LoansPage } from '../LoansPage';
import type { LoanDetailRoutes } from '../routes';
import { useLoans } from '../useLoans';
import '../strings';

type Props = StaticScreenProps<LoanDetailRoutes['AllLoans']>;

/** Each loan that is being paid back, or each that is paid off. */
export function AllLoansScreen({ route }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<LoanDetailRoutes>>();
  const { showActiveLoans } = route.params;
  const { openLoans, completedLoans } = useLoans();
  const arePaymentsOff = useBooleanFlag('money-movement-ui-features-disabled') === true;
  const title = templateTs1(showActiveLoans ? 'loansTabActive' : 'posLoanPaidInFull');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return (
    <ScrollLayout withoutGutter testID="all-loans">
      <LoansPage>
        {showActiveLoans && openLoans.length === 0 ? <LoanActiveEmptyState /> : null}
        <LoanPocketList
          loans={showActiveLoans ? openLoans : completedLoans}
          sortLoansBy={showActiveLoans ? 'oldest_overdue_payment_date' : undefined}
          onCellPress={(pocketId) => navigation.navigate('LoanDetails', { pocketId })}
          onPayPress={
            showActiveLoans && !arePaymentsOff
              ? (pocketId) =>
                  navigation.navigate('LoanRepaymentScreen', { pocketId, hostScreen: 'LoansTab' })
              : undefined
          }
        />
      </LoansPage>
    </ScrollLayout>
  );
}
