import { type StaticScreenProps, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useLayoutEffect } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { isPaidInFull } from '@/domain/loans/loanRules';
import { LoanActivity } from '../activity/LoanActivity';
import { LoanAutopayStatusWidget } from '../autopay/LoanAutopayStatusWidget';
import { LoansBalance } from '../card/LoansBalance';
import { LoadedLoan } from '../LoadedLoan';
import { LoanTerms } from '../LoanTerms';
import { LoanName } from '../name/LoanName';
import type { LoanDetailRoutes } from '../routes';
import { useLoan } from '../useLoan';
import { LoanDetailBulletin } from './LoanDetailBulletin';

type Props = StaticScreenProps<LoanDetailRoutes['LoanDetails']>;
type Navigation = NativeStackNavigationProp<LoanDetailRoutes, 'LoanDetails'>;

/** One purchase that is paid back in parts: what comes next, what was, and what was agreed on. */
export function LoanDetailsScreen({ route }: Props) {
  const navigation = useNavigation<Navigation>();
  const { pocketId } = route.params;
  const { loan, query } = useLoan(pocketId);
  const title = loan?.name ?? ' ';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useRepaymentFromLink(route.params);
  return (
    <LoadedLoan pocketId={pocketId} testID="loan-details">
      {(known) => (
        <ScrollLayout enableRefresh onRefresh={query.refetch} product="Loans" testID="loan-details">
          {isPaidInFull(known) ? (
            <LoanCompletedDetailsContent loan={known} />
          ) : (
            <OpenLoan loan={known} />
          )}
        </ScrollLayout>
      )}
    </LoadedLoan>
  );
}

const OpenLoan = ({ loan }: { loan: LoanPocket }) => (
  <>
    <LoanDetailBulletin loan={loan} />
    <LoansBalance loans={[loan]} hostScreen="LoanDetails" />
    {loan.pos_loan_terms?.is_canceled ? null : <LoanAutopayStatusWidget loan={loan} />}
    <LoanActivity loan={loan} />
    <LoanTerms loan={loan} />
    <LoanName loan={loan} />
  </>
);

const LoanCompletedDetailsContent = ({ loan }: { loan: LoanPocket }) => (
  <>
    <LoanDetailBulletin loan={loan} />
    <LoanTerms loan={loan} />
    <LoanActivity loan={loan} />
  </>
);

/** A link that asks for a payment opens the way to it once, not each time the customer comes back. */
function useRepaymentFromLink({ pocketId, triggerRepaymentSheet }: Props['route']['params']) {
  const navigation = useNavigation<Navigation>();
  const { loan } = useLoan(pocketId);
  const arePaymentsOff = useBooleanFlag('money-movement-ui-features-disabled') === true;
  const isPayable = loan !== undefined && !isPaidInFull(loan) && !arePaymentsOff;
  useFocusEffect(
    useCallback(() => {
      if (!triggerRepaymentSheet || !isPayable) return;
      navigation.setParams({ triggerRepaymentSheet: undefined });
      navigation.navigate('LoanRepaymentScreen', { pocketId, hostScreen: 'LoanDetails' });
    }, [navigation, pocketId, triggerRepaymentSheet, isPayable]),
  );
}
