import type {
  ArgumentsOf,
  AuthenticationCommandName,
  ReplyTo,
} from '../../../src/domain/authUser/endpoints';
import type { Call, CustomerCall } from '../../framework/route.ts';
import { command, openCommand } from '../../framework/service.ts';

type Answer<Name extends AuthenticationCommandName> = ReplyTo<Name> | Promise<ReplyTo<Name>>;

/** A command whose arguments and reply are those that the app knows under this name. */
export const authenticationCommand = <Name extends AuthenticationCommandName>(
  name: Name,
  answer: (call: CustomerCall<ArgumentsOf<Name>>) => Answer<Name>,
) => command(name, answer);

export const openAuthenticationCommand = <Name extends AuthenticationCommandName>(
  name: Name,
  answer: (call: Call<ArgumentsOf<Name>>) => Answer<Name>,
) => openCommand(name, answer);
