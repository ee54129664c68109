import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import type { Decision } from '@/domain/creditCard/application/decisionRoutes';

/** What the routes of a flow's pages begin with. */
type Flow = 'CreditCardInAppOnboarding' | 'CreditCardOnboarding';

/** Opens the page of a decision. After a submit it stands alone, as what was sent can't be gone back to. */
export function useShowDecision(flow: Flow) {
  const navigation = useNavigation();
  return ({ page, isSubmitted }: Decision) => {
    const name = `${flow}${page}Screen`;
    const standsAlone = navigation.getState()?.index === 0;
    if (!isSubmitted) navigation.dispatch(CommonActions.navigate(name));
    // A reset would count as a step back from a page that has none.
    else if (standsAlone) navigation.dispatch(StackActions.replace(name));
    else navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  };
}
