/*
 * Checks that in a browser the name of the operating system, mocked here, decides the result, and
 * that a name with no match, such as Windows, gives OTHER.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { getOsName } from '@/platform/device/getOsName';
import { isAndroid, isWeb } from '@/platform/os';
import { useGetBaseOs } from './useGetBaseOs';

jest.mock('@/platform/device/getOsName');
jest.mock('@/platform/os');

test.each([
  ['iOS', 'IOS'],
  ['Android', 'ANDROID'],
  ['Windows', 'OTHER'],
])('a browser on %s runs on %s', async (osName, baseOs) => {
  jest.mocked(isWeb).mockReturnValue(true);
  jest.mocked(isAndroid).mockReturnValue(false);
  jest.mocked(getOsName).mockResolvedValue(osName);
  const { result } = await renderHook(() => useGetBaseOs());
  // The name arrives through a promise, so the first render still has undefined.
  await waitFor(() => expect(result.current).toBe(baseOs));
});
