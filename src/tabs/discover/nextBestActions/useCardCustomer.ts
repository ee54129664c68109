/*
 * Gathers what the cards need to know about a customer into one flat object, together with a flag
 * that says whether it is still loading. Most facts take a detour: useCardQueries sends the
 * requests, their answers land in the store, and selectKnown reads them from there. Dates of last
 * use come from the device's storage, and purchase power straight from its own query. With skip
 * set, those requests and reads aren't made and the facts stay at their defaults.
 */
import { shallowEqual } from 'react-redux';
import {
  getSharedConstantsSelect,
  selectApyConstants,
  selectSavingPocketApyMaxConstant,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import {
  selectFeatureCardSwitchingEnabled,
  selectFeatureShowNewGoalsExperience,
  selectFeatureUserCanAccessNewWithdrawCashExperience,
  selectFeatureUserCanSendGlobalTransfer,
  selectFeatureUserCanUseTamloWireless,
  selectFeatureUserCanViewPosLoanGasRewards,
  selectFeatureUserCanViewUpsideGasRewards,
  selectIsCashInAvailable,
  selectIsCashOutAvailable,
  selectUserEnabledForVantuToVantuSend,
} from '@/core/bankingUser/bankingFeatureSelectors';
import {
  selectIsBankingLiteUser,
  selectUserBankingCompletePlusStatus,
} from '@/core/bankingUser/bankingUserSelectors';
import { useGetUserUserIdFeaturesQuery } from '@/core/bankingUser/bankingUsersApi';
import { useIsPlusUser } from '@/core/bankingUser/useIsPlusUser';
import {
  selectCreditBuilderIds,
  selectLoansAccountId,
} from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectIsActiveCreditBuilderUser,
  selectIsBankingActiveUser,
  selectIsCreditInsightsUser,
  selectIsWalletOnlyUser,
  selectIsWirelessUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { selectUserAddressState } from '@/core/forms/address/useUserAddress';
import { selectShowBankingCrossSell } from '@/core/profile/profileFeatureSelectors';
import {
  useGetProfileFeatureFlagsQuery,
  useGetProfileUserQuery,
} from '@/core/profile/profileQueries';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectActiveOrBlockedCard } from '@/domain/banking/debitCardSelectors';
import { selectPayAutosavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsGoals } from '@/domain/banking/pockets/savingsSelectors';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCardSwitcherFeatureEnabled } from '@/domain/creditCard/useCreditCardSwitcherFeatureEnabled';
import { useGetPurchasePowerQuery } from '@/domain/payLater/payLaterApi';
import {
  selectPointsLedgerSummary,
  selectWalletWelcomeBonus,
  useGetPointsLedgerSummaryQuery,
  useUserCampaigns,
} from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { selectRewardsOffers, useGetRewardsOffersV2Query } from '@/domain/rewards/rewardsOffersApi';
import { isUSStateUpsideEligible } from '@/domain/rewards/upsidePrices';
import { lastUseKey } from '@/domain/transfers/lastUses';

/** What decides which cards are true for a customer, and what they say. */
export type CardCustomer = ReturnType<typeof useCardCustomer>['customer'];

/**
 * Several hooks are called inside the returned object, so it must be built on each render without
 * an early return before it. The selector makes a new object each time it runs; shallowEqual
 * compares its values one by one and spares a render when none has changed.
 */
export function useCardCustomer({ skip }: { skip: boolean }) {
  const money = useLastUses(skip);
  // Gives back only whether something is loading. The data itself reaches the customer through
  // selectKnown, which is why these requests have to be made although no result is used here.
  const isLoading = useCardQueries(skip);
  const purchasePower = usePurchasePower(skip);
  // Takes no skip, so its loading counts even when the caller skips the rest.
  const creditCard = useCreditCardAccount();
  // Only the flags are taken here; useCardQueries watches the loading of the same hook.
  const { flags } = useBankingFeaturesAvailability({ skip });
  return {
    isLoading: isLoading || money.isLoading || purchasePower.isLoading || creditCard.isLoading,
    customer: {
      ...useAppSelector(selectKnown, shallowEqual),
      ...money.uses,
      features: flags,
      purchasePower: purchasePower.dollars,
      hasCashRewardsCard: creditCard.isCashRewards,
      canSwitchToCreditCard: useCreditCardSwitcherFeatureEnabled(),
      canViewPoints: useCanUserViewPoints(),
      canViewGasMap: useBooleanFlag('user-can-view-upside-map') === true,
      hasRewardsCarousel: useBooleanFlag('user-can-view-rewards-info-carousel') === true,
      isCreditBuilderBeingRead: useIsCreditBuilderBeingRead(skip),
    },
  };
}

