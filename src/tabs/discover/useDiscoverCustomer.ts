import { shallowEqual } from 'react-redux';
import {
  getSharedConstantsSelect,
  selectSavingPocketApyMaxConstant,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { selectProfileUserAddressState } from '@/core/profile/profileAddressSelectors';
import {
  useGetAndParseFromAsyncStorage,
  useGetFromAsyncStorageQuery,
} from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectActiveOrBlockedCard } from '@/domain/banking/debitCardSelectors';
import { selectPayAutosavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsGoals } from '@/domain/banking/pockets/savingsSelectors';
import {
  selectFeatureCardSwitchingEnabled,
  selectFeatureShowNewGoalsExperience,
  selectFeatureUserCanAccessNewWithdrawCashExperience,
  selectFeatureUserCanViewPosLoanGasRewards,
  selectFeatureUserCanViewUpsideGasRewards,
  selectIsCashInAvailable,
  selectIsCashOutAvailable,
  selectUserEnabledForVantuToVantuSend,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  selectBankingUserPartner,
  selectBankingUserV2,
  selectHasGrovaneAssociateBenefits,
} from '@/domain/bankingUser/bankingUserSelectors';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { selectUserAddressState } from '@/domain/profile/useUserAddress';
import '@/domain/creditCard/sharedConstants';
import { useCreditCardSwitcherFeatureEnabled } from '@/domain/creditCard/useCreditCardSwitcherFeatureEnabled';
import { useOfferCustomer } from '@/domain/crossSell/useOfferCustomer';
import { type SeenCards, seenCardsKey } from '@/domain/discover/seenCards';
import {
  findInvitation,
  selectPointsLedgerSummary,
  selectWalletWelcomeBonus,
  useCampaignsBesidePoints,
  useGetPointsLedgerSummaryQuery,
} from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import {
  selectRewardsOffers,
  selectVantuGrovaneOffer,
  useGetRewardsOffersV2Query,
} from '@/domain/rewards/rewardsOffersApi';
import { isUSStateUpsideEligible } from '@/domain/rewards/upsidePrices';
import { lastUseKey, type Use } from '@/domain/transfers/lastUses';

/** What decides which cards and tiles are true for a customer, and what they say. */
export type DiscoverCustomer = ReturnType<typeof useDiscoverCustomer>['customer'];

export function useDiscoverCustomer({ skip }: { skip: boolean }) {
  const offer = useOfferCustomer({ skip });
  const uses = useLastUses(skip);
  const isLoading = useDiscoverQueries(skip);
  const userId = useAppSelector(selectUserId);
  const seen = useGetAndParseFromAsyncStorage<SeenCards>(seenCardsKey(userId, 'showcase'), {
    skip: skip || !userId,
  });
  const campaigns = useCampaignsBesidePoints({ skip });
  const isCreditBuilderBeingRead = useIsCreditBuilderBeingRead(skip);
  return {
    isLoading: isLoading || offer.isLoading || uses.isLoading || seen.isLoading,
    customer: {
      ...offer.customer,
      ...useAppSelector(selectKnown, shallowEqual),
      ...uses.customer,
      // An account that was closed may just have been opened anew.
      hasCreditBuilder: offer.customer.hasCreditBuilder || isCreditBuilderBeingRead,
      canSwitchToCreditCard: useCreditCardSwitcherFeatureEnabled(),
      cryptoPromo: findInvitation(campaigns.data, 'crypto'),
      canViewPoints: useCanUserViewPoints(),
      canViewGasMap: useBooleanFlag('user-can-view-upside-map') === true,
      hasRewardsCarousel: useBooleanFlag('user-can-view-rewards-info-carousel') === true,
      hasBankingTiles: useBooleanFlag('user-can-view-banking-featured-tiles') === true,
      hasCreditCardTiles: useBooleanFlag('user-can-view-cc-featured-tiles') === true,
      hasPeopleTile: useBooleanFlag('featured-tile-vantu-to-vantu-nbaf') === true,
      isScoreHighlighted: useBooleanFlag('credit-score-featured-tile-experiment') === true,
      /** When the device first showed each tile. */
      seenTiles: seen.data,
    },
  };
}

