import { useNavigationState } from '@react-navigation/native';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';

/** Below the first question lies a code that was used. */
export const useStayInFlow = () =>
  useDisableBackNavigation(useNavigationState(({ index }) => index === 0));
