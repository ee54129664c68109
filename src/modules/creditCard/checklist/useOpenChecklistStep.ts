import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useAddCreditCardToWallet } from '@/components/cardTracker/creditCard/useAddCreditCardToWallet';
import { hasRoute } from '@/core/navigation/hasRoute';
import { canAddCreditCardToWallet } from '@/platform/deviceWallet/addCreditCardToWallet';
import { findChecklistStep } from './knownSteps';

/** Gives what a press on a step does, if it is done in the app. */
export function useOpenChecklistStep() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const addToWallet = useAddCreditCardToWallet();
  return (action: string): (() => void) | undefined => {
    if (action === 'ADD_TO_WALLET') {
      return canAddCreditCardToWallet() ? () => void addToWallet() : undefined;
    }
    const target = findChecklistStep(action)?.target;
    if (!target || !hasRoute(navigation, target.stack, target.screen)) return undefined;
    const { stack, ...place } = target;
    return () => navigation.navigate(stack, place);
  };
}
