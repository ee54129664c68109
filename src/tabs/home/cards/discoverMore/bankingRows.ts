/*
 * Works out, for the offers around checking, investing, crypto and wireless, whether a row may be
 * shown and what it says. Each exported hook reads store selectors, in most cases along with query
 * hooks, joins the answers into display and returns it beside isLoading and two texts from
 * templateTs1. Apart from the global transfer row, display doesn't take loading into account, so a
 * caller has to look at both fields. Some queries are called for their isLoading alone, while the
 * facts come from selectors. All hooks run before the return on every render, as React requires.
 */
import {
  getSharedConstantsSelect,
  selectApyConstants,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import {
  selectFeatureUserCanSendGlobalTransfer,
  selectFeatureUserCanUseTamloWireless,
} from '@/core/bankingUser/bankingFeatureSelectors';
import {
  selectBankingUserHasCompletedDirectDepositSetup,
  selectBankingUserIsPaycheckUser,
  selectIsBankingCompleteUser,
  selectIsBankingLiteUser,
} from '@/core/bankingUser/bankingUserSelectors';
import { useBankingUserQuery } from '@/core/bankingUser/useBankingUserQuery';
import { useIsJHookLiteUser } from '@/core/bankingUser/useIsJHookLiteUser';
import { useIsPlusUser } from '@/core/bankingUser/useIsPlusUser';
import { isTimestampWithinDays } from '@/core/dates/dateArithmetic';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
  selectIsCreditInsightsUser,
  selectIsCryptoUser,
  selectIsInvestUser,
  selectIsLoansUser,
  selectIsPayLaterUser,
  selectIsWalletOnlyUser,
  selectIsWalletUser,
  selectIsWirelessUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useInvestEntryPointsEnabled } from '@/core/flags/booleanFlags';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { selectShowBankingCrossSell } from '@/core/profile/profileFeatureSelectors';
import {
  useGetProfileFeatureFlagsQuery,
  useGetProfileUserQuery,
} from '@/core/profile/profileQueries';
import { selectIsTamloUserOverEighteen } from '@/core/profile/selectIsTamloUserOverEighteen';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CASH_PLUS_PERCENT, toAPY } from '@/domain/banking/pockets/pocketInterest';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import {
  isCryptoFeatureEnabled,
  useCanUserViewCrypto,
  useUserLivesInValidJurisdiction,
} from '@/domain/crypto/cryptoAvailability';
import { usePointsSummary } from '@/domain/points/pointsApi';
import { lastUseKey } from '@/domain/transfers/lastUses';
import { isWeb } from '@/platform/os';
import type { DiscoverMoreDisplay } from './discoverMoreLooks';
import './strings';

/**
 * Needs a customer without active banking who holds one of the products in
 * selectHoldsAnotherProduct. A wallet-only customer with a points balance of 50 gets display
 * false, and one with 0 can still get true. Until the points arrive the balance counts as 0, so
 * display can start true and turn false; isLoading covers that time.
 */
export function useDisplayVantuCashDiscoverMore(): DiscoverMoreDisplay {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  // Compared with true below, so a flag that has no value yet counts as no.
  const mayBeOffered = useAppSelector(selectShowBankingCrossSell);
  const holdsAnotherProduct = useAppSelector(selectHoldsAnotherProduct);
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  // Only isLoading is used. Without a user id the query is skipped, and a skipped query doesn't
  // report loading.
  const profileFlags = useGetProfileFeatureFlagsQuery({ userId }, { skip: !userId });
  const points = usePointsSummary();
  // Someone who only collects points has a checking offer beside them already.
  const hasPointsOffer = isWalletOnly && (points.data?.available_balance ?? 0) > 0;
  return {
    display: !isBankingActive && mayBeOffered === true && holdsAnotherProduct && !hasPointsOffer,
    isLoading: profileFlags.isLoading || points.isLoading,
    primaryLabel: templateTs1('discoverMoreBanking'),
    secondaryLabel: templateTs1('discoverMoreBankingSubheader'),
  };
}

/**
 * One match is enough. The hook above can use this const although it is declared later, because it
 * reads it when rendering, after the module has been evaluated. The result is a boolean, so the
 * array built afresh on each call never reaches useAppSelector.
 */
const selectHoldsAnotherProduct = (state: RootState) =>
  [
    selectIsLoansUser,
    selectIsWalletUser,
    selectIsCreditInsightsUser,
    selectIsPayLaterUser,
    selectIsCreditCardUser,
  ].some((select) => select(state));

/**
 * Any one of a finished direct deposit setup, a lite, paycheck or plus user, or inactive banking
 * hides the row. The credit card account has no say in display and only picks the second text.
 */
