/*
 * Hands out functions that open a loan's details, autopay settings or repayment, or undefined for
 * a screen that is not registered. Callers check for undefined before offering the way.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { hasRoute } from '@/core/navigation/hasRoute';
import type { LoanTargets } from './routes';

/** The way on to one loan, each absent as long as the app lacks the screen. */
export function useLoanTargets() {
  const navigation = useNavigation<NavigationProp<LoanTargets>>();
  // All three screens are looked for inside the same LoanDetail stack, the one that the functions
  // below navigate to. The check runs anew on each render.
  const has = (screen: string) => hasRoute(navigation, 'LoanDetail', screen);
  return {
    openDetails: has('LoanDetails')
      ? (pocketId: string) =>
          navigation.navigate('LoanDetail', { screen: 'LoanDetails', params: { pocketId } })
      : undefined,
    openAutopaySettings: has('LoanAutopaySettings')
      ? (pocketId: string) =>
          navigation.navigate('LoanDetail', { screen: 'LoanAutopaySettings', params: { pocketId } })
      : undefined,
    openRepayment: has('LoanRepaymentScreen')
      ? (pocketId: string) =>
          navigation.navigate('LoanDetail', {
            screen: 'LoanRepaymentScreen',
            params: { pocketId, hostScreen: 'LoansTab' },
          })
      : undefined,
  };
}
