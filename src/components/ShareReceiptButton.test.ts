import { shareAsync } from 'expo-sharing';
import { captureRef } from 'react-native-view-shot';
import { handleGlobalTransferCaptureViewShotAndShare } from '@/components/ShareReceiptButton';
import type { ViewShotRef } from '@/platform/share/captureViewShotAndShare';

const mockLogError = jest.fn();
jest.mock('@/core/logger/baseLogger', () => ({
  baseLogger: { extend: () => ({ error: (message: string) => mockLogError(message) }) },
}));
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));

const receipt = { current: {} } as ViewShotRef;

test.each([
  [{ current: null }, 'Failed to capture view shot. ref or ref.capture not defined.'],
  [receipt, 'Disk full'],
])('a receipt that can’t be pictured is logged and not shared: %#', async (view, reason) => {
  jest.mocked(captureRef).mockRejectedValue(new Error('Disk full'));
  await handleGlobalTransferCaptureViewShotAndShare(view);
  expect(mockLogError).toHaveBeenLastCalledWith(
    `Failed to capture view shot and open share sheet. ${reason}`,
  );
  expect(shareAsync).not.toHaveBeenCalled();
});
