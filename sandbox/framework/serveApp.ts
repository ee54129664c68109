import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';

/** The exported web build; pages that aren't files open the app, which finds its own way. */
export function serveApp(folder: string) {
  if (!existsSync(join(folder, 'index.html'))) throw new Error(`No web build in "${folder}".`);
  const app = new Hono();
  app.use(compress());
  app.use(serveStatic({ root: folder, precompressed: true }));
  app.get('*', async (context, next) => {
    if (!context.req.header('accept')?.includes('text/html')) return next();
    return serveStatic({ root: folder, path: 'index.html' })(context, next);
  });
  return app;
}
