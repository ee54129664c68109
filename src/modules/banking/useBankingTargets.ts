import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { hasRoute } from '@/core/navigation/hasRoute';
import type { BankingTargets } from './routes';

/** The way on from the banking screen, as far as the app has it. */
export function useBankingTargets() {
  const navigation = useNavigation<NavigationProp<BankingTargets>>();
  return {
    has: (stack: keyof BankingTargets, screen?: string) => hasRoute(navigation, stack, screen),
    navigate: navigation.navigate,
  };
}
