import { leaveScreen } from '@/core/header/leaveScreen';
import { useSavePocketNavigation } from './useSavePocketNavigation';

/** Leaves all screens of a pocket, for whoever has it no longer. */
export function useLeavePocket() {
  const navigation = useSavePocketNavigation();
  return () => leaveScreen(navigation, 'go-to-parent');
}
