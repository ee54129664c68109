/*
 * Asks for the terms documents by polling, which is switched on only when the store holds a user
 * id, and hands them out as one terms object with the bank they go with. The documents,
 * ecbsvRequired and isWaiting come from the poll, the bank from the store.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { selectDDAPartnerBank, selectPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { usePollForGetUserTsCs } from '@/domain/onboarding/terms';

/**
 * What the applicant agrees to by submitting. Nothing is submitted before it shows, as nobody accepts
 * it unseen.
 */
export function useTermsToAccept() {
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const userId = useAppSelector(selectUserId);
  const bankOfOffer = useAppSelector(selectDDAPartnerBank);
  // The bank of the offer steps in only when selectPartnerBank gives null or undefined.
  const partnerBank = useAppSelector(selectPartnerBank) ?? bankOfOffer;
  const {
    termsAndConditionDocs: termsAndConditions,
    ecbsvRequired,
    isWaiting,
  } = usePollForGetUserTsCs({
    navigation,
    userId,
    shouldPoll: Boolean(userId),
  });
  return {
    terms: { termsAndConditions, ecbsvRequired, partnerBank },
    isWaiting,
  };
}
