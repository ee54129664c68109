import { baseLogger } from '@/core/logger/baseLogger';

export const startupLogger = baseLogger.extend('App Bootstrap');
