import type { Customer } from '../customers/Customer.ts';
import type { Grant } from '../services/identity/grants.ts';
import type { SandboxState } from './SandboxState.ts';

/** What a handler learns of one request. */
export type Call<Body = undefined> = {
  state: SandboxState;
  path: string;
  /** The `:name`s of the route's path. */
  params: Record<string, string>;
  query: Record<string, string | undefined>;
  body: Body;
  headers: Headers;
};

export type CustomerCall<Body = undefined> = Call<Body> & {
  customer: Customer;
  /** The sign-in that the access token came from. */
  grant: Grant;
  /** Scopes of the access token. */
  scopes: string[];
};

type Method = 'GET' | 'REPORT' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

type Answer<Reply> = Reply | Promise<Reply>;

export type Route = {
  method: Method;
  path: string;
  /** Does its work as often as it is asked to, whatever key comes along. */
  ignoresKeys?: boolean;
} & (
  | { open: true; answer: (call: Call<never>) => unknown }
  | { open: false; answer: (call: CustomerCall<never>) => unknown }
);

/** Routes for signed-in customers. A text is sent as text, anything else as JSON. */
export const get = <Reply>(path: string, answer: (call: CustomerCall) => Answer<Reply>): Route => ({
  method: 'GET',
  path,
  open: false,
  answer,
});

const signedIn =
  (method: Method) =>
  <Body, Reply = void>(
    path: string,
    answer: (call: CustomerCall<Body>) => Answer<Reply>,
  ): Route => ({ method, path, open: false, answer });

export const post = signedIn('POST');
export const put = signedIn('PUT');
export const patch = signedIn('PATCH');
export const del = signedIn('DELETE');

/** Routes that anyone may call. */
export const openGet = <Reply>(path: string, answer: (call: Call) => Answer<Reply>): Route => ({
  method: 'GET',
  path,
  open: true,
  answer,
});

/** A read whose question stands in its body. */
export const openReport = <Reply>(path: string, answer: (call: Call) => Answer<Reply>): Route => ({
  method: 'REPORT',
  path,
  open: true,
  answer,
});

export const openPost = <Body, Reply = void>(
  path: string,
  answer: (call: Call<Body>) => Answer<Reply>,
): Route => ({ method: 'POST', path, open: true, answer });
