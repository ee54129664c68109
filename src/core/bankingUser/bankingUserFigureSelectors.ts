/*
 * Reads the signed-in customer's debit limits, plus status and physical card out of the query
 * cache. Selecting starts no request, so a query with the same arguments must have stored the data
 * first; until then the selectors of plain values give undefined and the two boolean ones give
 * false.
 */
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from './bankingUsersApi';
import { CardTrackingState } from './cardStates';

const { endpoints } = bankingUsersApi;
/**
 * The cache key is made from these arguments, so they must have the same shape as those the
 * queries are called with.
 */
const argsOf = (state: RootState) => ({ userId: selectUserId(state) });

const selectDebitAFTLimits = (state: RootState) =>
  endpoints.getUserDebitAFTSendLimitsV2.select(argsOf(state))(state).data;

/** What the customer may push to debit cards, and pull from them, in thirty days. */
export const selectUserDebitOCTSendThirtyDayLimit = (state: RootState) =>
  endpoints.getUserDebitOCTSendLimitsV2.select(argsOf(state))(state).data?.thirty_day;
export const selectUserDebitAFTSendThirtyDayLimit = (state: RootState) =>
  selectDebitAFTLimits(state)?.thirty_day;
export const selectUserDebitAFTSendMinimumAmountLimit = (state: RootState) =>
  selectDebitAFTLimits(state)?.minimum_amount;

export const selectUserBankingCompletePlusStatus = (state: RootState) =>
  endpoints.getBankingUserPlusStatus.select(argsOf(state))(state).data;

const selectPhysicalCard = (state: RootState) =>
  endpoints.getBankingUserPhysicalCard.select(argsOf(state))(state).data;

/**
 * ORDERED and SHIPPED give true, ARRIVED gives false, and so does a card that is unknown or has no
 * tracking state.
 */
export const selectIsLatestPhysicalCardOnItsWay = (state: RootState): boolean => {
  const trackingState = selectPhysicalCard(state)?.tracking_state;
  return trackingState !== undefined && trackingState !== CardTrackingState.Arrived;
};
export const selectPhysicalCardDaysSinceOrdered = (state: RootState) =>
  selectPhysicalCard(state)?.days_since_ordered;
/**
 * Compared with false rather than negated, so that a missing card or temporary card doesn't count
 * as "not requested".
 */
export const selectIsTempCardReplacementNotRequested = (state: RootState): boolean =>
  selectPhysicalCard(state)?.temporary_card?.is_replacement_requested === false;
