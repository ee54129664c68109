import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import {
  selectIsBankingActiveUser,
  selectIsWalletOnlyUser,
} from '@/core/enrollments/enrollmentSelectors';
import { updateDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSlice';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import { getUTMsByEntryPoint } from './campaigns';
import { withholdComparison } from './comparisonMarker';
import { crossSellPlatformLogger as logger } from './crossSellLogger';
import type { CrossSellEntryPoint, CrossSellTrigger } from './entryPoint';
import { selectMayBeOfferedChecking } from './mayBeOfferedChecking';
import { useStartDDACrossSell } from './useStartDDACrossSell';

/**
 * Gives a function that offers the checking account to a customer of another product. What is kept of
 * why decides later where they land.
 */
export function useCrossSellEntryPoint() {
  const dispatch = useAppDispatch();
  const getUserId = useLazySelector(selectUserId);
  const getIsBankingActive = useLazySelector(selectIsBankingActiveUser);
  const getIsWalletOnly = useLazySelector(selectIsWalletOnlyUser);
  const startDDACrossSell = useStartDDACrossSell();
  const openFirstPage = useDDACrossSellInitialNavigation();

  return async (entryPoint: CrossSellEntryPoint): Promise<void> => {
    if (getIsBankingActive()) {
      logger.error('User already has a DDA.');
      dispatch(showErrorModal());
      return;
    }
    dispatch(updateDDACrossSellEntryPoint(entryPoint));
    const utms = getUTMsByEntryPoint(entryPoint);
    if (utms) dispatch(addUTMS(utms));
    void setItemInAsyncStorage(
      `${getUserId()}:SEEN_DDA_CROSS_SELL_ENTRY_POINT`,
      BOOLEAN_ASYNC_STORAGE_TRUE,
    );
    withholdComparison(getUserId());
    await openFirstPage({ entryPoint, startDDACrossSell, isWalletOnlyUser: getIsWalletOnly() });
  };
}

/** What a control does that offers the account and nothing else. Absent where the back end would open none. */
export function useCheckingOffer(entryPoint: CrossSellEntryPoint) {
  const userId = useAppSelector(selectUserId);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  useGetProfileFeatureFlagsQuery({ userId }, { skip: !userId || hasChecking });
  const mayBeOffered = useAppSelector(selectMayBeOfferedChecking);
  const offerChecking = useCrossSellEntryPoint();
  return mayBeOffered ? () => offerChecking(entryPoint) : undefined;
}

const POINTS_OFFER = 'PointsCashXSellInterstitial';

/** The offers that speak of what the customer came for. */
const OFFER_OF: Partial<Record<CrossSellTrigger, string>> = {
  DISCOVER_TAB_GAS_REWARDS: 'GasRewardsInterstitial',
  DISCOVER_TAB_CREDIT_BUILDER: 'CreditBuilderInterstitialScreen',
  DISCOVER_TAB_CREDIT_SCORE: 'DDACrossSellInterstitial',
  TAMLO_ECOM: 'DDATamloEcomCrossSellInterstitial',
  POS_GREEN_TICKET: 'DDACrossSellPOSGreenTicketInterstitial',
  REDEEM_POINTS_HALF_SHEET: POINTS_OFFER,
  REDEEM_POINTS_BRICK: POINTS_OFFER,
  REDEEM_POINTS_TILE: POINTS_OFFER,
  POINTS_INFO_INTERSTITIAL: POINTS_OFFER,
  POINTS_INFO_CAROUSEL: POINTS_OFFER,
  POINTS_FEATURED_SHOWCASE_CARD: POINTS_OFFER,
  WELCOME_BONUS_TILE: POINTS_OFFER,
  WELCOME_BONUS_CELEBRATION_MODAL: POINTS_OFFER,
};

type Offer = {
  entryPoint: CrossSellEntryPoint;
  startDDACrossSell: () => Promise<void>;
  isWalletOnlyUser: boolean;
};

/** Gives a function that shows the first page of an offer. */
export function useDDACrossSellInitialNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  return async ({ entryPoint, startDDACrossSell, isWalletOnlyUser }: Offer): Promise<void> => {
    const { trigger, payload } = entryPoint;
    // The comparison that the customer comes from was the offer.
    if (trigger === 'WALLET_TO_DDA_COMPARISON_INTERSTITIAL') return startDDACrossSell();
    if (trigger === 'DEBIT_REWARDS' && payload?.debitRewardOfferData) {
      navigation.navigate('CrossSell', {
        screen: 'DDADebitRewardsCrossSellInterstitial',
        params: { data: payload.debitRewardOfferData },
      });
      return;
    }
    const usualOffer = isWalletOnlyUser
      ? 'DDACrossSellInterstitialTamlo'
      : 'DDACrossSellInterstitial';
    navigation.navigate('CrossSell', { screen: OFFER_OF[trigger] ?? usualOffer });
  };
}
