/*
 * Shows a finished loan, read by the id in the route. LoadedLoan stands between the query and the
 * content, so the header, bulletin, terms and timeline are drawn from one and the same loan.
 * Nothing here opens a pay sheet, and the bulletin gets no pay handler.
 */
import type { RouteProp } from '@react-navigation/native';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getLoanName, getLoanStatusLabel } from '@/domain/payLater/loanTexts';
import { PayLaterBulletin } from '../bulletins/PayLaterBulletin';
import type { PayLaterRoutes } from '../routes';
import { LoadedLoan } from './LoadedLoan';
import { LoanActivityTimeline } from './LoanActivityTimeline';
import { PurchaseTerms } from './PurchaseTerms';
import { useGetLoanById } from './useGetLoanById';

type Props = { route: RouteProp<PayLaterRoutes, 'CompletedLoanDetails'> };

/** A loan on which nothing is left to pay. */
export function CompletedLoanDetailsScreen({ route }: Props) {
  // The layout's pull to refresh calls getLoanById of this same query, so what it reads reaches
  // all the parts below.
  const query = useGetLoanById(route.params.loanId);
  return (
    <ScrollLayout
      withoutGutter
      product="Loans"
      enableRefresh
      onRefresh={query.getLoanById}
      testID="completed-loan-details-screen"
    >
      <LoadedLoan query={query}>
        {(loan) => (
          <>
            <CopyHeader
              title={getLoanName(loan)}
              subtitle={getLoanStatusLabel(loan)}
              testID="completed-loan-details"
            />
            <PayLaterBulletin loan={loan} />
            <PurchaseTerms loan={loan} />
            <LoanActivityTimeline loan={loan} />
          </>
        )}
      </LoadedLoan>
    </ScrollLayout>
  );
}
