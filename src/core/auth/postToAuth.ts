import { POST } from '@/core/api/constants/generalConstants';
import {
  APPLICATION_FORM_URLENCODED,
  APPLICATION_JSON,
  CONTENT_TYPE,
  DEVICE_ID_HEADER,
  VANTU_CLIENT_PLATFORM_HEADER,
  VANTU_CLIENT_VERSION_HEADER,
} from '@/core/api/constants/headers';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { config } from '@/core/settings/config';
import { standInUrl } from '@/core/settings/environment';
import { THIRTY_SEC_IN_MS } from '@/core/time/timeConstants';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { getDeviceId } from '@/platform/device/getDeviceId';
import { getPlatformName } from '@/platform/os';
import {
  Auth0ClientError,
  authLogger,
  isAuth0TokenError,
  logAuthFailure,
  mapAuth0FetchError,
  type SignInKind,
} from './authErrors';

/**
 * Both addresses fall back to this one when `standInUrl` gives null or undefined.
 */
const tenant = `https://${config.AUTH0_MOBILE_DOMAIN}`;

export const AUTH_ADDRESS = standInUrl(STAND_IN_PATHS.AUTH) ?? tenant;
/** Passcodes and last four digits go to a path of their own on the stand-in. */
export const PASSCODE_AUTH_ADDRESS = standInUrl(STAND_IN_PATHS.AUTH_LOGIN) ?? tenant;

type Content = { body: string; headers: Record<string, string> };

type OnFailure = {
  /** The log's line; what was sent never gets there. */
  failureText: string;
  kind?: SignInKind;
};

/**
 * Unlike a form, JSON carries the device id in a header; form callers put it among their fields.
 */
export async function postJson<Reply>(url: string, body: object, onFailure: OnFailure) {
  const headers = { [CONTENT_TYPE]: APPLICATION_JSON, [DEVICE_ID_HEADER]: await getDeviceId() };
  return post<Reply>(url, { headers, body: JSON.stringify(body) }, onFailure);
}

/** Leaves out the fields that weren't given. */
export function postForm<Reply>(
  url: string,
  fields: Record<string, string | undefined>,
  onFailure: OnFailure,
) {
  const headers = { [CONTENT_TYPE]: APPLICATION_FORM_URLENCODED };
  const form = new URLSearchParams();
  for (const [name, value] of Object.entries(fields)) {
    // Only undefined is left out. An empty string is still sent, as `name=`.
    if (value !== undefined) form.append(name, value);
  }
  return post<Reply>(url, { headers, body: form.toString() }, onFailure);
}

async function post<Reply>(url: string, content: Content, onFailure: OnFailure): Promise<Reply> {
  const { failureText, kind } = onFailure;
  // Gets here when there is no usable answer: no connection, a timeout, or a body that isn't JSON.
  // The error goes on as it was thrown, not as an `Auth0Error`, so callers can tell an unanswered
  // request from a refused one.
  const { reply, status, ok } = await receive(url, content).catch((error) => {
    authLogger.error(`Auth request error: ${failureText}`, { error });
    throw error;
  });
  // Both checks count: a status of 200 with `{ error: 'invalid_grant' }` in the body is still a
  // refusal.
  if (ok && !isAuth0TokenError(reply)) return reply as Reply;

  // A status of 502 with a JSON body that has no `error` ends as a client error naming the status.
  const error = isAuth0TokenError(reply)
    ? mapAuth0FetchError(reply, kind)
    : new Auth0ClientError(`Unexpected reply with status ${status}`);
  logAuthFailure(failureText, error);
  throw error;
}

async function receive(url: string, { body, headers }: Content) {
  // Every request of the app may be waiting for this one, so it can't be left hanging.
  const abortion = new AbortController();
  const timeout = setTimeout(() => abortion.abort(), THIRTY_SEC_IN_MS);
  try {
    const response = await fetch(url, {
      method: POST,
      headers: {
        ...headers,
        [VANTU_CLIENT_PLATFORM_HEADER]: getPlatformName(),
        [VANTU_CLIENT_VERSION_HEADER]: getAppVersionNumber(),
      },
      body,
      signal: abortion.signal,
    });
    // Read inside the `try`, so that the time limit covers a slow body as well as slow headers.
    const reply: unknown = await response.json();
    return { reply, status: response.status, ok: response.ok };
  } finally {
    // Runs after success and failure alike, so no timer outlives its request.
    clearTimeout(timeout);
  }
}
