import type { LogContext } from '@/core/logger/baseLogger';

/** Each generation of the screen logs in its own name and manner. */
export type LogError = (message: string, error: unknown, context: LogContext) => void;
