import { useIsPlusUser } from '@/core/bankingUser/useIsPlusUser';
import {
  selectIsBankingActiveUser,
  selectIsCreditBuilderUser,
  selectIsCreditInsightsUser,
  selectIsLoansUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useGetUserFeaturesQuery } from '@/core/enrollments/getUserFeatures';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useFirmOffer } from '@/domain/creditCard/application/useFirmOffer';
import { useIsPayLaterDormant, usePayLaterEnabled } from '@/domain/payLater/payLaterStatus';
import {
  useDisplayCryptoDiscoverMore,
  useDisplayGlobalTransferDiscoverMore,
  useDisplayInvestDiscoverMore,
  useDisplayVantuCashDiscoverMore,
  useDisplayVantuCashPlusDiscoverMore,
  useDisplayWirelessDiscoverMore,
} from './bankingRows';
import {
  useDisplayCreditBuilderDiscoverMore,
  useDisplayCreditCardDiscoverMore,
  useDisplayCreditScoreDiscoverMore,
  useDisplayGRVFivePercentDiscoverMore,
  useDisplayPayLaterPurchasePowerDiscoverMore,
} from './creditRows';
import {
  DISCOVER_MORE_LOOKS,
  type DiscoverMoreDisplay,
  type DiscoverMoreItem,
  type DiscoverMoreName,
} from './discoverMoreLooks';
import { orderItems, prioritizeItems } from './order';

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
  const { prioritizedItems, isLoading: isOrderLoading } = useDiscoverMorePriorityOrder();
  const isByPriority = useBooleanFlag('discover-more-priority-order-enabled') === true;

  const shouldShowDiscoverMore = DISCOVER_MORE_LOOKS.some(({ name }) => displays[name].display);
  const isLoading =
    isOrderLoading || DISCOVER_MORE_LOOKS.some(({ name }) => displays[name].isLoading);
  if (isLoading) return { fixedItems: [], isLoading, shouldShowDiscoverMore };

  const items = DISCOVER_MORE_LOOKS.filter(({ name }) => displays[name].display).map((look) => {
    const { primaryLabel, secondaryLabel } = displays[look.name];
    return { ...look, primaryLabel, secondaryLabel };
  });
  return {
    fixedItems: orderItems(items, isByPriority ? prioritizedItems : []),
    isLoading,
    shouldShowDiscoverMore,
  };
}

/** By which customers come to checking for the sake of credit builder. */
const CREDIT_BUILDER_CAMPAIGNS = [
  'X_SELL_TO_DDA_VIA_DISCOVER_TAB_SHOWCASE_CREDIT_BUILDER_2025_01',
  'BNKG_AFFILIATE_CREDIT_BUILDER_NA_NA_2902010_NA_TAMLO',
];

function useDiscoverMorePriorityOrder() {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetUserFeaturesQuery({ user_id: userId }, { skip: !userId });
  const { isPlusUser = false } = useIsPlusUser({});
  const isPayLaterEnabled = usePayLaterEnabled();
  const isPayLaterDormant = useIsPayLaterDormant();
  const isLoansUser = useAppSelector(selectIsLoansUser);
  const prioritizedItems = prioritizeItems({
    isBankingActive: useAppSelector(selectIsBankingActiveUser),
    hasCreditBuilder: useAppSelector(selectIsCreditBuilderUser),
    hasCreditInsights: useAppSelector(selectIsCreditInsightsUser),
    hasLoans: isLoansUser || isPayLaterEnabled,
    cameForCreditBuilder: CREDIT_BUILDER_CAMPAIGNS.includes(data?.cash?.utm_content ?? ''),
    isPlusUser,
    hasPurchasePower: isPayLaterEnabled && isPayLaterDormant,
    hasCreditCardOffer: useFirmOffer().offer !== undefined,
  });
  return { prioritizedItems, isLoading };
}
