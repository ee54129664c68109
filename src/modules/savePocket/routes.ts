import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PocketIconConfig } from '@/domain/banking/endpoints';

type Modal = { isModal?: boolean };

/** How money is put into a goal: the first time, or later on. */
export type GoalTransferParams = {
  /** Absent while the goal is being made. */
  pocketId?: string;
  pocketName?: string;
  goalAmount?: number;
  iconConfig?: PocketIconConfig;
  isRecurrent?: boolean;
} & Modal;

export type SavePocketRoutes = {
  SavePocketDetails: { pocketId: string };
  RoundUpsScreen: undefined;
  SavePocketGoalName: Modal | undefined;
  SavePocketGoalIcon: { pocketName: string } & Modal;
  SavePocketGoalAmount: { pocketName: string; pocketIcon: string; pocketColor: string } & Modal;
  SavePocketGoalTransfer: GoalTransferParams;
  /** For customers who don't have the newer way yet. */
  CreateSavePocket: Modal | undefined;
  GoalTransfer: GoalTransferParams;
};

export type SavePocketStackRoutes = {
  SavePocket: NavigatorScreenParams<SavePocketRoutes> | undefined;
};
