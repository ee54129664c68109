import { renderHook } from '@testing-library/react-native';
import { useContext } from 'react';
import { cancelAnimation, withRepeat } from 'react-native-reanimated';
import { SkeletonContext } from './SkeletonContext';
import { SkeletonProvider } from './SkeletonProvider';

jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  cancelAnimation: jest.fn(),
  withRepeat: jest.fn(() => 0),
}));

test('one clock runs from the first placeholder to the last', async () => {
  const { result } = await renderHook(() => useContext(SkeletonContext), {
    wrapper: SkeletonProvider,
  });
  const { runAnimation, stopAnimation } = result.current;
  runAnimation();
  runAnimation();
  expect(withRepeat).toHaveBeenCalledTimes(1);
  stopAnimation();
  expect(cancelAnimation).not.toHaveBeenCalled();
  stopAnimation();
  expect(cancelAnimation).toHaveBeenCalledTimes(1);
  runAnimation();
  expect(withRepeat).toHaveBeenCalledTimes(2);
});
