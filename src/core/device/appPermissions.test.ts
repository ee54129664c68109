import { AppPermission } from '@/platform/permissions/AppPermission';
import * as system from '@/platform/permissions/systemPermissions';
import { checkAppPermission, requestAppPermission } from './appPermissions';

jest.mock('@/platform/permissions/systemPermissions');
const { checkNotificationPermission, requestPermission } = jest.mocked(system);
const written = jest.spyOn(console, 'log');

test('notifications have a check of their own', async () => {
  checkNotificationPermission.mockResolvedValue('blocked');
  expect(await checkAppPermission(AppPermission.NOTIFICATIONS)).toBe('blocked');
  expect(system.checkPermission).not.toHaveBeenCalled();
});

test('a failed request counts as no permission and names what was asked for', async () => {
  requestPermission.mockRejectedValue(new Error('no activity'));
  expect(await requestAppPermission(AppPermission.CAMERA, 'Camera', 'To scan codes')).toBe('error');
  expect(requestPermission).toHaveBeenCalledWith('android.permission.CAMERA', {
    title: 'Camera',
    message: 'To scan codes',
    buttonPositive: 'OK',
    buttonNegative: 'Deny',
  });
  expect(written).toHaveBeenCalledWith(
    expect.stringContaining('Error while requesting app android.permission.CAMERA'),
    expect.anything(),
  );
});
