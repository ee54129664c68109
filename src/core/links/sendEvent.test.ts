/*
 * Runs one visit through `sendEvent`, first without a host and then with four, and checks what
 * each host was sent and in which order.
 */
import { optional } from '@/core/settings/settings';

// The list of sites is built while `sendEvent` loads, so it must be set first. An import would be
// hoisted above this line, hence the `require`.
optional.HOST_PAGE_ORIGIN = 'https://shop.example, https://till.example';
const { sendEvent }: typeof import('./sendEvent') = require('./sendEvent');

const posted: unknown[][] = [];
const handler = (name: string) => ({
  postMessage: (...message: unknown[]) => posted.push([name, ...message]),
});

test('every host hears once how the visit ended, and a page only when it is of a partner’s site', () => {
  jest.useFakeTimers();
  const hosts = {
    parent: handler('page'),
    ReactNativeWebView: handler('native web view'),
    vantuHandler: handler('handler'),
    webkit: { messageHandlers: { vantuHandler: handler('ios handler') } },
  };
  const message =
    '{"name":"exit","properties":{"application_status":"APPROVED","term_length":12,"monthly_installment_amount":41.5}}';
  const event = { type: 'APPROVED', monthlyInstallmentAmount: 41.5, termLength: 12 };

  // With no host there, the visit isn't marked as told, and the next ending still counts.
  sendEvent(event);
  expect(posted).toEqual([]);

  Object.assign(globalThis, hosts);
  sendEvent(event);
  sendEvent({ type: 'CUSTOMER_CANCELLED' });
  // The hosts were picked during the call, so the delayed messages reach them even after they are
  // gone from the global object.
  for (const name of Object.keys(hosts)) Reflect.deleteProperty(globalThis, name);
  jest.runAllTimers();
  jest.useRealTimers();
  expect(posted).toEqual([
    ['page', message, 'https://shop.example'],
    ['page', message, 'https://till.example'],
    ['native web view', message],
    ['handler', message],
    ['ios handler', message],
  ]);
});
