import { typeError } from './ApiError.ts';
import { type CustomerCall, post, type Route } from './route.ts';

export type Service = {
  /** Path that the service's routes stand under. */
  at: string;
  routes: Route[];
};

export type Command = {
  name: string;
  answer: (call: CustomerCall<never>) => unknown;
};

export const command = <Arguments, Reply = void>(
  name: string,
  answer: (call: CustomerCall<Arguments>) => Reply | Promise<Reply>,
): Command => ({ name, answer });

/** The one route through which a service takes all its commands. */
export function commandRoute(commands: Command[]): Route {
  return post<{ command_name?: string }, unknown>('/command', (call) => {
    const named = commands.find(({ name }) => name === call.body.command_name);
    if (!named) throw typeError(400, 'UNKNOWN_COMMAND');
    return named.answer(call as CustomerCall<never>);
  });
}
