import * as tracking from '@/platform/trackingPermission';
import { pageAfter } from './sequence';

test.each([
  ['asks', async () => true, 'ATTPromptScreen'],
  ['doesn’t ask', async () => false, undefined],
  ['can’t say whether it asks', () => Promise.reject(new Error('no answer')), undefined],
])(
  'the phone’s question is announced only where it comes: one that %s',
  async (_, canAsk, page) => {
    jest.spyOn(tracking, 'canRequestTrackingPermission').mockImplementation(canAsk);
    expect(await pageAfter('DirectDepositInterstitialCrossSell')).toBe(page);
  },
);
