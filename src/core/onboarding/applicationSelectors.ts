import type { RootState } from '@/core/store/rootReducer';
import { onboardingSlice } from './onboardingSlice';

/** The application that the customer is filling in; absent when there is none. */
export const selectApplication = (state: RootState) =>
  onboardingSlice.selectSlice(state).onboarding.application;

export const selectApplicationPerson = (state: RootState) => selectApplication(state)?.people[0];

export const selectApplicationPersonHomeAddress = (state: RootState) =>
  selectApplicationPerson(state)?.address;
export const selectApplicationPersonMailingAddress = (state: RootState) =>
  selectApplicationPerson(state)?.mailing_address;
