import type { NavigatorScreenParams } from '@react-navigation/native';

export type BankingRoutes = { Banking: { initPage?: 'checking' | 'savings' } | undefined };

/** Where the screen leads, as it opens it. */
export type BankingTargets = {
  MoveMoney: NavigatorScreenParams<{
    DirectDeposit: Record<string, never>;
    RedIdir: undefined;
  }>;
  SavePocket: NavigatorScreenParams<{
    SavePocketDetails: { pocketId: string };
    SavePocketGoalName: undefined;
    CreateSavePocket: { isModal: false };
  }>;
  PaycheckAutosave: NavigatorScreenParams<{ PaycheckAutosaveLanding: undefined }>;
};
