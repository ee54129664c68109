/*
 * Feeds the hook two layouts in a row and checks the size and the pending state after each.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useResizableTextLayout } from './useResizableTextLayout';

test('a balance that gets longer while it shows is made to fit again', async () => {
  const { result } = await renderHook(() =>
    useResizableTextLayout({ contentDiameter: 200, initialFontSize: 40 }),
  );
  const layOut = (width: number) =>
    act(async () =>
      result.current.handleTextLayout({
        nativeEvent: { layout: { x: 0, y: 0, width, height: 50 } },
      } as LayoutChangeEvent),
    );
  // A text may be 160 wide here, so 150 keeps size 40 and ends the wait.
  await layOut(150);
  expect(result.current).toMatchObject({ currentFontSize: 40, isFontAdjustmentPending: false });
  // Twice 160, so the size halves, and the figure stays visible meanwhile.
  await layOut(320);
  expect(result.current).toMatchObject({ currentFontSize: 20, isFontAdjustmentPending: false });
});
