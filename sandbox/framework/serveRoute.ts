import { setTimeout as wait } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context } from 'hono';
import { ApiError, typeError } from './ApiError.ts';
import { answer } from './answer.ts';
import { bareFor } from './bareReplies.ts';
import { takeFault } from './faults.ts';
import { lateReply } from './lateReplies.ts';
import { recordRequest } from './recordedRequest.ts';
import type { Route } from './route.ts';
import type { SandboxState } from './SandboxState.ts';

export type SandboxContext = Context<{ Bindings: HttpBindings }>;

/** Takes one request through the state's record, its faults and the route's handler. */
export async function serveRoute(
  route: Route,
  state: SandboxState,
  context: SandboxContext,
  mayLack?: string[],
) {
  const { req, env } = context;
  const body = await readBody(req.raw);
  const record = recordRequest(req.raw, body);
  state.requests.push(record);

  const fault = takeFault(state.faults, req.method, req.path);
  if (fault?.delayMs) await wait(fault.delayMs);

  const call = {
    state,
    path: req.path,
    params: req.param() as Record<string, string>,
    query: req.query(),
    body,
    headers: req.raw.headers,
  };
  const response =
    fault?.status === undefined
      ? await answer(route, call)
          .then((reply) => bareFor(call, reply, mayLack))
          .then(toResponse, toErrorResponse)
          .then((reply) => lateReply(state, req.raw, reply))
      : Response.json(fault.body ?? { type: 'FAULT' }, { status: fault.status });
  record.status = response.status;
  response.headers.set('date', new Date(state.clock.now()).toUTCString());
  if (fault?.cutConnection) env.outgoing.destroy();
  else if (fault?.loseReply) garble(env.outgoing);
  else return response;
  return RESPONSE_ALREADY_SENT;
}

/** Once a reply has begun, no browser sends the request again by itself. This one contradicts itself. */
function garble({ socket }: HttpBindings['outgoing']) {
  socket?.write('HTTP/1.1 200 OK\r\ncontent-length: 1\r\ncontent-length: 2\r\n\r\n');
  socket?.destroySoon();
}

function toResponse(reply: unknown): Response {
  if (reply instanceof Response) return reply;
  // Null is an answer of its own: there is none of what was asked for.
  return typeof reply === 'string'
    ? new Response(reply)
    : Response.json(reply === undefined ? {} : reply);
}

export function toErrorResponse(error: unknown): Response {
  if (error instanceof ApiError) return Response.json(error.body, { status: error.status });
  console.error(error);
  return toErrorResponse(typeError(500, 'SANDBOX_ERROR', { message: String(error) }));
}

/** Form and JSON bodies alike come as a record; a request without one as nothing. */
async function readBody(request: Request): Promise<unknown> {
  const text = await request.text();
  if (text === '') return undefined;
  if (request.headers.get('content-type')?.startsWith('application/x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(text));
  }
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
