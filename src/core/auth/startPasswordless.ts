/*
 * Has a one-time code sent by SMS or e-mail, the step before `loginPasswordless`; resolving means
 * that the provider took the request, not that the code arrived.
 */
import { config } from '@/core/settings/config';
import { AUTH_ADDRESS } from './authAddresses';
import { PASSWORDLESS_START_PATH, type PasswordlessStartBody } from './endpoints';
import { postJson } from './postToAuth';

/**
 * The reply is dropped. Without a kind, an 'invalid_grant' isn't put down to a wrong code.
 */
const start = async (body: PasswordlessStartBody, failureText: string): Promise<void> => {
  await postJson(`${AUTH_ADDRESS}${PASSWORDLESS_START_PATH}`, body, { failureText });
};

/** Sends a one-time code to the phone; the number carries its country code. */
export const startPhonePasswordless = (phoneNumber: string) =>
  start(
    { phone_number: phoneNumber, client_id: config.AUTH0_MOBILE_CLIENT_ID, connection: 'sms' },
    'Failed to execute passwordless with SMS',
  );

export const startEmailPasswordless = (email: string) =>
  start(
    { email, client_id: config.AUTH0_MOBILE_CLIENT_ID, connection: 'email', send: 'code' },
    'Failed to execute passwordless with email',
  );