export function useDisplayVantuCashPlusDiscoverMore(): DiscoverMoreDisplay {
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isSetUp = useAppSelector(selectBankingUserHasCompletedDirectDepositSetup);
  const isPaycheckUser = useAppSelector(selectBankingUserIsPaycheckUser);
  const lite = useIsJHookLiteUser();
  const plus = useIsPlusUser({});
  const user = useBankingUserQuery();
  // The optional chain covers constants that aren't there yet. In that case, as with a rate of 0,
  // the text for card holders gets an empty apyValue.
  const apy = useAppSelector(selectApyConstants)?.savings.plus.apy;
  const { isCashRewards } = useCreditCardAccount();
  return {
    display:
      isBankingActive && !isSetUp && !lite.isJHookLiteUser && !isPaycheckUser && !plus.isPlusUser,
    isLoading: lite.isLoading || user.isLoading || plus.isLoading,
    primaryLabel: templateTs1('discoverMoreVantuCashPlusHeader'),
    // Card holders have cash back already.
    secondaryLabel: isCashRewards
      ? templateTs1('discoverMoreVantuCashPlusCCSubheader', { apyValue: apy ? toAPY(apy) : '' })
      : templateTs1('discoverMoreVantuCashPlusSubheader', {
          cashbackOfferPercentage: String(CASH_PLUS_PERCENT),
        }),
  };
}

/** For how long someone who sent money abroad needs no reminder that they can. */
const REMEMBERED_DAYS = 32;

/**
 * The one hook here whose display waits for a query: the row stays hidden until storage has been
 * read, so that a recent sender doesn't see it flash up and vanish.
 */
export function useDisplayGlobalTransferDiscoverMore(): DiscoverMoreDisplay {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const canSend = useAppSelector(selectFeatureUserCanSendGlobalTransfer);
  const lite = useIsJHookLiteUser();
  const lastSent = useGetFromAsyncStorageQuery(lastUseKey(userId, 'GLOBAL_TRANSFER_SUBMITTED'));
  // A transfer sent 10 days ago falls within the 32 and hides the row; after 40 days it may show
  // again.
  const hasSentLately = isTimestampWithinDays(lastSent.data, REMEMBERED_DAYS);
  return {
    display:
      isBankingActive && canSend && !lite.isJHookLiteUser && !lastSent.isLoading && !hasSentLately,
    isLoading: lite.isLoading || lastSent.isLoading,
    primaryLabel: templateTs1('discoverMoreGlobalTransferHeader'),
    secondaryLabel: templateTs1('discoverMoreGlobalTransferSubheader'),
  };
}

/** Dollars. Of the broker's rules home needs no more than this, which isn't worth a request. */
const LEAST_ORDER = '1';

/**
 * The two queries feed isLoading only; whether the customer is lite, invests already or is an
 * adult comes from selectors.
 */
export function useDisplayInvestDiscoverMore(): DiscoverMoreDisplay {
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isLite = useAppSelector(selectIsBankingLiteUser);
  const isInvestUser = useAppSelector(selectIsInvestUser);
  const isAdult = useAppSelector(selectIsTamloUserOverEighteen);
  // The comparison turns a flag without a value into false, which keeps display a plain boolean.
  const isOn = useInvestEntryPointsEnabled() === true;
  const user = useBankingUserQuery();
  const profile = useGetProfileUserQuery();
  return {
    display: isBankingActive && !isLite && !isInvestUser && isOn && isAdult,
    isLoading: user.isLoading || profile.isLoading,
    primaryLabel: templateTs1('discoverMoreInvestHeader'),
    secondaryLabel: templateTs1('discoverMoreInvestSubheader', { minBuyAmount: LEAST_ORDER }),
  };
}

/**
 * Asks for more than active banking: selectIsBankingCompleteUser must hold, and the customer must
 * be an adult, live in a valid jurisdiction and not have crypto yet.
 */
export function useDisplayCryptoDiscoverMore(): DiscoverMoreDisplay {
  const isComplete = useAppSelector(selectIsBankingCompleteUser);
  const isCryptoUser = useAppSelector(selectIsCryptoUser);
  const isAdult = useAppSelector(selectIsTamloUserOverEighteen);
  // The hook has to stay on the left of &&. On the right it would be skipped whenever the feature
  // is off, and the order of hooks would change between renders.
  const canView = useCanUserViewCrypto() === true && isCryptoFeatureEnabled();
  const livesInValidJurisdiction = useUserLivesInValidJurisdiction();
  const user = useBankingUserQuery();
  const profile = useGetProfileUserQuery();
  return {
    display: isComplete && canView && !isCryptoUser && isAdult && livesInValidJurisdiction,
    isLoading: user.isLoading || profile.isLoading,
    primaryLabel: templateTs1('discoverMoreCrypto'),
    secondaryLabel: templateTs1('discoverMoreCryptoSubheader'),
  };
}

export function useDisplayWirelessDiscoverMore(): DiscoverMoreDisplay {
  const canUse = useAppSelector(selectFeatureUserCanUseTamloWireless);
  const isWirelessUser = useAppSelector(selectIsWirelessUser);
  // An amount in pennies, so 2500 means 25 dollars. It is read from the store without starting a
  // request, and while it is missing or 0 the row can still show, with an empty second text.
  const cents = useAppSelector(getSharedConstantsSelect).data?.wireless?.plan_cost;
  return {
    display: canUse && !isWirelessUser && !isWeb(),
    isLoading: false,
    primaryLabel: templateTs1('discoverMoreWireless'),
    secondaryLabel: cents
      ? templateTs1('discoverMoreWirelessSubheader', {
          plan: '5G',
          price: toCurrencyFormatFromPennies(cents, false),
        })
      : '',
  };
}
