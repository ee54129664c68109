/*
 * Runs the scan and the card fields in one hook, as a form would, on a real store with the scanner
 * and the permission replaced. A scan has to complete the card, and a later word from a field has
 * to undo that.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useCardFields } from '@/core/cardData/useCardFields';
import { createStore } from '@/core/store/createStore';
import * as scanner from '@/platform/camera/captureCard';
import { useScanCard } from './useScanCard';

jest.mock('./useAskForCamera', () => ({ useAskForCamera: () => async () => true }));

test('a card that was scanned can be added, unless a field says that it is wrong', async () => {
  jest.spyOn(scanner, 'canCaptureCard').mockReturnValue(true);
  // Each text is as long as the example it is measured by in useScanCard (19, 5 and 3 characters),
  // so all three count as valid.
  const card = { cardPan: '4242 4242 4242 4242', cardExp: '12/34', cardCVV: '123' };
  jest.spyOn(scanner, 'captureCard').mockResolvedValue(card);
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(
    () => {
      const { fields, isComplete } = useCardFields();
      return { fields, isComplete, ...useScanCard(fields.onChange) };
    },
    { wrapper },
  );
  await act(async () => result.current.scanCard?.());
  expect(result.current.isComplete).toBe(true);
  await act(() =>
    result.current.fields.onChange('exp', { isFieldUnedited: false, isValid: false }),
  );
  expect(result.current.isComplete).toBe(false);
});
