import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DeviceContact } from '@/platform/contacts/DeviceContact';
import { customerLeft } from '../customerLeft';
import type {
  AppMode,
  AppState,
  CameraStatus,
  ErrorModalPayload,
  FeatureExperience,
  SavingsGoalStatus,
  SocialProofTile,
} from './AppState';
import type { Bulletin } from './bulletins';

// What the error modal says when nobody knows better.
addStrings({
  errorModalDefaultHeader: 'Something went wrong',
  errorModalDefaultSubheader: 'Please try again in a moment.',
  errorModalDefaultButtonText: 'OK',
});

const initialState: AppState = {
  errorModal: { isVisible: false },
  bulletins: [],
  socialProofTiles: [],
  forcedUpdateTransactionFlag: {},
  cashControlSheet: {
    triggerOpen: false,
    triggerClose: false,
    ctaStatus: { billPayCTASeen: false },
  },
  pollAvailable: false,
  savingsGoalStatus: {},
  shouldShowAttPrompt: false,
  queuedToastIds: [],
  deviceContacts: { contacts: [] },
  featureExperiences: [],
};

function setFeatureExperience(
  state: AppState,
  name: string,
  experienceState: FeatureExperience['state'],
) {
  const held = state.featureExperiences.find((experience) => experience.name === name);
  if (held) held.state = experienceState;
  else state.featureExperiences.push({ name, state: experienceState });
}

/** Interface state of the whole app that no single product owns. */
export const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    showErrorModal(state, { payload }: PayloadAction<ErrorModalPayload | undefined>) {
      state.errorModal = {
        ...payload,
        isVisible: true,
        headerText: payload?.headerText ?? templateTs1('errorModalDefaultHeader'),
        subheaderText: payload?.subheaderText ?? templateTs1('errorModalDefaultSubheader'),
        buttonText: payload?.buttonText ?? templateTs1('errorModalDefaultButtonText'),
      };
    },
    /** Keeps the texts, which stay on screen while the modal fades out. */
    hideErrorModal(state) {
      state.errorModal.isVisible = false;
    },

    setAppMode(state, { payload }: PayloadAction<AppMode>) {
      state.mode = payload;
    },
    clearAppMode(state) {
      state.mode = undefined;
    },

    updateCameraStatus(state, { payload }: PayloadAction<CameraStatus>) {
      state.cameraStatus = payload;
    },

    setBulletins(state, { payload }: PayloadAction<Bulletin[]>) {
      state.bulletins = payload;
    },
    clearBulletins(state) {
      state.bulletins = [];
    },
    setSocialProofTiles(state, { payload }: PayloadAction<SocialProofTile[]>) {
      state.socialProofTiles = payload;
    },
    clearSocialProofTiles(state) {
      state.socialProofTiles = [];
    },

    /** Adds to the pockets already waiting, which another command may have flagged. */
    setForcedUpdateTransactionFlag(state, { payload }: PayloadAction<Record<string, true>>) {
      Object.assign(state.forcedUpdateTransactionFlag, payload);
    },
    /** Money has moved, and may show in any pocket. */
    forceUpdateOfAllTransactions(state) {
      state.forcedUpdateTransactionFlag = {};
    },
    /** For the transactions query, once it has read the pocket anew. */
    clearForcedUpdateTransactionFlag(state, { payload: pocketId }: PayloadAction<string>) {
      state.forcedUpdateTransactionFlag[pocketId] = false;
    },

    triggerOpenCashControlSheet(state, { payload }: PayloadAction<boolean>) {
      state.cashControlSheet.triggerOpen = payload;
    },
    triggerCloseCashControlSheet(state, { payload }: PayloadAction<boolean>) {
      state.cashControlSheet.triggerClose = payload;
    },
    /** The customer knows what paying bills is. */
    setBillPayCTASeen(state) {
      state.cashControlSheet.ctaStatus.billPayCTASeen = true;
    },
    clearCashControlSheet(state) {
      state.cashControlSheet = initialState.cashControlSheet;
    },

    setPollAvailable(state, { payload }: PayloadAction<boolean>) {
      state.pollAvailable = payload;
    },
    setPullToRefreshTimestamp(state, { payload }: PayloadAction<number>) {
      state.pullToRefreshTimestamp = payload;
    },
    setChecklistCompletedTask(state, { payload }: PayloadAction<{ taskType: string }>) {
      state.checklistCompletedTask = payload;
    },
    clearChecklistCompletedTask(state) {
      state.checklistCompletedTask = undefined;
    },
    setSavingsGoalStatus(state, { payload }: PayloadAction<SavingsGoalStatus>) {
      Object.assign(state.savingsGoalStatus, payload);
    },
    clearSavingsGoalStatus(state) {
      state.savingsGoalStatus = {};
    },
    setShouldShowAttPrompt(state, { payload }: PayloadAction<boolean>) {
      state.shouldShowAttPrompt = payload;
    },
    setDeviceContacts(state, { payload }: PayloadAction<DeviceContact[]>) {
      state.deviceContacts = { contacts: payload };
    },

    addToastToQueue(state, { payload: toastId }: PayloadAction<string>) {
      if (!state.queuedToastIds.includes(toastId)) state.queuedToastIds.push(toastId);
    },
    removeToastFromQueue(state, { payload: toastId }: PayloadAction<string>) {
      state.queuedToastIds = state.queuedToastIds.filter((id) => id !== toastId);
    },

    enableInterstitialCrossSellScreenFeatureExperience(
      state,
      { payload }: PayloadAction<{ name: string }>,
    ) {
      setFeatureExperience(state, payload.name, 'ENABLED');
    },
    disableAppFeatureExperience(state, { payload }: PayloadAction<{ name: string }>) {
      setFeatureExperience(state, payload.name, 'DISABLED');
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, ({ errorModal }) => ({ ...initialState, errorModal }));
  },
});

export const {
  showErrorModal,
  hideErrorModal,
  setAppMode,
  clearAppMode,
  updateCameraStatus,
  setBulletins,
  clearBulletins,
  setSocialProofTiles,
  clearSocialProofTiles,
  setForcedUpdateTransactionFlag,
  clearForcedUpdateTransactionFlag,
  forceUpdateOfAllTransactions,
  triggerOpenCashControlSheet,
  triggerCloseCashControlSheet,
  setBillPayCTASeen,
  clearCashControlSheet,
  setPollAvailable,
  setPullToRefreshTimestamp,
  setChecklistCompletedTask,
  clearChecklistCompletedTask,
  setSavingsGoalStatus,
  clearSavingsGoalStatus,
  setShouldShowAttPrompt,
  setDeviceContacts,
  addToastToQueue,
  removeToastFromQueue,
  enableInterstitialCrossSellScreenFeatureExperience,
  disableAppFeatureExperience,
} = appSlice.actions;
