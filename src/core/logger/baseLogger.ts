import { getLaunchArgument, isCustomerBuild } from '@/core/settings/environment';
import { fitForLog, withoutQueries } from './fitForLog';

export type LogContext = Record<string, unknown>;
export type LogLevel = 'debug' | 'info' | 'warn' | 'error';
export type LogLine = { level: LogLevel; namespace: string; message: string; context: LogContext };
export type Logger = Record<LogLevel, (message: string, context?: LogContext) => void>;

const LEVELS: LogLevel[] = ['debug', 'info', 'warn', 'error'];
/** What is measured is what customers get, and the tool that measures makes every line cost time. */
const isTerse = isCustomerBuild || getLaunchArgument('isMeasured') !== undefined;
const QUIETEST_LEVEL_WRITTEN = isTerse ? 'warn' : 'debug';

let sharedContext: LogContext = {};

function createLogger(namespace: string): Logger {
  const at =
    (level: LogLevel) =>
    (message: string, context: LogContext = {}) =>
      write({ level, namespace, message, context });
  return { debug: at('debug'), info: at('info'), warn: at('warn'), error: at('error') };
}

/**
 * Every level goes to the console's plain log: the console's own error level would raise the
 * developer overlay for failures the app has already handled.
 */
function write({ level, namespace, message, context }: LogLine) {
  if (LEVELS.indexOf(level) < LEVELS.indexOf(QUIETEST_LEVEL_WRITTEN)) return;
  try {
    globalThis.console.log(`${level.toUpperCase()} [${namespace}] ${withoutQueries(message)}`, {
      ...sharedContext,
      ...fitContext(context),
    });
  } catch {
    // A log line never fails its caller.
  }
}

/** A caller may have spread an error into the context. */
function fitContext(context: LogContext) {
  const fit = fitForLog(context);
  return typeof fit === 'object' ? fit : { error: fit };
}

export const baseLogger = {
  ...createLogger('Tamlo'),
  extend: createLogger,
  /** Adds to what every later line of every logger carries. */
  updateLoggingContext(context: LogContext) {
    sharedContext = { ...sharedContext, ...context };
  },
};
