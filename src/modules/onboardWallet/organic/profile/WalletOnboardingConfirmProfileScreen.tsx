import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useKnownProfile } from '../../checkout/profile/useKnownProfile';
import { WalletProfileForm } from '../../checkout/profile/WalletProfileForm';
import { useApply } from './useApply';
import '../strings';

/** The last question of those who come on their own, who have told their name. */
export function WalletOnboardingConfirmProfileScreen() {
  const { known, isLoading, isRestricted } = useKnownProfile();
  const apply = useApply();
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <WalletProfileForm
      title={templateTs1('walletContactTitle')}
      subtitle={templateTs1('walletContactSubtitle')}
      known={known}
      isEditable={!isRestricted}
      // What can't be changed isn't sent either.
      onSubmit={({ email, homeAddress }) => apply(isRestricted ? {} : { email, homeAddress })}
      testID="wallet-profile"
    />
  );
}
