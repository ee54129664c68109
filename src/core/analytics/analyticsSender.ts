import { useEffect } from 'react';
import { AppState } from 'react-native';
import { config } from '@/core/settings/config';
import { optional } from '@/core/settings/settings';
import type { AnalyticsCall, AnalyticsUserInfo } from '@/platform/analytics';
import { createUuid } from '@/platform/createUuid';
import { getDeviceId } from '@/platform/device/getDeviceId';
import { getSegmentClient, setAnalyticsSender } from './segmentClient';

const CALLS_AT_ONCE = 5;
/** The service takes no more in one request, and a phone without a network keeps no more. */
const MOST_KEPT = 100;
/** A partner's page may close the app at once after these. */
const LAST_EVENTS = ['WebEventPosted', 'ExitOnboarding'];
/** Browsers refuse to go on sending more than 64 KB for a page that closes. */
const MOST_SENT_AFTER_CLOSING = 50_000;

/** Sends calls several at a time, and again with the next ones where that failed. */
export function createAnalyticsSender(writeKey: string) {
  let waiting: (object | Promise<object>)[] = [];

  async function flush() {
    const calls = waiting;
    waiting = [];
    if (calls.length === 0) return;
    try {
      const context = { device: { id: await getDeviceId() } };
      const batch = (await Promise.all(calls)).map((call) => ({ ...call, context }));
      const body = JSON.stringify({ writeKey, batch, sentAt: new Date().toISOString() });
      const { status } = await fetch(optional.SEGMENT_URL, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body,
        keepalive: body.length < MOST_SENT_AFTER_CLOSING,
      });
      if (status === 429 || status >= 500) throw new Error('Not taken');
    } catch {
      waiting = [...calls, ...waiting].slice(-MOST_KEPT);
    }
  }

  return {
    flush,
    send(call: AnalyticsCall, user: Promise<AnalyticsUserInfo>, at: Date) {
      // Only this device forgets the customer.
      if (call.type === 'reset') return;
      const envelope = { messageId: createUuid(), timestamp: at };
      waiting.push(user.then((known) => ({ ...envelope, ...toMessage(call, known) })));
      const isLast = call.type === 'track' && LAST_EVENTS.includes(call.name);
      if (isLast || waiting.length % CALLS_AT_ONCE === 0) void flush();
    },
  };
}

function toMessage({ type, name, properties }: AnalyticsCall, user: AnalyticsUserInfo) {
  const { anonymousId, userId } = user;
  if (type === 'identify') return { type, anonymousId, userId, traits: properties };
  if (type === 'alias') return { type, userId: name, previousId: userId ?? anonymousId };
  return { type, anonymousId, userId, [type === 'track' ? 'event' : 'name']: name, properties };
}

/** Sends what the app counts, in builds that have a key for it, and tells when the app comes and goes. */
export function useSendAnalytics() {
  useEffect(() => {
    if (!config.SEGMENT_WRITE_KEY) return;
    const { send, flush } = createAnalyticsSender(config.SEGMENT_WRITE_KEY);
    setAnalyticsSender(send);
    const { track } = getSegmentClient();
    void track('Application Opened', { from_background: false });
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void track('Application Opened', { from_background: true });
      if (state !== 'background') return;
      void track('Application Backgrounded', {});
      void flush();
    });
    return () => subscription.remove();
  }, []);
}
