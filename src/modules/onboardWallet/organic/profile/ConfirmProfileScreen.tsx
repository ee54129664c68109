import { type NavigationProp, useNavigation } from '@react-navigation/native';
import {
  ApplicationReviewScreenTemplate,
  type ReviewItem,
} from '@/components/onboarding/ApplicationReviewScreenTemplate';
import { formatAddress } from '@/core/forms/address/formatAddress';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useJoinWallet } from '@/domain/onboarding/wallet/useJoinWallet';
import type { WalletOnboardingRoutes } from '../../routes';
import { firstMissingScreen } from '../start/firstMissingScreen';
import '../strings';

/** Shows all that the wallet is opened with, each to be corrected on its own page. */
export function ConfirmProfileScreen() {
  const { navigate } = useNavigation<NavigationProp<WalletOnboardingRoutes>>();
  const { data: profile, isLoading } = useGetProfileUser();
  const join = useJoinWallet({ passcodeScreen: 'WalletOnboardingSetPasscodeScreen' });
  const [apply, isApplying] = useStepTask(join, 'Application submission failed');
  useLoader({ isLoading: isLoading || isApplying, variant: 'opaque' });

  const missing = firstMissingScreen(profile);
  const items: ReviewItem[] = [
    {
      label: templateTs1('onboardingReviewFullNameHeader'),
      value: [profile?.first_name, profile?.last_name].filter(Boolean).join(' '),
      onEdit: () => navigate('WalletPromptFirstLastName', { editMode: true }),
      testID: 'wallet-review-name',
    },
    {
      label: templateTs1('onboardingReviewEmailHeader'),
      value: profile?.email,
      onEdit: () => navigate('WalletPromptEmail', { editMode: true }),
      testID: 'wallet-review-email',
    },
    {
      label: templateTs1('onboardingReviewHomeAddressHeader'),
      value: profile?.home_address && formatAddress(profile.home_address),
      onEdit: () => navigate('WalletPromptHomeAddressEdit', { editMode: true }),
      testID: 'wallet-review-address',
    },
  ];
  return (
    <ApplicationReviewScreenTemplate
      reviewItems={items}
      handleSubmit={() =>
        missing === 'WalletConfirmProfile' ? apply() : navigate(missing, { editMode: true })
      }
      buttonText={templateTs1('walletReviewButton')}
      buttonLoading={isApplying}
      buttonAnalytics={['WalletConfirmProfileButton']}
      buttonColor="productWallet"
      termsAndConditionDocs={[]}
      ecbsvRequired={false}
      product="Wallet"
      testID="wallet-review"
    />
  );
}
