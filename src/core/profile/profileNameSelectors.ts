/*
 * Reads the customer's names from the account copy of the profile. The plain selectors give them
 * as stored, and the Display ones pass them through `joined`, so blank names end as undefined.
 */
import type { RootState } from '@/core/store/rootReducer';
import { selectProfileUser } from './profileSelectors';

/** A name to show: nothing rather than an empty text. */
const joined = (...names: (string | undefined)[]) =>
  names
    .map((name) => name?.trim())
    .filter(Boolean)
    .join(' ') || undefined;

export const selectProfileUserFirstName = (state: RootState) =>
  selectProfileUser(state)?.first_name;
export const selectProfileUserLastName = (state: RootState) => selectProfileUser(state)?.last_name;
export const selectProfileUserPreferredName = (state: RootState) =>
  selectProfileUser(state)?.preferred_name;

export const selectProfileUserFirstNameDisplay = (state: RootState) =>
  joined(selectProfileUserFirstName(state));
export const selectProfileUserLastNameDisplay = (state: RootState) =>
  joined(selectProfileUserLastName(state));

/** The name to address the customer by. */
export const selectProfileUserPreferredNameDisplay = (state: RootState) =>
  joined(selectProfileUserPreferredName(state)) ?? selectProfileUserFirstNameDisplay(state);

/**
 * With no preferred name, 'Ana' and 'Ruiz' give 'Ana Ruiz'; a preferred 'Annie' gives 'Annie
 * Ruiz'. If the last name is missing, no space trails.
 */
export const selectProfileUserPreferredFullNameDisplay = (state: RootState) =>
  joined(selectProfileUserPreferredNameDisplay(state), selectProfileUserLastName(state));

/**
 * Leaves the preferred name out, even when there is one.
 */
export const selectProfileUserLegalFullNameDisplay = (state: RootState) =>
  joined(selectProfileUserFirstName(state), selectProfileUserLastName(state));
