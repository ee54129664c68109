import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { useWindowDimensions } from '../theme/rendererForTheming.web';
import { useIsEnlarged } from './useIsEnlarged';

const PHONE = { width: 412, height: 915, scale: 1, fontScale: 1 };

test.each<[string, () => unknown]>([
  ['a cell or a text that may be cut', useIsEnlarged],
  ['a box', useWindowDimensions],
])('%s is drawn anew in a browser for another width, not for a keyboard', async (_, useSize) => {
  Dimensions.set({ window: PHONE, screen: PHONE });
  const draw = jest.fn(useSize);
  const { result } = await renderHook(draw);
  const before = result.current;

  await act(() => Dimensions.set({ window: { ...PHONE, height: 500 }, screen: PHONE }));
  expect(draw).toHaveBeenCalledTimes(1);

  await act(() => Dimensions.set({ window: { ...PHONE, width: 206 }, screen: PHONE }));
  expect(result.current).not.toEqual(before);
});
