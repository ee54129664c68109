import { StackActions, useNavigation } from '@react-navigation/native';
import {
  selectUserEnabledAndOnboardedForVantuToVantuSend,
  selectUserEnabledForVantuToVantuSend,
} from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { useIsContactSyncingEnabled } from '../contacts/contactsAccess';
import { useCompleteVantuToVantuOnboarding } from './useCompleteOnboarding';
import { useGetVantuToVantuPromoTag } from './useGetVantuToVantuPromoTag';

/** Offers lead to a landing whether or not the customer may pay people, or does so already. */
export function useLanding(logNamespace: string) {
  const navigation = useNavigation();
  const { flags } = useBankingFeaturesAvailability();
  const isEnabled = useAppSelector(selectUserEnabledForVantuToVantuSend);
  const isOnboarded = useAppSelector(selectUserEnabledAndOnboardedForVantuToVantuSend);
  const isContactSyncingEnabled = useIsContactSyncingEnabled();
  const completeOnboarding = useCompleteVantuToVantuOnboarding(logNamespace);
  const { getCashControlPromoTag } = useGetVantuToVantuPromoTag();
  const isAvailable = isEnabled && isBankingFeatureAvailable(flags.VANTU_TO_VANTU);
  const openSearch = () => navigation.dispatch(StackActions.replace('VantuToVantuRecipientSearch'));
  return {
    isAvailable,
    asksForContacts: isAvailable && isContactSyncingEnabled && !isOnboarded,
    promo: getCashControlPromoTag()?.interstitialDetails,
    finish: isOnboarded ? openSearch : completeOnboarding,
  };
}
