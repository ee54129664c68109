import { StackActions, useNavigation } from '@react-navigation/native';
import { ConnectingPage } from '@/components/ConnectingPage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectCreditBuilderId,
  useGetCreditBuilderApplicationQuery,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import { usePlaidScreen } from '../usePlaidScreen';
import '../strings';

/** Links a bank that is to pay the credit builder, and goes on with it. */
export function PlaidForCreditBuilderScreen() {
  const navigation = useNavigation();
  const userId = useAppSelector(selectUserId);
  // Whoever comes back here from their bank's own pages has loaded the app anew.
  const { isLoading } = useGetCreditBuilderApplicationQuery({ userId });
  const applicationId = useAppSelector(selectCreditBuilderId) ?? '';
  usePlaidScreen(
    { action: 'LINK' },
    {
      isLoading,
      onboardingContexts: { userId, applicationId },
      goOn: (paymentAccountId) =>
        navigation.dispatch(
          StackActions.popTo('CreditBuilderPaymentReviewV4', { paymentAccountId }, { merge: true }),
        ),
    },
  );
  return (
    <ConnectingPage label={templateTs1('plaidScreenLoading')} testID="plaid-for-credit-builder" />
  );
}
