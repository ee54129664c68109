import { baseLogger } from '@/core/logger/baseLogger';
import { getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import {
  USER_AUTH_EMAIL,
  USER_AUTH_PHONE_NUMBER,
  USER_PREFERRED_FIRST_NAME,
} from './signInDetails';

const logger = baseLogger.extend('Passcode Sign In Manager');

/** Whom the passcode screen greets, as far as the device remembers. */
export async function getPasscodeSignInAsyncStorageObject() {
  logger.info('Attempting to get auxiliary passcode sign in info from async storage');
  const details = {
    email: await read(USER_AUTH_EMAIL),
    phone_number: await read(USER_AUTH_PHONE_NUMBER),
    first_name: await read(USER_PREFERRED_FIRST_NAME),
  };
  logger.info('Successfully retrieved credentials from async storage');
  return details;
}

const read = async (key: string): Promise<string | undefined> => {
  const text = await getItemFromAsyncStorage(key).catch(() => null);
  return text ?? undefined;
};
