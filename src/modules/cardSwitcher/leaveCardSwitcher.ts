import { type HeaderNavigation, leaveScreen } from '@/core/header/leaveScreen';
import { HOME_LANDING, type LandingNavigation, landOn } from '@/core/navigation/landOn';

/** A card that was just activated has nothing to go back to. */
export function leaveCardSwitcher(
  navigation: HeaderNavigation & LandingNavigation,
  isCardActivationFlow = false,
) {
  if (isCardActivationFlow) landOn(navigation, HOME_LANDING);
  else leaveScreen(navigation, 'go-to-parent');
}
