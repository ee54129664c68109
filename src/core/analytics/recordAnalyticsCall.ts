import { isCustomerBuild } from '@/core/settings/environment';
import type { AnalyticsCall } from '@/platform/analytics';
import { logger } from './logger';

declare global {
  /** What would have been sent, newest last; for browser tests and developers. */
  var analyticsCalls: AnalyticsCall[] | undefined;
}

const KEPT_CALLS = 500;
let isMissingServiceReported = false;

/** Takes a call in place of the service that this build doesn't reach. */
export function recordAnalyticsCall(call: AnalyticsCall) {
  if (!isMissingServiceReported)
    logger.warn('This build has no analytics service; nothing is sent');
  isMissingServiceReported = true;
  if (isCustomerBuild) return;

  globalThis.analyticsCalls ??= [];
  globalThis.analyticsCalls.push(call);
  if (globalThis.analyticsCalls.length > KEPT_CALLS) globalThis.analyticsCalls.shift();
}
