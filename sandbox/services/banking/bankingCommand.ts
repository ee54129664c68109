import type {
  BankingArguments,
  BankingCommandName,
  BankingReply,
} from '@/domain/banking/commands/bankingCommands';
import type { CustomerCall } from '../../framework/route.ts';
import { command } from '../../framework/service.ts';

/** A command whose arguments and reply are those that the app knows under this name. */
export const bankingCommand = <Name extends BankingCommandName>(
  name: Name,
  answer: (
    call: CustomerCall<BankingArguments<Name>>,
  ) => BankingReply<Name> | Promise<BankingReply<Name>>,
) => command(name, answer);
