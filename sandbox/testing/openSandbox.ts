import { randomUUID } from 'node:crypto';
import { addDays } from 'date-fns';
import { decodeJwt } from 'jose';
import {
  AUTH0_PASSCODE_GRANT_TYPE,
  AUTH0_PASSCODE_REALM,
  AUTH0_PASSWORDLESS_GRANT_TYPE,
  type TokenReply,
} from '../../src/core/auth/endpoints.ts';
import { PASSCODE_USER_EMAIL_JWT_KEY, SCOPES } from '../../src/core/session/claims.ts';
import type { Situation } from '../customers/Customer.ts';
import { customerSeeds } from '../customers/customerSeeds.ts';
import { demoCustomers } from '../customers/demoCustomers.ts';
import { startSandbox } from '../server.ts';

type Sending = { token?: string; headers?: Record<string, string> };

/** A sandbox on a port of its own, with the steps that tests of its services repeat. */
export async function openSandbox() {
  const { port, close } = await startSandbox({ port: 0 });
  let session = randomUUID();

  async function send(method: string, path: string, body?: unknown, sending: Sending = {}) {
    const isForm = body instanceof URLSearchParams;
    const reply = await fetch(`http://localhost:${port}${path}`, {
      method,
      body: isForm || body === undefined ? body : JSON.stringify(body),
      headers: {
        'x-sandbox-session': session,
        ...(!isForm && { 'content-type': 'application/json' }),
        ...(sending.token && { authorization: `Bearer ${sending.token}` }),
        ...sending.headers,
      },
    });
    return { status: reply.status, body: await reply.json() };
  }

  const post = (path: string, body: unknown, sending?: Sending) =>
    send('POST', path, body, sending);
  const get = (path: string, sending?: Sending) => send('GET', path, undefined, sending);

  const startCode = (phone: string) =>
    post('/auth/passwordless/start', { phone_number: `+1${phone}`, connection: 'sms' });

  const grantByCode = (phone: string, otp: string) =>
    post(
      '/auth/oauth/token',
      new URLSearchParams({
        grant_type: AUTH0_PASSWORDLESS_GRANT_TYPE,
        realm: 'sms',
        username: `+1${phone}`,
        otp,
      }),
    );

  const grantBySecret = (secret: Record<string, string>) =>
    post(
      '/auth/login/oauth/token',
      new URLSearchParams({
        grant_type: AUTH0_PASSCODE_GRANT_TYPE,
        realm: AUTH0_PASSCODE_REALM,
        ...secret,
      }),
    );

  /** Whole days by the calendar, one of which has 23 hours in spring, and another 25 in fall. */
  async function passDays(days: number) {
    const { now } = (await get('/sandbox/clock')).body;
    const advanceMs = addDays(now, days).getTime() - Date.parse(now);
    await post('/sandbox/clock', { advanceMs });
  }

  /** Signs in as far as the customer can get: by the code, then by the passcode, which is chosen if there is none yet. */
  async function signInAs(customer: {
    phone: string;
    code: string;
    passcode: string;
  }): Promise<TokenReply> {
    const { phone, code, passcode } = customer;
    await startCode(phone);
    const { body: byCode } = await grantByCode(phone, code);
    const token = byCode.access_token;
    if (byCode.scope === SCOPES.SET_PASSCODE) {
      const choice = { command_name: 'SET_PASSCODE', passcode };
      await post('/zarrow/authentication/command', choice, { token });
      return signInAs(customer);
    }
    if (byCode.scope !== SCOPES.LOGIN_WITH_PASSCODE) return byCode;
    const username = String(decodeJwt(token)[PASSCODE_USER_EMAIL_JWT_KEY]);
    return (await grantBySecret({ username, password: passcode, token })).body;
  }

  const signIn = (situation: Situation) => signInAs(customerWho(situation));

  return {
    close,
    passDays,
    signIn,
    signInAs,
    get,
    post,
    send,
    startCode,
    grantByCode,
    grantBySecret,
    /** What follows happens in a state that nobody has used. */
    startAfresh() {
      session = randomUUID();
    },
  };
}

export function customerWho(situation: Situation) {
  const found = demoCustomers[customerSeeds.findIndex((seed) => seed.situation === situation)];
  if (!found) throw new Error(`No demo customer is in the situation "${situation}"`);
  return found;
}
