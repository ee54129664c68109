import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { NameForm } from '@/components/onboarding/NameForm';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useShouldUseTamloHaldenEndpoints } from '@/domain/onboarding/wallet/useShouldUseTamloHaldenEndpoints';
import { selectWalletEcomContact, updateWalletEcomContact } from '@/domain/wallet/tamloSlice';
import type { WalletOnboardingRoutes } from '../../routes';
import { useKnownProfile } from './useKnownProfile';
import { useProfileStep } from './useProfileStep';
import { WalletProfileForm } from './WalletProfileForm';
import '@/components/onboarding/strings';
import '../strings';

type Props<Name extends keyof WalletOnboardingRoutes> = NativeStackScreenProps<
  WalletOnboardingRoutes,
  Name
>;

export const WalletEcomOnboardingFirstLastNameScreen = ({
  navigation,
}: Props<'WalletEcomOnboardingFirstLastNameScreen'>) => (
  <NameForm
    headerText={templateTs1('onboardingFirstLastNameTitle')}
    subheaderText={templateTs1('editNameSubtitle')}
    buttonText={templateTs1('continue')}
    autoCapitalize="words"
    onSubmit={(names) => navigation.navigate('WalletEcomOnboardingContactInfoScreen', names)}
    product="Wallet"
    backgroundColor="backgroundSecondary"
    testID="wallet-ecom-name"
  />
);

export function WalletEcomOnboardingContactInfoScreen({
  route,
}: Props<'WalletEcomOnboardingContactInfoScreen'>) {
  const { known } = useKnownProfile();
  const typedBefore = useAppSelector(selectWalletEcomContact);
  const dispatch = useAppDispatch();
  return (
    <WalletProfileForm
      title={templateTs1('checkoutContactTitle')}
      subtitle={templateTs1('checkoutContactText')}
      known={{ ...known, ...typedBefore, ...route.params }}
      onLeave={({ email, homeAddress }) =>
        dispatch(updateWalletEcomContact({ email, homeAddress }))
      }
      onSubmit={useProfileStep()}
      testID="wallet-ecom-contact"
    />
  );
}

/** For shoppers who are known already, and only look it over. */
export const WalletEcomOnboardingConfirmProfileScreen = () => <ConfirmProfile />;

/** The same for those who are signed in already. Where it tells so, the wallet's own back end decides. */
export function WalletConfirmProfileScreenV2() {
  const { shouldUseHalden } = useShouldUseTamloHaldenEndpoints();
  return <ConfirmProfile isThroughHalden={shouldUseHalden} />;
}

function ConfirmProfile({ isThroughHalden }: { isThroughHalden?: boolean }) {
  const { known, isLoading, isRestricted } = useKnownProfile();
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <WalletProfileForm
      title={templateTs1('onboardingReviewTitle')}
      subtitle={templateTs1(isRestricted ? 'checkoutRestrictedText' : 'checkoutConfirmText')}
      known={known}
      showsNames
      isEditable={!isRestricted}
      onSubmit={useProfileStep({ isRestricted, isThroughHalden })}
      testID="wallet-ecom-profile"
    />
  );
}
