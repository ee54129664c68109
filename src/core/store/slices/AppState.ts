import type { ProductName } from 'vantu-ui/theme/productNames';
import type { DeviceContact } from '@/platform/contacts/DeviceContact';
import type { Bulletin } from './bulletins';

export type ErrorModalPayload = {
  headerText?: string;
  subheaderText?: string;
  buttonText?: string;
  product?: ProductName;
  icon?: string;
};

/** A flow that changes how the whole shell behaves. */
export type AppMode =
  'lite' | 'walletLite' | 'posLoanOnboarding' | 'posLoanOnboardingV2' | 'postBankingOnboarding';

export type CameraStatus =
  'CAMERA_INITIALIZING' | 'CAMERA' | 'CAMERA_DENIED' | 'CAMERA_ERROR' | 'CAMERA_IDLE';

export type SavingsGoalStatus = {
  goalCreated?: boolean;
  externalAccountAction?: 'WALLET_ACCOUNT_CONFIGURED';
};

/** What other customers do, told on the discover tab. */
export type SocialProofTile = {
  id: string;
  header: string;
  subheader: string;
  buttonText?: string;
  link?: string;
  displayScreens: string;
  product?: string;
  deviceType?: string;
  image: 'GenericNotifications';
  isDismissible: true;
  isMarketingBulletin: false;
};

export type FeatureExperience = { name: string; state: 'ENABLED' | 'DISABLED' };

export type AppState = {
  errorModal: ErrorModalPayload & { isVisible: boolean };
  mode?: AppMode;
  cameraStatus?: CameraStatus;
  bulletins: Bulletin[];
  socialProofTiles: SocialProofTile[];
  /** The back end reads a pocket's transactions anew unless it is `false` here: nothing has moved since they came. */
  forcedUpdateTransactionFlag: Record<string, boolean>;
  cashControlSheet: {
    triggerOpen: boolean;
    triggerClose: boolean;
    ctaStatus: { billPayCTASeen: boolean };
  };
  pollAvailable: boolean;
  /** Milliseconds since the epoch. */
  pullToRefreshTimestamp?: number;
  checklistCompletedTask?: { taskType: string };
  savingsGoalStatus: SavingsGoalStatus;
  shouldShowAttPrompt: boolean;
  queuedToastIds: string[];
  deviceContacts: { contacts: DeviceContact[] };
  featureExperiences: FeatureExperience[];
};
