/*
 * Shows a loan in repayment and holds the pay sheet that its content opens. Two route params act
 * as one-time signals: one opens the sheet on arrival, the other plays the success experience
 * after a payment. Each is reset once it was handled, while loanId stays in the route and keeps
 * feeding the query, the header buttons and the sheet.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { PaySheet } from '../payment/PaySheet';
import { useOnSuccessfulPaymentEffect } from '../payment/useOnSuccessfulPaymentEffect';
import type { PayLaterRoutes } from '../routes';
import { InProgressLoanDetails } from './InProgressLoanDetails';
import { LoanNavButtons } from './LoanNavButtons';
import { useGetLoanById } from './useGetLoanById';
import { useOpenSheetOnce } from './useOpenSheetOnce';
import { usePaySheetHandler } from './usePaySheetHandler';

type Props = { route: RouteProp<PayLaterRoutes, 'InProgressLoanDetails'> };
type Navigation = NativeStackNavigationProp<PayLaterRoutes, 'InProgressLoanDetails'>;

/** A loan that is being paid back. */
export function InProgressLoanDetailsScreen({ route }: Props) {
  const navigation = useNavigation<Navigation>();
  const { loanId, triggerRepaymentSheet, showLoanPaymentSuccessExperience = false } = route.params;
  const query = useGetLoanById(loanId);
  // A layout effect runs before the screen is painted, so the header doesn't first appear without
  // its buttons. It runs again only when the navigation object or the loan changes.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <LoanNavButtons loanId={loanId} origin="PAY_LATER_LOAN_DETAILS_SCREEN" />,
    });
  }, [navigation, loanId]);

  const { paySheetRef, openPaySheet } = usePaySheetHandler();
  // Only an explicit true opens the sheet; a route without the param leaves it closed.
  useOpenSheetOnce(triggerRepaymentSheet === true, () => {
    openPaySheet();
    payLaterLogger.info(
      'Pay Later Core - Info - Repayment sheet triggered in In Progress Loan Details Screen',
    );
    // setParams merges into the present params, so this clears the signal and keeps loanId. Left
    // at true, it would ask for the sheet again when the screen is mounted anew with the same
    // params.
    navigation.setParams({ triggerRepaymentSheet: undefined });
  });
  useOnSuccessfulPaymentEffect({
    show: showLoanPaymentSuccessExperience,
    showToast: true,
    loanId,
    onComplete: () => {
      payLaterLogger.info(
        'Pay Later Core - Success - Successful payment in In Progress Loan Details Screen',
      );
      // Takes the signal back for the same reason, so that one payment isn't celebrated twice.
      navigation.setParams({ showLoanPaymentSuccessExperience: false });
    },
  });
  return (
    <ScrollLayout
      withoutGutter
      product="Loans"
      enableRefresh
      onRefresh={query.getLoanById}
      testID="in-progress-loan-details-screen"
    >
      <InProgressLoanDetails query={query} onPayPress={openPaySheet} />
      <PaySheet actionSheetRef={paySheetRef} loanId={loanId} />
    </ScrollLayout>
  );
}
