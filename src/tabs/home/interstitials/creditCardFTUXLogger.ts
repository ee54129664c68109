/*
 * Gives the hooks of the card welcome one shared, named logger.
 */
import { baseLogger } from '@/core/logger/baseLogger';

export const creditCardFTUXLogger = baseLogger.extend('Credit Card FTUX');