/** What the store holds; its values must compare as the same while nothing has changed. */
function selectKnown(state: RootState) {
  const userId = selectUserId(state);
  const { credit_card: creditCard } = getSharedConstantsSelect(state).data ?? {};
  const offers = selectRewardsOffers(state);
  const grovane = selectVantuGrovaneOffer(state);
  const points = selectPointsLedgerSummary(state);
  return {
    accountOpened: selectBankingUserV2(state)?.account_open_date?.slice(0, 'yyyy-MM-dd'.length),
    isAssociate:
      selectBankingUserPartner(state) === 'GROVANE_ASSOCIATE' &&
      selectHasGrovaneAssociateBenefits(state),
    mailState:
      selectProfileUserAddressState('MAILING')(state) ??
      selectProfileUserAddressState('HOME')(state),
    hasDebitCard: selectActiveOrBlockedCard(state) !== undefined,
    hasPaycheckAutosave: selectPayAutosavePocket(userId)(state) !== undefined,
    hasSavingsGoal: selectSavingsGoals(userId)(state).length > 0,

    canSwitchCards: selectFeatureCardSwitchingEnabled(state),
    canMoveCash: selectIsCashInAvailable(state) && selectIsCashOutAvailable(state),
    hasNewCashWithdrawal: selectFeatureUserCanAccessNewWithdrawCashExperience(state),
    canSendToPeople: selectUserEnabledForVantuToVantuSend(state),
    hasNewGoals: selectFeatureShowNewGoalsExperience(state),

    // Percent.
    highestApy: selectSavingPocketApyMaxConstant(state),
    creditCardCashBack: creditCard?.cash_back_percentage,
    membershipCashBack:
      creditCard?.cash_back_percentage && creditCard.cash_back_percentage_grovane_plus,

    points: points?.available_balance ?? 0,
    hasEarnedPoints: (points?.lifetime_earned_balance ?? 0) > 0,
    welcomeBonus: selectWalletWelcomeBonus(state),

    livesWhereGasPays: isUSStateUpsideEligible(selectUserAddressState('HOME')(state)),
    gasTile: offers?.client_display.upside_promo_tile,
    hasGasOfferForChecking: offers?.client_display.crosssell_gas_rewards_tile !== undefined,
    hasGasAmongPromotions: selectFeatureUserCanViewUpsideGasRewards(state),
    canHaveGasForLoans: selectFeatureUserCanViewPosLoanGasRewards(state),
    grovaneOffer: offers?.grovane_offer?.offer_details,
    grovaneName: grovane?.merchant_name,
    grovaneLogo: grovane?.merchant_logo_url,
  };
}

/** Asks for what the store doesn't hold yet, each customer for no more than their products have. */
function useDiscoverQueries(skip: boolean): boolean {
  const userId = useAppSelector(selectUserId);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const canViewPoints = useCanUserViewPoints();
  const user = { userId };
  const forAll = { skip: skip || !userId };
  const forChecking = { skip: forAll.skip || !hasChecking };
  return [
    useGetRewardsOffersV2Query(user, forAll),
    useGetPointsLedgerSummaryQuery(user, { skip: forAll.skip || !canViewPoints }),
    useCampaignsBesidePoints({ skip }),
    useGetBankingPocketsQuery(user, forChecking),
    useGetBankingCardsQuery(user, forChecking),
  ].some(({ isLoading }) => isLoading);
}

/** When the customer last did what cards remind of, as the device remembers it. */
function useLastUses(skip: boolean) {
  const userId = useAppSelector(selectUserId);
  const bill = useLastUse('LAST_BILL_PAY_FLOW', skip);
  const cashIn = useLastUse('LAST_CASH_IN', skip);
  const cashOut = useLastUse('LAST_CASH_OUT', skip);
  const people = useLastUse('LAST_VANTU_TO_VANTU_TRANSFER', skip);
  const fromWallet = useGetFromAsyncStorageQuery(`${userId}:DID_DDA_CROSS_SELL`, {
    skip: skip || !userId,
  });
  return {
    isLoading: [bill, cashIn, cashOut, people, fromWallet].some((use) => use.isLoading),
    customer: {
      lastBill: bill.data,
      lastCashIn: cashIn.data,
      lastCashOut: cashOut.data,
      lastSentToPeople: people.data,
      cameFromWallet: fromWallet.data === 'true',
    },
  };
}

function useLastUse(use: Use, skip: boolean) {
  const userId = useAppSelector(selectUserId);
  return useGetFromAsyncStorageQuery(lastUseKey(userId, use), { skip: skip || !userId });
}

function useIsCreditBuilderBeingRead(skip: boolean): boolean {
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  return useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: skip || !pocketIds }).isFetching;
}
