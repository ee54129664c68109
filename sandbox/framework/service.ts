import type { WebSocket } from 'ws';
import { typeError } from './ApiError.ts';
import { answer } from './answer.ts';
import { type Call, type CustomerCall, openPost, post, type Route } from './route.ts';
import type { SandboxState } from './SandboxState.ts';

export type Service = {
  /** Path that the service's routes stand under. */
  at: string;
  routes: Route[];
  /**
   * Members of its replies that the real back end may leave out, as `price`, or `order.price` where other records always
   * have theirs. One customer gets none of them.
   */
  mayLack?: string[];
  /** Speaks through the sockets that are opened under the same path. */
  openSocket?: (socket: WebSocket, state: SandboxState, query: URLSearchParams) => void;
};

export type Command = {
  name: string;
  answer: (call: CustomerCall<never>) => unknown;
};

/** A command that anyone may send. */
export type OpenCommand = {
  name: string;
  answer: (call: Call<never>) => unknown;
};

export const command = <Arguments, Reply = void>(
  name: string,
  answer: (call: CustomerCall<Arguments>) => Reply | Promise<Reply>,
): Command => ({ name, answer });

export const openCommand = <Arguments, Reply = void>(
  name: string,
  answer: (call: Call<Arguments>) => Reply | Promise<Reply>,
): OpenCommand => ({ name, answer });

type CommandBody = { command_name?: string };

/** The one route through which a service takes all its commands. */
export function commandRoute(commands: Command[], openCommands: OpenCommand[] = []): Route {
  const forCustomers = post<CommandBody, unknown>('/command', (call) => {
    const named = commands.find(({ name }) => name === call.body.command_name);
    if (!named) throw typeError(400, 'UNKNOWN_COMMAND');
    return named.answer(call as CustomerCall<never>);
  });
  if (openCommands.length === 0) return forCustomers;
  return openPost<CommandBody, unknown>('/command', (call) => {
    const open = openCommands.find(({ name }) => name === call.body.command_name);
    return open ? open.answer(call as Call<never>) : answer(forCustomers, call);
  });
}
