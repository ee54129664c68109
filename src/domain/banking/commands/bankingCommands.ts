import type { CheckDepositCommands } from './checkDepositCommandTypes';
import type { LinkedAccountCommands } from './linkedAccountCommandTypes';
import type { PocketCommands } from './pocketCommandTypes';
import type { TransactionCommands } from './transactionCommandTypes';
import type { TransferCommands } from './transferCommandTypes';
import type { VantuToVantuOnboardingCommands } from './vantuToVantuOnboardingTypes';
import type { SendCommands } from './vantuToVantuSendTypes';
import type { VerificationCommands } from './verificationCommandTypes';

/** Every command of the banking service by its `command_name`; all go to its one command path. */
export type BankingCommands = TransferCommands &
  PocketCommands &
  TransactionCommands &
  SendCommands &
  VantuToVantuOnboardingCommands &
  LinkedAccountCommands &
  CheckDepositCommands &
  VerificationCommands;

export type BankingCommandName = keyof BankingCommands;
export type BankingArguments<Name extends BankingCommandName> = Parameters<
  BankingCommands[Name]
>[0];
export type BankingReply<Name extends BankingCommandName> = ReturnType<BankingCommands[Name]>;
