import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import type { Decision } from '@/domain/creditCard/application/decisionRoutes';

/** By its name, with which its pages' routes begin. */
export type ApplicationStack = 'CreditCardInAppOnboarding' | 'CreditCardOnboarding';

/** Opens the page of a decision. After a submit it stands alone, as what was sent can't be gone back to. */
export function useShowDecision(stack: ApplicationStack) {
  const navigation = useNavigation();
  return ({ page, isSubmitted }: Decision) => {
    const name = `${stack}${page}Screen`;
    const standsAlone = navigation.getState()?.index === 0;
    if (!isSubmitted) navigation.dispatch(CommonActions.navigate(name));
    // A reset would count as a step back from a page that has none.
    else if (standsAlone) navigation.dispatch(StackActions.replace(name));
    else navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  };
}
