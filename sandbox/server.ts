import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener, type HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { WebSocketServer } from 'ws';
import { STAND_IN_PATHS } from '../src/core/api/constants/standInPaths.ts';
import { control } from './control.ts';
import { notFound } from './framework/ApiError.ts';
import { openGet, type Route } from './framework/route.ts';
import { States } from './framework/SandboxState.ts';
import { serveApp } from './framework/serveApp.ts';
import { type SandboxContext, serveRoute } from './framework/serveRoute.ts';
import { SESSION_HEADER } from './framework/sessionHeader.ts';
import { services } from './services.ts';

export type SandboxOptions = {
  /** 0 takes any free port. */
  port: number;
  /** Folder of the exported web build, served at the same address. */
  staticDir?: string;
};

const LOOPBACK = '127.0.0.1';

const unknownRoute = openGet('/*', () => {
  throw notFound('UNKNOWN_ROUTE');
});

export async function startSandbox({ port, staticDir }: SandboxOptions) {
  const states = new States();
  const app = new Hono<{ Bindings: HttpBindings }>({ strict: false });
  const serve = (route: Route, mayLack?: string[]) => (context: SandboxContext) =>
    serveRoute(route, states.of(context.req.header(SESSION_HEADER)), context, mayLack);

  const allowMethods = ['GET', 'REPORT', 'POST', 'PUT', 'PATCH', 'DELETE'];
  app.use(cors({ origin: '*', allowMethods, exposeHeaders: ['*'], maxAge: 600 }));
  app.route('/sandbox', control(states));
  for (const { at, routes, mayLack } of services) {
    for (const route of routes) {
      app.on(route.method, `${at}${route.path}`.replace(/\/$/, ''), serve(route, mayLack));
    }
  }
  for (const family of Object.values(STAND_IN_PATHS)) app.all(`${family}/*`, serve(unknownRoute));
  if (staticDir) app.route('/', serveApp(staticDir));

  // Kept as long as a gateway keeps them.
  const server = createServer({ keepAliveTimeout: 60_000 }, getRequestListener(app.fetch));
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, stream, head) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', `http://${LOOPBACK}`);
    const openSocket = services.find(({ at }) => pathname.startsWith(`${at}/`))?.openSocket;
    if (!openSocket) return stream.destroy();
    const state = states.of(searchParams.get('session') || undefined);
    sockets.handleUpgrade(request, stream, head, (socket) =>
      openSocket(socket, state, searchParams),
    );
  });
  server.listen(port, LOOPBACK);
  await once(server, 'listening');
  return {
    port: (server.address() as AddressInfo).port,
    async close() {
      states.close();
      for (const socket of sockets.clients) socket.terminate();
      server.closeAllConnections();
      server.close();
      await once(server, 'close');
    },
  };
}
