/*
 * Derives one logger from the base logger for keychain code to share.
 */
import { baseLogger } from '@/core/logger/baseLogger';

export const keychainLogger = baseLogger.extend('Keychain Service');
