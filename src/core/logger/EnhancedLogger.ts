/*
 * Wraps a namespaced base logger and adds the team and a sticky context to each line. The level
 * methods are closures made per instance, and they read the context when a line is written, so
 * setContext and resetContext affect later lines only.
 */
import { baseLogger, type LogContext, type Logger, type LogLevel } from './baseLogger';

export const LOGGER_FIELDS_TO_PRESERVE = ['team_tag', 'product_intent', 'feature_version'];

/** A logger whose lines name the owning team and carry a context that stays until it is reset. */
export class EnhancedLogger implements Logger {
  /**
   * These run before the constructor body has set the logger, which works because at() touches it
   * only when a line is logged.
   */
  readonly debug = this.at('debug');
  readonly info = this.at('info');
  readonly warn = this.at('warn');
  readonly error = this.at('error');

  private readonly logger: Logger;
  private readonly teamTag: string;
  private stickyContext: LogContext = {};

  constructor({ namespace, teamTag }: { namespace: string; teamTag: string }) {
    this.logger = baseLogger.extend(namespace);
    this.teamTag = teamTag;
  }

  setContext(context: LogContext): this {
    this.stickyContext = { ...this.stickyContext, ...context };
    return this;
  }

  resetContext({ preserveFields }: { preserveFields: string[] }) {
    this.stickyContext = Object.fromEntries(
      Object.entries(this.stickyContext).filter(([field]) => preserveFields.includes(field)),
    );
  }

  private at(level: LogLevel) {
    return (message: string, context?: LogContext) =>
      this.logger[level](message, { team_tag: this.teamTag, ...this.stickyContext, ...context });
  }
}
