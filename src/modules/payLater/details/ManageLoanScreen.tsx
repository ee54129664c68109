/*
 * Shows how a loan is repaid and lets the customer reach its autopay settings. The loan is read by
 * the id in the route, and LoadedLoan hands it to the progress header, the autopay widget and the
 * purchase terms. The widget gets plain values instead of the loan, so the rules on what it may
 * tell are applied here.
 */
import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoanProgressRing } from '@/components/productCards/LoanProgressRing';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import {
  getLoanDueDateWithYear,
  getLoanName,
  getLoanStatusLabel,
} from '@/domain/payLater/loanTexts';
import {
  getIsLoanPending,
  getLoanProgressPercentage,
  shouldShowAutopayPaymentMethod,
} from '@/domain/payLater/payLaterRules';
import { ManageAutopayWidget } from '../autopay/ManageAutopayWidget';
import type { PayLaterRoutes } from '../routes';
import { LoadedLoan } from './LoadedLoan';
import { PurchaseTerms } from './PurchaseTerms';
import { useGetLoanById } from './useGetLoanById';

type Props = { route: RouteProp<PayLaterRoutes, 'ManageLoan'> };

/** How a loan is paid, and on which terms. */
export function ManageLoanScreen({ route }: Props) {
  const query = useGetLoanById(route.params.loanId);
  // The autopay flag must be exactly true, so an unknown one counts as off. The name of the
  // payment method is passed only where shouldShowAutopayPaymentMethod allows it, and may still be
  // missing if the loan has no autopay details. A pending loan gets no next payment date, even if
  // one could be worked out.
  return (
    <ScrollLayout
      withoutGutter
      product="Loans"
      enableRefresh
      onRefresh={query.getLoanById}
      testID="manage-loan-screen"
    >
      <LoadedLoan query={query}>
        {(loan) => (
          <>
            <LoanProgress loan={loan} />
            <ManageAutopayWidget
              loanId={loan.loan_id}
              autopayEnabled={loan.autopay_enabled === true}
              autopayDisplayName={
                shouldShowAutopayPaymentMethod(loan)
                  ? loan.autopay_details?.display_name
                  : undefined
              }
              nextPaymentDue={getIsLoanPending(loan) ? undefined : getLoanDueDateWithYear(loan)}
            />
            <PurchaseTerms loan={loan} />
          </>
        )}
      </LoadedLoan>
    </ScrollLayout>
  );
}

/**
 * The text takes all the width that the ring leaves, so a long loan name wraps instead of pushing
 * the ring out.
 */
const LoanProgress = ({ loan }: { loan: PayLaterLoan }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="m"
    marginTop="s"
    marginBottom="l"
    paddingHorizontal="s"
  >
    <Box flex={1}>
      <Text variant="title-m-bold" accessibilityRole="header">
        {getLoanName(loan)}
      </Text>
      <Text variant="title-xs-regular" color="contentSecondary">
        {getLoanStatusLabel(loan)}
      </Text>
    </Box>
    <LoanProgressRing progress={getLoanProgressPercentage(loan.progress_percentage)} />
  </Box>
);