/** What the store holds; its values must compare as the same while nothing has changed. */
function selectKnown(state: RootState) {
  // Pockets are selected for one user, so the two pocket selectors are first made with this id and
  // then given the state.
  const userId = selectUserId(state);
  // Undefined until the status has arrived, and the comparisons with true below turn that into
  // false.
  const plus = selectUserBankingCompletePlusStatus(state);
  // Source of the cash back, a percentage, and of the phone plan's price in cents. Either stays
  // undefined until the constants are there.
  const constants = getSharedConstantsSelect(state).data;
  // Before the offers arrive, gasTile is undefined and hasGasOfferForChecking false, so no card
  // can promise gas too early.
  const offers = selectRewardsOffers(state);
  // Holds two numbers with different uses: the balance can fall back to 0 when points are spent,
  // the lifetime sum tells whether points were ever earned.
  const points = selectPointsLedgerSummary(state);
  // Keep values here plain, or objects taken from the store as they are. A list or object built on
  // the spot would differ on each run and defeat the shallow comparison; that is why pockets and
  // cards are reduced to booleans.
  return {
    hasChecking: selectIsBankingActiveUser(state),
    isWalletOnly: selectIsWalletOnlyUser(state),
    hasCreditBuilder: selectIsActiveCreditBuilderUser(state),
    hasCreditScore: selectIsCreditInsightsUser(state),
    hasPhonePlan: selectIsWirelessUser(state),
    mayBeOfferedChecking: selectShowBankingCrossSell(state) === true,
    welcomeBonus: selectWalletWelcomeBonus(state),

    isLite: selectIsBankingLiteUser(state),
    isPlus: plus?.is_plus_user === true,
    isPaycheckUser: plus?.is_paycheck_user === true,
    hasDebitCard: selectActiveOrBlockedCard(state) !== undefined,
    hasPaycheckAutosave: selectPayAutosavePocket(userId)(state) !== undefined,
    hasSavingsGoal: selectSavingsGoals(userId)(state).length > 0,

    canSwitchCards: selectFeatureCardSwitchingEnabled(state),
    canMoveCash: selectIsCashInAvailable(state) && selectIsCashOutAvailable(state),
    hasNewCashWithdrawal: selectFeatureUserCanAccessNewWithdrawCashExperience(state),
    canSendAbroad: selectFeatureUserCanSendGlobalTransfer(state),
    canSendToPeople: selectUserEnabledForVantuToVantuSend(state),
    hasNewGoals: selectFeatureShowNewGoalsExperience(state),
    canHavePhonePlan: selectFeatureUserCanUseTamloWireless(state),

    // Percent.
    plusApy: selectApyConstants(state)?.savings.plus.apy,
    hasApy: selectApyConstants(state) !== undefined,
    highestApy: selectSavingPocketApyMaxConstant(state),
    creditCardCashBack: constants?.credit_card?.cash_back_percentage,
    phonePlanCents: constants?.wireless?.plan_cost,

    points: points?.available_balance ?? 0,
    hasEarnedPoints: (points?.lifetime_earned_balance ?? 0) > 0,

    livesWhereGasPays: isUSStateUpsideEligible(selectUserAddressState('HOME')(state)),
    gasTile: offers?.client_display.upside_promo_tile,
    hasGasOfferForChecking: offers?.client_display.crosssell_gas_rewards_tile !== undefined,
    hasGasAmongPromotions: selectFeatureUserCanViewUpsideGasRewards(state),
    mayBeOfferedGasForLoans: selectFeatureUserCanViewPosLoanGasRewards(state),
    grovaneOffer: offers?.grovane_offer?.offer_details,
  };
}

