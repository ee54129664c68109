import type { PinwheelMessage } from '@/platform/payrollSwitching/PinwheelLink';
import { toPinwheelAnalytics } from './pinwheelAnalytics';

const selectedPlatformName = 'Paylane';

test.each<[PinwheelMessage, ReturnType<typeof toPinwheelAnalytics>]>([
  [
    {
      type: 'event',
      name: 'screen_transition',
      meta: { screenName: 'LOGIN', selectedPlatformName },
    },
    ['pinwheel: screen transition event', { screenName: 'LOGIN', platformName: 'Paylane' }],
  ],
  [
    {
      type: 'event',
      name: 'screen_transition',
      meta: { screenName: 'DONE', selectedPlatformName },
    },
    ['pinwheel: screen transition event', { screenName: 'DONE' }],
  ],
  [
    { type: 'event', name: 'input_allocation', meta: { action: 'full_switch' } },
    ['pinwheel: input allocation event', { action: 'full_switch' }],
  ],
  [
    { type: 'event', name: 'something_new' },
    ['pinwheel: general event', { eventName: 'something_new' }],
  ],
  [{ type: 'error' }, ['pinwheel: error event', {}]],
  [{ type: 'exit' }, ['pinwheel: exit event', {}]],
])('what is told of %j', (message, told) => expect(toPinwheelAnalytics(message)).toEqual(told));
