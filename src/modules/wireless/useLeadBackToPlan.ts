import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';

/**
 * For the first page after the purchase, below which the plan's own lies. A browser has never shown that one, and
 * would go back to the pages that sold the plan.
 */
export function useLeadBackToPlan() {
  const { goBack } = useNavigation();
  useBackPress(useIsFocused(), goBack);
}