/** Asks for what the store doesn't hold yet, each customer for no more than their products have. */
function useCardQueries(skip: boolean): boolean {
  const userId = useAppSelector(selectUserId);
  // Comes from the store and not from one of the requests below, so pockets and cards are asked
  // for as soon as the enrollments say there is an account.
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const canViewPoints = useCanUserViewPoints();
  const user = { userId };
  // Without a user id there is nobody to ask about, so the requests wait for it.
  const forAll = { skip: skip || !userId };
  // Builds on forAll, so a missing user id holds these back too.
  const forChecking = { skip: forAll.skip || !hasChecking };
  // The array is complete before some runs over it, so each hook is called on each render even if
  // the first is still loading; joining them with || would skip hooks and break their order. A
  // skipped query doesn't count as loading, and neither does one that has failed, so an error
  // doesn't hold the cards back for good.
  return [
    useGetConstantsQuery(undefined, forAll),
    useGetProfileUserQuery(undefined, forAll),
    useGetProfileFeatureFlagsQuery(user, forAll),
    useGetUserUserIdFeaturesQuery(user, forAll),
    useGetRewardsOffersV2Query(user, forAll),
    useGetPointsLedgerSummaryQuery(user, { skip: forAll.skip || !canViewPoints }),
    useUserCampaigns({ skip }),
    useGetBankingPocketsQuery(user, forChecking),
    useGetBankingCardsQuery(user, forChecking),
    useIsPlusUser({ skip }),
    { isLoading: useBankingFeaturesAvailability({ skip }).isBankingUserFeatureAvailabilityLoading },
  ].some(({ isLoading }) => isLoading);
}

/** When the customer last did what cards remind of, as the device remembers it. */
function useLastUses(skip: boolean) {
  const userId = useAppSelector(selectUserId);
  // The id is part of each key, so reading without it would look under a key that belongs to no
  // user.
  const options = { skip: skip || !userId };
  // The stored text is handed on as it is; working out how many days have passed is left to the
  // cards.
  const bill = useGetFromAsyncStorageQuery(lastUseKey(userId, 'LAST_BILL_PAY_FLOW'), options);
  // Read apart from the withdrawal because the two are stored apart, though one card reminds of
  // both and the newer use decides.
  const cashIn = useGetFromAsyncStorageQuery(lastUseKey(userId, 'LAST_CASH_IN'), options);
  const cashOut = useGetFromAsyncStorageQuery(lastUseKey(userId, 'LAST_CASH_OUT'), options);
  const abroad = useGetFromAsyncStorageQuery(
    lastUseKey(userId, 'GLOBAL_TRANSFER_SUBMITTED'),
    options,
  );
  const people = useGetFromAsyncStorageQuery(
    lastUseKey(userId, 'LAST_VANTU_TO_VANTU_TRANSFER'),
    options,
  );
  // A mark and not a date: only the stored text 'true' counts, and a missing entry means no.
  const fromWallet = useGetFromAsyncStorageQuery(`${userId}:DID_DDA_CROSS_SELL`, options);
  // Waits for all six reads. Otherwise a reminder could appear for a bill paid yesterday and
  // vanish once its date had been read.
  return {
    isLoading: [bill, cashIn, cashOut, abroad, people, fromWallet].some((use) => use.isLoading),
    uses: {
      lastBill: bill.data,
      lastCashIn: cashIn.data,
      lastCashOut: cashOut.data,
      lastSentAbroad: abroad.data,
      lastSentToPeople: people.data,
      cameFromWallet: fromWallet.data === 'true',
    },
  };
}

/** What the lender would still lend, in dollars. */
function usePurchasePower(skip: boolean) {
  // Without a loans account the query is skipped and the amount comes out as 0.
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const query = useGetPurchasePowerQuery({ accountId }, { skip: skip || !accountId });
  // After an error the amount is 0 even if an earlier answer is still in the cache, so an outdated
  // sum isn't offered. Cents are dropped, 250.9 becoming 250.
  return {
    isLoading: query.isLoading,
    dollars: query.isError ? 0 : Math.floor(query.data?.purchase_power ?? 0),
  };
}

/** An account that was closed may just have been opened anew. */
function useIsCreditBuilderBeingRead(skip: boolean): boolean {
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  // Uses isFetching, which is also true when known pockets are read again, whereas isLoading
  // covers only the first read. It is passed on as a fact about the customer and kept out of the
  // common loading flag, so a repeated read doesn't put the whole carousel back to loading.
  return useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: skip || !pocketIds }).isFetching;
}
