/*
 * Gives the session code one shared logger, extended from the app's base logger.
 */
import { baseLogger } from '@/core/logger/baseLogger';

export const sessionLogger = baseLogger.extend('Session Service');
