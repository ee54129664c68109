import { ThemeProvider } from '@shopify/restyle';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { VANTU_THEME_CONFIG } from '../../theme/vantuThemeConfig';
import { useCarouselLogic } from './useCarouselLogic';

const data = ['a', 'b', 'c'];

const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={VANTU_THEME_CONFIG}>{children}</ThemeProvider>
);

const render = async (options: Partial<Parameters<typeof useCarouselLogic>[0]>) => {
  const hook = await renderHook(() => useCarouselLogic({ data, itemWidth: 256, ...options }), {
    wrapper,
  });
  return hook.result.current;
};

test('items of one width', async () => {
  const { itemOffsets, findIndex, scrollToOffset } = await render({ gap: 's' });
  expect(itemOffsets).toEqual([0, 268, 536]);
  expect([0, 401, 402, 5000].map(findIndex)).toEqual([0, 1, 2, 2]);
  const list = { scrollToOffset: jest.fn() };
  expect(scrollToOffset(2, list)).toBe(536);
  expect(list.scrollToOffset).toHaveBeenCalledWith({ offset: 536, animated: true });
});

test('items with a width each', async () => {
  const { itemOffsets, findIndex, scrollToOffset } = await render({
    itemWidth: [100, 200, 300],
    gap: 's',
  });
  expect(itemOffsets).toEqual([0, 112, 324]);
  expect([112, 150, 500].map(findIndex)).toEqual([1, 2, 2]);
  const scrollView = { scrollTo: jest.fn() };
  expect(scrollToOffset(1, scrollView, false)).toBe(112);
  scrollToOffset(3, scrollView);
  expect(scrollView.scrollTo.mock.calls).toEqual([[{ x: 112, animated: false }]]);
});
