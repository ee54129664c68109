import { baseLogger } from '@/core/logger/baseLogger';

export const logger = baseLogger.extend('Local Notifications');
