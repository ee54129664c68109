import { once } from 'node:events';
import { createServer } from 'node:net';
import { UserError } from '../support/UserError.ts';

export async function requireFreePort(port: number, option: string) {
  // Some systems give out the same port once for every address and once for the loopback one.
  for (const host of [undefined, '127.0.0.1']) {
    const server = createServer().listen(port, host);
    try {
      await once(server, 'listening');
    } catch (error) {
      const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
      throw new UserError(
        `Port ${port} is ${isTaken ? 'taken' : 'not allowed'}. Choose another: npm start -- ${option} N`,
      );
    }
    server.close();
    await once(server, 'close');
  }
}
