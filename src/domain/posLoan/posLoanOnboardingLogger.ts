/*
 * Gives the onboarding its own logger, extended from the shared one.
 */
import { baseLogger } from '@/core/logger/baseLogger';

export const posLoanOnboardingLogger = baseLogger.extend('Pay Later Onboarding');
