import { isCustomerBuild } from '@/core/settings/environment';
import type { AnalyticsCall } from '@/platform/analytics';

declare global {
  /** What would have been sent, newest last; for tests and developers. */
  var analyticsCalls: AnalyticsCall[] | undefined;
}

const KEPT_CALLS = 500;

/** Takes a call in place of the service that this build doesn't reach. */
export function recordAnalyticsCall(call: AnalyticsCall) {
  if (isCustomerBuild) return;

  globalThis.analyticsCalls ??= [];
  globalThis.analyticsCalls.push(call);
  if (globalThis.analyticsCalls.length > KEPT_CALLS) globalThis.analyticsCalls.shift();
}
