import { useBooleanFlag } from '@/core/flags/booleanFlags';
import type { DiscoverMoreDisplay, DiscoverMoreItem, DiscoverMoreName } from './DiscoverMoreItem';
import { DISCOVER_MORE_LOOKS } from './discoverMoreLooks';
import { useDisplayCreditBuilderDiscoverMore } from './display/useDisplayCreditBuilderDiscoverMore';
import { useDisplayCreditCardDiscoverMore } from './display/useDisplayCreditCardDiscoverMore';
import { useDisplayCreditScoreDiscoverMore } from './display/useDisplayCreditScoreDiscoverMore';
import { useDisplayCryptoDiscoverMore } from './display/useDisplayCryptoDiscoverMore';
import { useDisplayGlobalTransferDiscoverMore } from './display/useDisplayGlobalTransferDiscoverMore';
import { useDisplayGRVFivePercentDiscoverMore } from './display/useDisplayGRVFivePercentDiscoverMore';
import { useDisplayInvestDiscoverMore } from './display/useDisplayInvestDiscoverMore';
import { useDisplayPayLaterPurchasePowerDiscoverMore } from './display/useDisplayPayLaterPurchasePowerDiscoverMore';
import { useDisplayVantuCashDiscoverMore } from './display/useDisplayVantuCashDiscoverMore';
import { useDisplayVantuCashPlusDiscoverMore } from './display/useDisplayVantuCashPlusDiscoverMore';
import { useDisplayWirelessDiscoverMore } from './display/useDisplayWirelessDiscoverMore';
import { orderItems } from './order/orderItems';
import { useDiscoverMorePriorityOrder } from './order/useDiscoverMorePriorityOrder';
import { useDiscoverMoreNavigation } from './useDiscoverMoreNavigation';

type DiscoverMoreItems = {
  fixedItems: DiscoverMoreItem[];
  /** Shown after the others. */
  expandableItems?: DiscoverMoreItem[];
  isLoading: boolean;
  shouldShowDiscoverMore: boolean;
};

/** What the customer may take up now, the most wanted first. */
export function useDiscoverMoreItems(): DiscoverMoreItems {
  const displays: Record<DiscoverMoreName, DiscoverMoreDisplay> = {
    PayLaterPurchasePower: useDisplayPayLaterPurchasePowerDiscoverMore(),
    VantuCash: useDisplayVantuCashDiscoverMore(),
    VantuCashPlus: useDisplayVantuCashPlusDiscoverMore(),
    CreditScore: useDisplayCreditScoreDiscoverMore(),
    CreditCard: useDisplayCreditCardDiscoverMore(),
    CreditBuilder: useDisplayCreditBuilderDiscoverMore(),
    GlobalTransfer: useDisplayGlobalTransferDiscoverMore(),
    Invest: useDisplayInvestDiscoverMore(),
    Crypto: useDisplayCryptoDiscoverMore(),
    Wireless: useDisplayWirelessDiscoverMore(),
    GRVFivePercent: useDisplayGRVFivePercentDiscoverMore(),
  };
  const { canOpen } = useDiscoverMoreNavigation();
  const { prioritizedItems, isLoading: isOrderLoading } = useDiscoverMorePriorityOrder();
  const isByPriority = useBooleanFlag('discover-more-priority-order-enabled') === true;

  const looks = DISCOVER_MORE_LOOKS.filter(({ name }) => canOpen(name));
  const shouldShowDiscoverMore = looks.some(({ name }) => displays[name].display);
  const isLoading =
    looks.length > 0 && (isOrderLoading || looks.some(({ name }) => displays[name].isLoading));
  if (isLoading) return { fixedItems: [], isLoading, shouldShowDiscoverMore };

  const items = looks
    .filter(({ name }) => displays[name].display)
    .map((look) => {
      const { primaryLabel, secondaryLabel } = displays[look.name];
      return { ...look, primaryLabel, secondaryLabel };
    });
  return {
    fixedItems: orderItems(items, isByPriority ? prioritizedItems : []),
    isLoading,
    shouldShowDiscoverMore,
  };
}
