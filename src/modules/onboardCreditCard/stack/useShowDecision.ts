import { CommonActions, useNavigation } from '@react-navigation/native';
import type { Decision } from '@/domain/creditCard/application/decisionRoutes';

/** By its name, with which its pages' routes begin. */
export type StackName = 'CreditCardInAppOnboarding' | 'CreditCardOnboarding';

/** Opens the page of a decision. After a submit it stands alone, as what was sent can't be gone back to. */
export function useShowDecision(stack: StackName) {
  const navigation = useNavigation();
  return ({ page, isSubmitted }: Decision) => {
    const name = `${stack}${page}Screen`;
    navigation.dispatch(
      isSubmitted
        ? CommonActions.reset({ index: 0, routes: [{ name }] })
        : CommonActions.navigate(name),
    );
  };
}
