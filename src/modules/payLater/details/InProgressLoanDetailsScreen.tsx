import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { useOnSuccessfulPaymentEffect } from '../payment/useOnSuccessfulPaymentEffect';
import type { PayLaterRoutes } from '../routes';
import { InProgressLoanDetails } from './InProgressLoanDetails';
import { useGetLoanById } from './useGetLoanById';
import './strings';

type Props = { route: RouteProp<PayLaterRoutes, 'InProgressLoanDetails'> };
type Navigation = NativeStackNavigationProp<PayLaterRoutes, 'InProgressLoanDetails'>;

/** A loan that is being paid back. */
export function InProgressLoanDetailsScreen({ route }: Props) {
  const navigation = useNavigation<Navigation>();
  const { loanId, triggerRepaymentSheet, showLoanPaymentSuccessExperience = false } = route.params;
  const query = useGetLoanById(loanId);
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <ManageLoanNavButton loanId={loanId} /> });
  }, [navigation, loanId]);

  useOnSuccessfulPaymentEffect({
    show: showLoanPaymentSuccessExperience,
    showToast: true,
    onComplete: () => {
      payLaterLogger.info(
        'Pay Later Core - Success - Successful payment in In Progress Loan Details Screen',
      );
      navigation.setParams({ showLoanPaymentSuccessExperience: false });
    },
  });
  return (
    <ScrollLayout
      withoutGutter
      headerHeight={HEADER_HEIGHT}
      product="Loans"
      enableRefresh
      onRefresh={query.getLoanById}
      testID="in-progress-loan-details-screen"
    >
      <InProgressLoanDetails
        loanId={loanId}
        query={query}
        triggerRepaymentSheet={triggerRepaymentSheet}
        onRepaymentSheetTriggered={() => {
          payLaterLogger.info(
            'Pay Later Core - Info - Repayment sheet triggered in In Progress Loan Details Screen',
          );
          navigation.setParams({ triggerRepaymentSheet: undefined });
        }}
      />
    </ScrollLayout>
  );
}

function ManageLoanNavButton({ loanId }: { loanId: string }) {
  const open = useOpenRoute('PayLater', { screen: 'ManageLoan', params: { loanId } });
  return (
    <NavigationHeaderAction
      icon="GenericSettings"
      accessibilityLabel={templateTs1('loanSettings')}
      onPress={open}
      analytics={['ManageLoanNavButton']}
      testID="manage-nav-button"
    />
  );
}
