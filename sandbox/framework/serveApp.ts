import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type MiddlewareHandler } from 'hono';
import { compress } from 'hono/compress';
import { contentPolicies } from '../../scripts/support/contentPolicy.ts';
import { PLAYED_HOSTS } from './partnersHosts.ts';

/**
 * The exported web build; pages that aren't files open the app, which finds its own way. They may do what customers' pages
 * may, so that the browser tests notice what the policy stops.
 */
export function serveApp(folder: string) {
  if (!existsSync(join(folder, 'index.html'))) throw new Error(`No web build in "${folder}".`);
  const app = new Hono();
  const policies: Record<string, string> = contentPolicies(folder, PLAYED_HOSTS);
  app.get('/_expo/static/*', keepFiles());
  app.use(compress());
  app.use(async (context, next) => {
    await next();
    const isPage = context.res.headers.get('content-type')?.startsWith('text/html');
    if (isPage)
      context.header('content-security-policy', policies[context.req.path] ?? policies.default);
  });
  app.use(serveStatic({ root: folder, precompressed: true }));
  app.get('*', async (context, next) => {
    if (!context.req.header('accept')?.includes('text/html')) return next();
    return serveStatic({ root: folder, path: 'index.html' })(context, next);
  });
  return app;
}

/**
 * For files whose names change with what is in them. Each page asks for hundreds, and each test for the same ones:
 * reading and compressing them anew would keep this process busier than all services together.
 */
function keepFiles(): MiddlewareHandler {
  const kept = new Map<string, { body: ArrayBuffer; headers: Headers }>();
  return async (context, next) => {
    const name = `${context.req.path} ${context.req.header('accept-encoding')}`;
    const file = kept.get(name);
    if (file) return new Response(file.body, file);
    await next();
    const { res } = context;
    if (res.status !== 200) return;
    res.headers.set('cache-control', 'max-age=31536000, immutable');
    const body = await res.arrayBuffer();
    kept.set(name, { body, headers: res.headers });
    context.res = new Response(body, res);
  };
}
