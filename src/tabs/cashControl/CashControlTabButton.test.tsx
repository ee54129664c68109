import { act, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { selectCashControlSheetTriggerOpen } from '@/core/store/slices/appSelectors';
import { triggerOpenCashControlSheet } from '@/core/store/slices/appSlice';
import { CashControlTabButton } from './CashControlTabButton';

jest.mock('@/core/navigation/useOpenRoute', () => ({ useOpener: () => () => undefined }));
jest.mock('./menu/CashControlMenuSheetV2', () => ({ CashControlMenuSheetV2: () => null }));

test('the menu opens by a press, and once for each request, also for one from before', async () => {
  const store = createStore();
  store.dispatch(triggerOpenCashControlSheet(true));
  const onSheetOpen = jest.fn();
  const { events } = await renderInKit(
    <Provider store={store}>
      <CashControlTabButton
        testID="cash-control"
        screen="Banking Screen"
        onSheetOpen={onSheetOpen}
      />
    </Provider>,
  );
  expect(onSheetOpen).toHaveBeenCalledTimes(1);
  expect(selectCashControlSheetTriggerOpen(store.getState())).toBe(false);

  await act(() => void store.dispatch(triggerOpenCashControlSheet(true)));
  expect(onSheetOpen).toHaveBeenCalledTimes(2);

  await userEvent.press(screen.getByRole('button', { name: 'Move money' }));
  expect(onSheetOpen).toHaveBeenCalledTimes(3);
  expect(events).toEqual([['CashControlButton: Clicked', { Screen: 'Banking Screen' }]]);
});
