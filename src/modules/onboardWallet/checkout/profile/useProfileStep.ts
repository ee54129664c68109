import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { Profile } from '@/components/onboarding/ProfileForm';
import type { WalletOnboardingRoutes } from '../../routes';
import { useApplyInCheckout } from './useApplyInCheckout';
import { useAsksForIdentity } from './useAsksForIdentity';

/** Gives what the button under the shopper's details does. */
export function useProfileStep({ isRestricted = false, isThroughHalden = false } = {}) {
  const navigation = useNavigation<NavigationProp<WalletOnboardingRoutes>>();
  const asksForIdentity = useAsksForIdentity();
  const apply = useApplyInCheckout({ isThroughHalden });

  return async (profile: Profile) => {
    if (asksForIdentity) {
      navigation.navigate('WalletEcomOnboardingSSNDOBScreen', profile);
      return undefined;
    }
    // What can't be changed isn't sent either.
    return apply(isRestricted ? {} : toApplicant(profile));
  };
}

export const toApplicant = ({ firstName, lastName, ...contact }: Profile) => ({
  ...contact,
  firstLastName: { firstName, lastName },
});
