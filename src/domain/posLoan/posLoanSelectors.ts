/*
 * Reads the current application, its profile and its payment methods out of the RTK Query cache,
 * and joins them with what the shopper chose in the onboarding slice. The id in that slice picks
 * the cache entries, so changing it switches these reads to another loan at once. Nothing here
 * sends a request: until a query or command has filled an entry, the application's values are
 * undefined and the lists empty.
 */
import { createSelector } from '@reduxjs/toolkit';
import { convertVerifiedUSPSAddressToFormAddress } from '@/core/forms/address/addressShapes';
import type { RootState } from '@/core/store/rootReducer';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import {
  getPosLoanFinancialDeviceId,
  type PosLoanFinancialDevice,
} from '../transfers/accounts/posLoanFinancialDevice';
import type { PosLoanApplication, PosLoanOffer } from './endpoints';
import { posLoanApplicationApi } from './posLoanApplicationApi';
import { getChosenOfferId, getDevicesFor, getSelectedOffer } from './posLoanOffers';
import {
  type PosLoanAddress,
  selectPosLoanHomeAddressV2,
  selectPosLoanIdV2,
  selectPosLoanPaymentMethodAccountId,
  selectPosLoanPreviousAddressV2,
  selectShownOffers,
  selectTakenLoan,
} from './posLoanOnboardingSlice';

const { endpoints } = posLoanApplicationApi;

/**
 * The shape has to equal the argument of the queries, or another cache entry is read. Without an
 * id the empty string stands in, so that `select` still gets a key.
 */
const ofLoan = (state: RootState) => ({ posLoanId: selectPosLoanIdV2(state) ?? '' });

/** The application as last read, which all its pages share. */
export const selectPosLoanApplicationV2 = (state: RootState) =>
  endpoints.getPosLoan.select(ofLoan(state))(state).data?.application;

/**
 * Builds a selector that gives undefined until the application is there, so `read` needn't deal
 * with its absence. `read` should hand out values or objects from the application itself; a new
 * object on each call would make components render again.
 */
const selectFromApplication =
  <Value>(read: (application: PosLoanApplication) => Value) =>
  (state: RootState) => {
    const application = selectPosLoanApplicationV2(state);
    return application && read(application);
  };

export const selectPosLoanStatusV2 = selectFromApplication(({ state }) => state);
/** What whoever leaves has: a loan, one with a barcode that is yet to pay, or perhaps one. */
export type LoanHeld = 'none' | 'maybe' | 'loan' | 'barcode';

/** In a partner's page. */
export const selectLoanHeld = (state: RootState): Exclude<LoanHeld, 'barcode'> => {
  // A request still under way may yet end in a loan, so `sending` is told as `maybe`.
  const held = selectTakenLoan(state)?.held ?? 'none';
  return held === 'sending' ? 'maybe' : held;
};
export const selectPosLoanAmountFromResponseV2 = selectFromApplication((loan) => loan.loan_amount);
export const selectPosLoanOffersV2 = selectFromApplication(({ offers }) => offers);
/** Whoever comes back from one offer can choose another. */
export const selectOffersToChoose = (state: RootState): PosLoanOffer[] => {
  const offers = selectPosLoanOffersV2(state) ?? EMPTY_ARRAY;
  const shown = selectShownOffers(state);
  // Having shown a, b and c, a lender that now names only b still leaves all three to choose from.
  // If it names only d, which wasn't shown, the choice is d alone.
  return shown && offers.length === 1 && getSelectedOffer(offers[0]?.offer_id, shown)
    ? shown
    : offers;
};
export const selectPosLoanApplicationOfferIdV2 = selectFromApplication(getChosenOfferId);
/**
 * The id may come from the only offer left, not just from the selected one. An id that isn't among
 * the offers gives undefined.
 */
export const selectPosLoanApplicationSelectedOfferV2 = selectFromApplication((loan) =>
  getSelectedOffer(getChosenOfferId(loan), loan.offers),
);
export const selectPosLoanApprovedLoanTaxAmountV2 = selectFromApplication(
  (loan) => loan.buffer_tax_amount,
);
export const selectPosLoanDeclineRecoveryActionUrl = selectFromApplication(
  (loan) => loan.decline_recovery_action_url,
);
/** The lender refused what was to pay, and waits for something else. */
export const selectHasRecoverableRejection = selectFromApplication(
  (loan) => loan.funding_source_rejection?.is_recoverable === true,
);
export const selectPosLoanLast4PhoneNumber = selectFromApplication((loan) => loan.phone_last_4);

export const selectPosLoanApplicationsProfile = (state: RootState) =>
  endpoints.getPosLoanApplicationsProfile.select(ofLoan(state))(state).data;
/**
 * With `||`, an empty name in the application also falls through to the profile.
 */
export const selectPosLoanFirstNameFromApplicationOrProfile = (state: RootState) =>
  selectPosLoanApplicationV2(state)?.first_name ||
  selectPosLoanApplicationsProfile(state)?.first_name?.value;

/**
 * The shared empty array keeps the reference the same between calls, where a new `[]` would look
 * like a change each time.
 */
export const selectPosLoanPaymentMethodsV2 = (state: RootState) =>
  endpoints.getPosLoanPaymentMethods.select(ofLoan(state))(state).data?.payment_methods ??
  EMPTY_ARRAY;
/**
 * What pays: what the shopper chose, or else the first that the chosen offer takes. Nothing does in the place of a choice
 * that isn't listed.
 */
export const selectPayingDevice = (state: RootState) => {
  const devices: PosLoanFinancialDevice[] = selectPosLoanPaymentMethodsV2(state);
  // Without a selected offer no kind of payment is allowed, so `usable` is empty and the first of
  // it is undefined.
  const { usable } = getDevicesFor(selectPosLoanApplicationSelectedOfferV2(state), devices);
  const chosenId = selectPosLoanPaymentMethodAccountId(state);
  if (!chosenId) return usable[0];
  const chosen = devices.find((device) => getPosLoanFinancialDeviceId(device) === chosenId);
  // A listed choice that the offer doesn't take, or that has expired, gives way to the first
  // usable device. An unlisted one leaves `chosen` undefined, and that is returned. `includes`
  // compares references, which works because both come from the same `devices`.
  return chosen && !usable.includes(chosen) ? usable[0] : chosen;
};

/**
 * The verified form of an address goes before the one entered; with neither, the result is
 * undefined.
 */
const toFormAddress = ({ verifiedAddress, originalAddress }: PosLoanAddress = {}) => {
  const known = verifiedAddress ?? originalAddress;
  return known && convertVerifiedUSPSAddressToFormAddress(known);
};
/**
 * Memoized, so the address is converted again only when the stored one changes and components
 * otherwise get the same object.
 */
export const selectPosLoanHomeAddressFormattedV2 = createSelector(
  [selectPosLoanHomeAddressV2],
  toFormAddress,
);
export const selectPosLoanPreviousAddressFormattedV2 = createSelector(
  [selectPosLoanPreviousAddressV2],
  toFormAddress,
);
/**
 * Takes only the address as input, so a change elsewhere in the profile causes no new conversion.
 */
export const selectPosLoanApplicationsProfileAddressFormatted = createSelector(
  [(state: RootState) => selectPosLoanApplicationsProfile(state)?.address?.value],
  (verifiedAddress) => toFormAddress({ verifiedAddress }),
);
