/*
 * Collects the home address for the wallet in two screens and then applies. The search passes the
 * picked address to the edit screen as a route param; there the customer confirms or corrects it,
 * and the confirmation starts the join. One busy flag from the step task drives both the loader
 * and the page's saving state.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EditAddressPage } from '@/components/onboarding/EditAddressPage';
import { EditHomeAddressSearchTemplate } from '@/components/onboarding/EditHomeAddressSearchTemplate';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useJoinWallet } from '@/domain/onboarding/wallet/useJoinWallet';
import { useApplicationAddress } from '../kyc/address/useApplicationAddress';
import type { OnboardingRoutes } from '../routes';
import '@/domain/onboarding/strings';
import './strings';

type SearchProps = NativeStackScreenProps<
  OnboardingRoutes,
  'TamloOnboardingHomeAddressSearchScreen'
>;

/**
 * Saves nothing by itself: the picked address goes on through the route param and is sent once
 * it's confirmed on the next screen.
 */
export const TamloOnboardingHomeAddressSearchScreen = ({ navigation }: SearchProps) => (
  <EditHomeAddressSearchTemplate
    handleContinue={(address) =>
      navigation.navigate('TamloOnboardingEditHomeAddressScreen', { address })
    }
    title={templateTs1('tamloHomeAddressHeader')}
    label={templateTs1('tamloHomeAddressLabel')}
    product="Wallet"
    testID="wallet-home-address-search"
  />
);

type EditProps = NativeStackScreenProps<OnboardingRoutes, 'TamloOnboardingEditHomeAddressScreen'>;

/** The address is all that the wallet still needs, so confirming it applies. */
export function TamloOnboardingEditHomeAddressScreen({ route }: EditProps) {
  // Fallback for a visit that brings no address in the route; a picked address wins over this one.
  const known = useApplicationAddress('HOME');
  // Tells the join which passcode screen belongs to this way into the wallet.
  const join = useJoinWallet({ passcodeScreen: 'WalletOrganicOnboardingSetPasscodeScreen' });
  // Wraps the join into a task with its own running flag; the text names the failure of this step.
  const [apply, isApplying] = useStepTask(join, 'Application submission failed');
  // Covers the screen while the application is under way, in addition to the saving state that the
  // page gets from the same flag.
  useLoader({
    isLoading: isApplying,
    variant: 'opaque',
    iconColor: 'productWalletPrimary',
    loadingText: {
      title: templateTs1('onboardingApplicationSubmittedLoadingTitle'),
      subtitle: templateTs1('onboardingApplicationSubmittedLoadingSubtitle'),
    },
  });
  return (
    <EditAddressPage
      title={templateTs1('tamloHomeAddressHeader')}
      address={route.params?.address ?? known}
      onConfirm={(homeAddress) => apply({ homeAddress })}
      isSaving={isApplying}
      withBanner={false}
      buttonText={templateTs1('tamloHomeAddressButton')}
      product="Wallet"
      testID="wallet-home-address"
    />
  );
}
