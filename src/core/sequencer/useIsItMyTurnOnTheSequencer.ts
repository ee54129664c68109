import { useNavigationState } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import type { SequencedScreen, UIModule } from './uiModuleSequence';
import { selectActiveModule } from './uiSequencerSlice';

/**
 * Whether a module may show itself now: the customer looks at the screen, or at one of the further
 * routes, and no module before it is waiting for its turn.
 */
export function useIsItMyTurnOnTheSequencer(
  module: UIModule,
  screen: SequencedScreen,
  furtherRoutes: string[] = [],
): boolean {
  const focusedRoute = useNavigationState(({ routes, index }) => routes[index]?.name);
  const activeModule = useAppSelector(selectActiveModule(screen));
  const isInView = [screen, ...furtherRoutes].some((route) => route === focusedRoute);
  return isInView && (activeModule === undefined || activeModule === module);
}

export const useIsItMyTurnOnBalanceSequencer = (module: UIModule, furtherRoutes?: string[]) =>
  useIsItMyTurnOnTheSequencer(module, 'Balance', furtherRoutes);

export const useIsItMyTurnOnWalletSequencer = (module: UIModule, furtherRoutes?: string[]) =>
  useIsItMyTurnOnTheSequencer(module, 'WalletLanding', furtherRoutes);

export const useIsItMyTurnOnDiscoverSequencer = (module: UIModule, furtherRoutes?: string[]) =>
  useIsItMyTurnOnTheSequencer(module, 'Discover', furtherRoutes);
