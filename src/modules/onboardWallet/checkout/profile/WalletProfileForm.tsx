import { ProfileForm, type ProfileFormProps } from '@/components/onboarding/ProfileForm';
import { useWalletOnboardingHomeAddressValidation } from '@/domain/wallet/walletAddressValidation';

type Props = Omit<
  ProfileFormProps,
  'addressRules' | 'buttonAnalytics' | 'loggerNamespace' | 'product'
>;

/** Who joins the wallet. Nothing is mailed to them, so that any address will do. */
export function WalletProfileForm(props: Props) {
  const { validateHomeAddress } = useWalletOnboardingHomeAddressValidation();
  return (
    <ProfileForm
      {...props}
      addressRules={{
        validation: validateHomeAddress,
        allowPOBoxes: true,
        allowOriginalAddress: true,
      }}
      buttonAnalytics={['WalletEcomProfileButton']}
      loggerNamespace="WalletOnboarding"
      product="Wallet"
    />
  );
}
