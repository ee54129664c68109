import { act, renderHook } from '@testing-library/react-native';
import { type Page, usePageLayers } from './usePageLayers';

const [first, second] = [{}, {}] as [Page, Page];

test('what one page asks stays as it was while another asks, too, and goes with its page', async () => {
  const { result } = await renderHook(() => usePageLayers<string>());
  const shown = () => {
    const drawn: string[] = [];
    result.current.drawLayers((content, isOpen) => drawn.push(isOpen ? content : `(${content})`));
    return drawn;
  };
  const { addLayer, removeLayersOf } = result.current;
  const ofFirst = addLayer(first);
  const ofSecond = addLayer(second);
  await act(() => ofFirst.show('passcode'));
  await act(() => ofSecond.show('identity'));
  expect(shown()).toEqual(['passcode', 'identity']);

  await act(() => ofSecond.hide());
  expect(shown()).toEqual(['passcode', '(identity)']);
  await act(() => ofSecond.show('identity again'));
  expect(shown()).toEqual(['passcode', 'identity again']);

  await act(() => removeLayersOf(first));
  expect(shown()).toEqual(['identity again']);
});
