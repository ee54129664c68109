import { useNavigation } from '@react-navigation/native';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { hasRoute } from '@/core/navigation/hasRoute';
import { signOut } from '@/core/signIn/leaveSession';
import { WalletOnboardingEnhancedLogger } from './WalletOnboardingEnhancedLogger';

/** Leaves a partner's checkout, where nobody stays signed in. */
export function useExitEcomOnboarding() {
  const navigation = useNavigation();
  return () => {
    WalletOnboardingEnhancedLogger.info('Exiting ecom onboarding');
    void signOut();
    // Whoever had been signed in gets there without it.
    if (hasRoute(navigation, 'Welcome')) popStackAndReturnToWelcomePage(navigation);
  };
}
