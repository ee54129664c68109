import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FeatureFlagContext } from '@/core/flags/FeatureFlagProvider';
import { requestNotificationPermission } from '@/platform/permissions/systemPermissions';
import { useRequestPushPermission } from './useRequestPushPermission';

jest.mock('@/platform/permissions/systemPermissions');

test('the customer is asked once the flags are in, and not again when they unlock the app', async () => {
  const timesAskedIn = async (ldFlagsInitialized: boolean) => {
    const wrapper = ({ children }: { children: ReactNode }) => (
      <FeatureFlagContext value={{ ldFlagsInitialized }}>{children}</FeatureFlagContext>
    );
    await renderHook(useRequestPushPermission, { wrapper });
    return jest.mocked(requestNotificationPermission).mock.calls.length;
  };
  expect(await timesAskedIn(false)).toBe(0);
  expect(await timesAskedIn(true)).toBe(1);
  expect(await timesAskedIn(true)).toBe(1);
});
