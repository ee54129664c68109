import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';
import type { AppMode } from './AppState';

export const selectApp = (state: RootState) => state.app;

const selectIsMode = (mode: AppMode) => (state: RootState) => selectApp(state).mode === mode;

export const selectErrorModal = () => (state: RootState) => selectApp(state).errorModal;

export const selectIsWalletLiteMode = () => selectIsMode('walletLite');
export const selectIsPosLoanOnboardingMode = selectIsMode('posLoanOnboarding');
export const selectIsPosLoanOnboardingV2Mode = selectIsMode('posLoanOnboardingV2');
export const selectIsPostBankingOnboarding = selectIsMode('postBankingOnboarding');

export const selectCameraStatus = (state: RootState) => selectApp(state).cameraStatus;
export const selectSocialProofTiles = (state: RootState) => selectApp(state).socialProofTiles;
export const selectForcedUpdateTransactionFlag = (state: RootState) =>
  selectApp(state).forcedUpdateTransactionFlag;

export const selectCashControlSheetTriggerOpen = (state: RootState) =>
  selectApp(state).cashControlSheet.triggerOpen;
export const selectCashControlSheetTriggerClose = (state: RootState) =>
  selectApp(state).cashControlSheet.triggerClose;
export const selectCashControlCTAStatus = (state: RootState) =>
  selectApp(state).cashControlSheet.ctaStatus;

export const selectPollAvailable = (state: RootState) => selectApp(state).pollAvailable;
export const selectPullToRefreshTimestamp = (state: RootState) =>
  selectApp(state).pullToRefreshTimestamp;
export const selectChecklistCompletedTask = (state: RootState) =>
  selectApp(state).checklistCompletedTask;
export const selectSavingsGoalState = (state: RootState) => selectApp(state).savingsGoalStatus;
export const selectDeviceContacts = (state: RootState) => selectApp(state).deviceContacts;
export const selectIsToastQueued = (toastId: string) => (state: RootState) =>
  selectApp(state).queuedToastIds.includes(toastId);

export const makeSelectAppFeatureExperience = (name: string) =>
  createSelector(
    (state: RootState) => selectApp(state).featureExperiences,
    (experiences) => {
      const selectedFeature = experiences.find((experience) => experience.name === name);
      return {
        configured: selectedFeature !== undefined,
        enabled: selectedFeature?.state === 'ENABLED',
        disabled: selectedFeature?.state === 'DISABLED',
        selectedFeature,
      };
    },
  );
