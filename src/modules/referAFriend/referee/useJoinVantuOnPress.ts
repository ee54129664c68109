import { useNavigation } from '@react-navigation/native';
import { updatePartnerHandover } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';

/**
 * Opens the application for a checking account. The link has noted who referred the applicant, and the
 * channel makes it count.
 */
export function useJoinVantuOnPress() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return () => {
    dispatch(updatePartnerHandover({ channel: 'REFER_A_FRIEND' }));
    navigation.navigate('Onboarding', {
      screen: 'OnboardBanking',
      params: { screen: 'OnboardBankingName' },
    });
  };
}
