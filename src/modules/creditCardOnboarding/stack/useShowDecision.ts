import { CommonActions, useNavigation } from '@react-navigation/native';
import type { Decision } from '@/domain/creditCard/application/decisionRoutes';

/** What the routes of a flow's pages begin with. */
type Flow = 'CreditCardInAppOnboarding' | 'CreditCardOnboarding';

/** Opens the page of a decision. After a submit it stands alone, as what was sent can't be gone back to. */
export function useShowDecision(flow: Flow) {
  const navigation = useNavigation();
  return ({ page, isSubmitted }: Decision) => {
    const name = `${flow}${page}Screen`;
    navigation.dispatch(
      isSubmitted
        ? CommonActions.reset({ index: 0, routes: [{ name }] })
        : CommonActions.navigate(name),
    );
  };
}
