/*
 * One logger shared by the sign-in steps, under one namespace.
 */
import { baseLogger } from '@/core/logger/baseLogger';

export const signInLogger = baseLogger.extend('Session Manager');
