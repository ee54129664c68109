/*
 * Picks single fields of the profile out of the store, from two separate cache entries: the
 * account record and the limited one. The name selectors build on each other, from stored values
 * up to text for display. The user for the feature flags is memoized, so it stays the same object
 * until the user id or the record changes; with an id but no record yet, its names and email are
 * undefined.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserIdOrNull } from '@/core/store/slices/userSlice';
import { getProfileUserSelect, profileQueries } from './profileQueries';

/** Over the account copy of the profile; each gives nothing while it isn't loaded. */
export const selectProfileUser = getProfileUserSelect;

export const selectProfileUserEmail = (state: RootState) => selectProfileUser(state)?.email;
export const selectProfileUserPhoneNumber = (state: RootState) =>
  selectProfileUser(state)?.phone_number;
export const selectProfileUserMonogramColor = (state: RootState) =>
  selectProfileUser(state)?.monogram_color_name;

/** A name to show: nothing rather than an empty text. */
const joined = (...names: (string | undefined)[]) =>
  names
    .map((name) => name?.trim())
    .filter(Boolean)
    .join(' ') || undefined;

/**
 * As stored, without trimming; the Display selectors below are the ones that turn blank text into
 * undefined.
 */
export const selectProfileUserFirstName = (state: RootState) =>
  selectProfileUser(state)?.first_name;
export const selectProfileUserLastName = (state: RootState) => selectProfileUser(state)?.last_name;
export const selectProfileUserPreferredName = (state: RootState) =>
  selectProfileUser(state)?.preferred_name;

/**
 * A first name of two spaces is trimmed to nothing, dropped by the filter, and gives undefined.
 */
export const selectProfileUserFirstNameDisplay = (state: RootState) =>
  joined(selectProfileUserFirstName(state));
export const selectProfileUserLastNameDisplay = (state: RootState) =>
  joined(selectProfileUserLastName(state));

/** The name to address the customer by. */
export const selectProfileUserPreferredNameDisplay = (state: RootState) =>
  joined(selectProfileUserPreferredName(state)) ?? selectProfileUserFirstNameDisplay(state);

/**
 * Falls back to the first name through the selector above, so a blank preferred name doesn't leave
 * the last name alone.
 */
export const selectProfileUserPreferredFullNameDisplay = (state: RootState) =>
  joined(selectProfileUserPreferredNameDisplay(state), selectProfileUserLastName(state));

export const selectProfileUserLegalFullNameDisplay = (state: RootState) =>
  joined(selectProfileUserFirstName(state), selectProfileUserLastName(state));

/**
 * Made once, so that its memo lasts from call to call.
 */
const selectReply = profileQueries.endpoints.getProfileUserLimited.select();
const selectLimited = (state: RootState) => selectReply(state).data;

/**
 * Filled by its own query: an edit written into the copies of the profile doesn't show here until
 * the limited record is read again.
 */
export const selectProfileUserPreferredNameLimited = (state: RootState) =>
  selectLimited(state)?.preferred_name;
/**
 * One ready text from the reply, so there is nothing to join or trim from parts.
 */
export const selectProfileUserFullLegalNameLimited = (state: RootState) =>
  selectLimited(state)?.full_legal_name;
/** ISO text. */
export const selectProfileUserLimitedFirstEnrollmentDate = (state: RootState) =>
  selectLimited(state)?.first_enrollment_date;

/** Whom the feature flags are asked for; nobody before sign-in. */
export const selectLaunchDarklyUser = createSelector(
  [selectUserIdOrNull, getProfileUserSelect],
  (userId, profile) =>
    userId
      ? {
          userId,
          firstName: profile?.first_name,
          lastName: profile?.last_name,
          email: profile?.email,
        }
      : undefined,
);
