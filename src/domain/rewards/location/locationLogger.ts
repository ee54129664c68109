import { baseLogger } from '@/core/logger/baseLogger';

export const locationLogger = baseLogger.extend('Location Service');
