import type { WirelessPorting, WirelessSubscription } from './endpoints';
import { getWirelessTimelineItems } from './timeline';

const NUMBER = { phoneNumber: '+14795550148', donorProvider: 'Bluebell Mobile' };

test.each<[WirelessSubscription['status'], WirelessPorting, string, string | undefined]>([
  ['pending', { status: 'requested' }, 'In progress', undefined],
  [
    'pending',
    { status: 'informationRequired' },
    'Your old carrier needs more details from you',
    'GenericWarningTriangle',
  ],
  [
    'pending',
    { status: 'declined', declinedCode: 'portingDuplicated', declinedMessage: 'E-17' },
    'A transfer of this number was already requested',
    'GenericWarningTriangle',
  ],
  [
    'pending',
    { status: 'declined', declinedCode: 'new', declinedMessage: 'Call us' },
    'Call us',
    'GenericWarningTriangle',
  ],
  ['active', { status: 'completed' }, 'Done', 'GenericCheck'],
  // The line may run while the number never came.
  [
    'active',
    { status: 'declined', declinedCode: 'portingPhoneNumberNotFound' },
    'Your old carrier doesn’t know this number',
    'GenericWarningTriangle',
  ],
])('on a line that is %s, a transfer %j reads "%s"', (status, porting, text, icon) => {
  const subscription = { status, porting: { ...porting, ...NUMBER } } as WirelessSubscription;
  expect(getWirelessTimelineItems(subscription)[1]).toMatchObject({
    testID: 'wireless-timeline-transfer-number',
    subheader: text,
    ...(icon && { icon }),
  });
});

test.each<[string, WirelessPorting | undefined]>([
  ['was given up', { status: 'canceled', declinedCode: 'portingDeclined', ...NUMBER }],
  ['was never wished', undefined],
])('a transfer that %s is no step', (_, porting) => {
  const subscription = { status: 'active', porting } as WirelessSubscription;
  expect(getWirelessTimelineItems(subscription).map(({ testID }) => testID)).toEqual([
    'wireless-timeline-purchase-plan',
    'wireless-timeline-activate-esim',
  ]);
});
