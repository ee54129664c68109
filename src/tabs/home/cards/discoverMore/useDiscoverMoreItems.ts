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
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import { useFirmOffer } from '@/domain/creditCard/application/useFirmOffer';
import { useIsPayLaterDormant, usePayLaterEnabled } from '@/domain/payLater/payLaterStatus';
import { orderItems, prioritizeItems } from './order';
import { DISCOVER_MORE_ROWS, type DiscoverMoreItem } from './rows';
import { useHomeCustomer } from './useHomeCustomer';

type DiscoverMoreItems = {
  fixedItems: DiscoverMoreItem[];
  /** Shown after the others. */
  expandableItems?: DiscoverMoreItem[];
  isLoading: boolean;
  shouldShowDiscoverMore: boolean;
};

/** What the customer may take up now, the most wanted first. */
export function useDiscoverMoreItems(): DiscoverMoreItems {
  const { customer, isLoading: isCustomerLoading } = useHomeCustomer();
  const { prioritizedItems, isLoading: isOrderLoading } = useDiscoverMorePriorityOrder();
  const isByPriority = useBooleanFlag('discover-more-priority-order-enabled') === true;

  const rows = DISCOVER_MORE_ROWS.filter(({ isFor }) => isFor(customer));
  const isLoading = isCustomerLoading || isOrderLoading;
  const items = rows.map(({ isFor: _, labels, ...row }) => ({ ...row, ...labels(customer) }));
  return {
    fixedItems: isLoading ? [] : orderItems(items, isByPriority ? prioritizedItems : []),
    isLoading,
    shouldShowDiscoverMore: rows.length > 0,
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
