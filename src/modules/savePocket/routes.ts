import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';

type Modal = { isModal?: boolean };

/** A goal as the customer describes it before it is made. Icon and colour are places in their lists. */
export type GoalDescription = {
  pocketName: string;
  pocketIcon: number;
  pocketColor: number;
  /** Dollars. */
  goalAmount?: number;
};

/** How money is put into a goal: one that is being made, or one that is there. */
export type GoalTransferParams = Partial<GoalDescription> & {
  /** The goal's pocket; absent while it is being made. */
  toAccountId?: string;
  /** Where the money is proposed to come from. */
  fromAccountId?: string;
  /** The goal is there, and only gets more money. */
  isEditing?: boolean;
  /** Opened to have the money go there again and again. */
  isRecurrent?: boolean;
  transferType?: TransferType;
  accountSelectOptions?: { canChangeFromAccount?: boolean; canChangeToAccount?: boolean };
} & Modal;

type OfPocket = { pocketId: string };

export type SavePocketRoutes = {
  SavePocketDetails: OfPocket;
  SavePocketSettings: OfPocket;
  RenameSavePocket: OfPocket;
  ChangeSavePocketIcon: OfPocket;
  SavePocketSetGoal: OfPocket;
  DeleteSavePocket: OfPocket;
  DeletePocketDisclaimer: undefined;
  AboutSplitApy: OfPocket;
  SavePocketExitModal: undefined;
  RoundUpsScreen: undefined;
  SavePocketGoalName: Modal | undefined;
  SavePocketGoalIcon: { pocketName: string } & Modal;
  SavePocketGoalAmount: Omit<GoalDescription, 'goalAmount'> & Modal;
  SavePocketGoalTransfer: GoalTransferParams;
  /** For customers who don't have the newer way yet. */
  CreateSavePocket: Modal | undefined;
  CreateSavePocketIcon: { pocketName: string } & Modal;
  GoalTransfer: Omit<GoalTransferParams, 'isRecurrent'> & { enableRecurring?: boolean };
};

export type SavePocketStackRoutes = {
  SavePocket: NavigatorScreenParams<SavePocketRoutes> | undefined;
};
