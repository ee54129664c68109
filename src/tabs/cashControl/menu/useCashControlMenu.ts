/*
 * Gathers flags, customer traits and promo tags and turns them into what the menu draws: the
 * send-money ids, the sections with their items, and the props shared by all items. Items pass
 * through isListed with one customer object, so sections and send-money cards follow the same
 * rules. A press first reports trouble with the feature, if there is some, and then hands the id
 * to navigation.
 */
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { selectIsCrewlineUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import {
  selectFeatureBankingDownStateAvailabilityEnabled,
  selectFeatureShowNewTransfersExperience,
  selectFeatureUserCanUseDirectDepositV2,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectHasGrovaneAssociateBenefits } from '@/domain/bankingUser/bankingUserSelectors';
import { type CashControlItemId, ITEMS_IN_PLACE } from '@/domain/cashControl/cashControlIds';
import { useGetCashControlItemPromoTag } from '@/domain/cashControl/cashControlPromos';
import { useAdvanceEligibilityQuery } from '@/domain/crewline/fennixApi';
import { useCashControlNavigation } from '../navigation/useCashControlNavigation';
import { getBankingFeatureAvailabilityCashControlAnalyticsEvent } from '../rules/itemAnalytics';
import { PROMO_ITEMS } from './CashControlMenuPromoHeader';
import { getCardItemDetails } from './cardItemDetails';
import { isListed, MENU_SECTIONS } from './menuSections';

/** What the menu offers this customer, and what a press does. */
export function useCashControlMenu({ closeMenu }: { closeMenu: () => void }) {
  const { flags: bankingFlagsAvailability } = useBankingFeaturesAvailability();
  const { getItemPromoTagById } = useGetCashControlItemPromoTag();
  // closeMenu is handed over here and not called in onPress, so navigation decides when the menu
  // closes.
  const { handleCashControlNavigation } = useCashControlNavigation({
    bankingFlagsAvailability,
    handleBeforeAction: closeMenu,
  });
  const track = useAnalyticsTrack();
  const isGrovaneAssociate = useAppSelector(selectHasGrovaneAssociateBenefits);
  const isBankingDownStateEnabled = useAppSelector(
    selectFeatureBankingDownStateAvailabilityEnabled,
  );
  // Matters only for the analytics event below, not for what is listed.
  const isUsingPinwheel = useAppSelector(selectFeatureUserCanUseDirectDepositV2);
  const isCrewlineUser = useAppSelector(selectIsCrewlineUser);
  // Asked ahead of a press, which tells at once where nothing is left.
  useAdvanceEligibilityQuery(undefined, {
    skip: !isCrewlineUser,
    refetchOnMountOrArgChange: true,
  });
  // The selector hook inside this object runs on each render like the others, so the object must
  // not be built conditionally.
  const customer = {
    bankingFlagsAvailability,
    hasNewTransfers: useAppSelector(selectFeatureShowNewTransfersExperience),
    isCrewlineUser,
  };
  // Keeps the order given and may return an empty list, which both uses below check for.
  const listed = (items: CashControlItemId[]) => items.filter((id) => isListed(id, customer));

  // Narrowed by place alone at this point. The full rules of isListed are applied in the return
  // value, where they decide on the cards as a group.
  const promoItems = PROMO_ITEMS.map(({ id }) => id).filter((id) => ITEMS_IN_PLACE.includes(id));

  // Blocked items come through here as well, since their rows and cards stay pressable.
  const onPress = (id: CashControlItemId) => {
    const trouble = getBankingFeatureAvailabilityCashControlAnalyticsEvent({
      id,
      isBankingDownStateEnabled,
      bankingFlagsAvailability,
      isUsingPinwheel,
    });
    // An event without a FeatureName means nothing to report. Neither call is awaited, so
    // navigation does not wait for tracking to finish.
    if (trouble.FeatureName) void track('CashControlFeatureAvailability', trouble);
    void handleCashControlNavigation(id);
  };

  // If isListed accepts one of two promo ids, both are returned; if it accepts none, the list is
  // empty and the header disappears. Sections work item by item: each keeps only its listed items,
  // and one left with none is dropped.
  return {
    // The cards stand side by side, so both stay as long as one is of use.
    promoItems: listed(promoItems).length > 0 ? promoItems : [],
    sections: MENU_SECTIONS.map((section) => ({
      ...section,
      items: listed(section.items),
    })).filter(({ items }) => items.length > 0),
    item: { bankingFlagsAvailability, onPress, getPromoTag: getItemPromoTagById },
    // Binds the associate flag, so that a row needs to pass only its id.
    getCardItemDetails: (id: CashControlItemId) => getCardItemDetails(id, isGrovaneAssociate),
  };
}
