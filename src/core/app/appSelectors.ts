import type { AppMode, AppState } from './AppState';

export type AppRoot = { app: AppState };

const selectIsMode = (mode: AppMode) => (root: AppRoot) => root.app.mode === mode;

export const selectErrorModal = () => (root: AppRoot) => root.app.errorModal;

export const selectIsWalletLiteMode = () => selectIsMode('walletLite');
export const selectIsPosLoanOnboardingMode = selectIsMode('posLoanOnboarding');
export const selectIsPosLoanOnboardingV2Mode = selectIsMode('posLoanOnboardingV2');
export const selectIsPostBankingOnboarding = selectIsMode('postBankingOnboarding');

export const selectCameraStatus = (root: AppRoot) => root.app.cameraStatus;
export const selectSocialProofTiles = (root: AppRoot) => root.app.socialProofTiles;
export const selectForcedUpdateTransactionFlag = (root: AppRoot) =>
  root.app.forcedUpdateTransactionFlag;

export const selectCashControlSheetTriggerOpen = (root: AppRoot) =>
  root.app.cashControlSheet.triggerOpen;
export const selectCashControlSheetTriggerClose = (root: AppRoot) =>
  root.app.cashControlSheet.triggerClose;
export const selectCashControlCTAStatus = (root: AppRoot) => root.app.cashControlSheet.ctaStatus;

export const selectPollAvailable = (root: AppRoot) => root.app.pollAvailable;
export const selectPullToRefreshTimestamp = (root: AppRoot) => root.app.pullToRefreshTimestamp;
export const selectChecklistCompletedTask = (root: AppRoot) => root.app.checklistCompletedTask;
export const selectSavingsGoalState = (root: AppRoot) => root.app.savingsGoalStatus;
export const selectDeviceContacts = (root: AppRoot) => root.app.deviceContacts;
export const selectIsToastQueued = (toastId: string) => (root: AppRoot) =>
  root.app.queuedToastIds.includes(toastId);
