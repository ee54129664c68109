/*
 * Works out whether the credit-related rows may be shown, from credit score and credit builder to
 * the credit card and pay later, and fills in their texts. Each hook combines enrollment selectors
 * or account hooks with query results and returns display, isLoading and two labels. Queries that
 * have no use for the customer are skipped, and missing data falls back to a value that hides the
 * row or leaves a gap in a text. Labels are built even when display is false, so callers must go
 * by display and not by whether there is text.
 */
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useIsJHookLiteUser } from '@/core/bankingUser/useIsJHookLiteUser';
import {
  selectCreditInsightsId,
  selectLoansAccountId,
} from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectIsActiveCreditBuilderUser,
  selectIsBankingActiveUser,
  selectIsCreditInsightsUser,
  selectIsPayLaterUser,
  selectIsWalletOnlyUser,
} from '@/core/enrollments/enrollmentSelectors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD } from '@/domain/creditBuilder/creditBuilderConstants';
import { useFirmOffer } from '@/domain/creditCard/application/useFirmOffer';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { selectCreditScore } from '@/domain/creditInsights/creditScoreApi';
import { useGetPurchasePowerQuery } from '@/domain/payLater/payLaterApi';
import { useIsPayLaterDormant } from '@/domain/payLater/payLaterStatus';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import type { DiscoverMoreDisplay } from './discoverMoreLooks';
import '@/core/products/productStrings';
import './strings';

/**
 * Wallet-only customers are left out along with lite users and those who have credit insights
 * already.
 */
export function useDisplayCreditScoreDiscoverMore(): DiscoverMoreDisplay {
  const hasScore = useAppSelector(selectIsCreditInsightsUser);
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  const { isJHookLiteUser, isLoading } = useIsJHookLiteUser();
  return {
    display: !hasScore && !isJHookLiteUser && !isWalletOnly,
    isLoading,
    primaryLabel: templateTs1('discoverMoreCreditInsights'),
    secondaryLabel: templateTs1('discoverMoreCreditInsightsSubheader'),
  };
}

/**
 * There are two ways in: active banking, whatever the score, or a low score for someone who has
 * credit insights but no active banking. An existing credit builder account or a lite user rules
 * out both.
 */
export function useDisplayCreditBuilderDiscoverMore(): DiscoverMoreDisplay {
  const hasAccount = useAppSelector(selectIsActiveCreditBuilderUser);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const hasCreditInsights = useAppSelector(selectIsCreditInsightsUser);
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  const score = useAppSelector(selectCreditScore(ciId));
  // The threshold itself still counts as low. The check for undefined keeps a score that hasn't
  // loaded from counting, while a plain truth test would also drop a score of 0.
  const hasLowScore =
    hasCreditInsights && score !== undefined && score <= CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD;
  const { isJHookLiteUser, isLoading } = useIsJHookLiteUser();
  return {
    display: !hasAccount && (isBankingActive || hasLowScore) && !isJHookLiteUser,
    isLoading,
    primaryLabel: templateTs1('creditBuilder'),
    secondaryLabel: templateTs1('creditBuilderDiscoverMoreSubheader'),
  };
}

/**
 * Both hooks must run before the early return below, or their number would differ between offer
 * types.
 */
export function useDisplayCreditCardDiscoverMore(): DiscoverMoreDisplay {
  const { offer, isLoading, isSkipped } = useFirmOffer();
  // The constants serve only the welcome bonus text, so they aren't fetched when the offer check
  // itself was skipped.
  const { data: constants } = useGetConstantsQuery(undefined, { skip: isSkipped });
  const display = offer !== undefined && !isSkipped;
  if (offer?.offer_type === 'CASH_REWARDS') {
    return {
      display,
      isLoading,
      primaryLabel: templateTs1('discoverMoreCreditCardCashRewardsHeader'),
      secondaryLabel: templateTs1('discoverMoreCreditCardCashRewardsSubheader'),
    };
  }
  // Reached for every other offer type and also with no offer at all, in which case display is
  // false and the texts go unused. Until the constants arrive, cash_back is passed on as
  // undefined.
  return {
    display,
    isLoading,
    primaryLabel: templateTs1('discoverMoreCreditCardGrovaneSpendHeader'),
    secondaryLabel: templateTs1('discoverMoreCreditCardGrovaneSpendSubheader', {
      cashBack: safeToCurrencyFormat({
        value: constants?.credit_card?.grovane_spend?.welcome_bonus?.cash_back,
        includeCents: false,
      }),
    }),
  };
}

/**
 * For holders of a cash rewards card who aren't on Grovane Plus; others don't cause the constants
 * to be fetched. A missing percentage becomes an empty string, while 0 would be written as 0. The
 * row doesn't wait for the number, as isLoading is fixed at false.
 */
export function useDisplayGRVFivePercentDiscoverMore(): DiscoverMoreDisplay {
  const { isCashRewards, isGrovanePlus } = useCreditCardAccount();
  const { data: constants } = useGetConstantsQuery(undefined, { skip: !isCashRewards });
  const percentage = constants?.credit_card?.cash_back_percentage_grovane_plus;
  return {
    display: isCashRewards && !isGrovanePlus,
    isLoading: false,
    primaryLabel: templateTs1('discoverMoreGRVFivePercent', {
      cashbackOfferPercentage: percentage === undefined ? '' : String(percentage),
    }),
    secondaryLabel: templateTs1('discoverMoreGRVFivePercentSubheader'),
  };
}

/**
 * Shown to pay later customers who are dormant and have something left to spend.
 */
export function useDisplayPayLaterPurchasePowerDiscoverMore(): DiscoverMoreDisplay {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const isPayLaterUser = useAppSelector(selectIsPayLaterUser);
  const isDormant = useIsPayLaterDormant();
  const { data, isLoading } = useGetPurchasePowerQuery({ accountId }, { skip: !accountId });
  // Without an account id the query is skipped and data stays undefined. The 0 put in its place
  // fails the test for more than 0, so the row is hidden without a check of its own.
  const purchasePower = data?.purchase_power ?? 0;
  return {
    display: isPayLaterUser && purchasePower > 0 && isDormant,
    isLoading,
    primaryLabel: templateTs1('payLaterPurchasePowerTamloLater'),
    secondaryLabel: templateTs1('payLaterPurchasePowerAwaits', {
      purchasePowerAmount: safeToCurrencyFormat({
        value: purchasePower,
        includeCents: hasCents(purchasePower),
      }),
    }),
  };
}
