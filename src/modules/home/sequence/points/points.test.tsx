import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ToastContext } from 'vantu-ui/organisms/toast/ToastContext';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { uiModuleSequence } from '@/core/sequencer/uiModuleSequence';
import { freeSequencer, selectActiveModule } from '@/core/sequencer/uiSequencerSlice';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { PointsToast } from './PointsToast';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/modules/points/useCanUserViewPoints', () => ({ useCanUserViewPoints: () => true }));

const Stack = createNativeStackNavigator();

/** What a customer with this balance is told at home. */
async function visitHome(available_balance: number) {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ available_balance }));
  const told: unknown[] = [];
  const service = {
    show: ({ header }: { header?: unknown }) => String(told.push(header)),
    close: () => {},
    closeAll: () => {},
    closeOnNavStateChange: () => {},
  };
  const store = createStore();
  store.dispatch(updateUserId('me'));
  for (const module of uiModuleSequence.Balance.slice(0, -1)) {
    store.dispatch(freeSequencer({ module, screen: 'Balance' }));
  }
  await renderInKit(
    <Provider store={store}>
      <ToastContext value={service}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Balance" component={PointsToast} />
          </Stack.Navigator>
        </NavigationContainer>
      </ToastContext>
    </Provider>,
  );
  await waitFor(() => expect(selectActiveModule('Balance')(store.getState())).toBeUndefined());
  await screen.unmount();
  return told;
}

test('each visit tells what was earned since the last, also after all was redeemed', async () => {
  await AsyncStorage.clear();
  expect(await visitHome(1500)).toEqual(['Points earned: 1,500']);
  expect(await visitHome(1500)).toEqual([]);
  expect(await visitHome(1512.5)).toEqual(['Points earned: 12.5']);
  expect(await visitHome(0)).toEqual([]);
  expect(await visitHome(600)).toEqual(['Points earned: 600']);
  expect(await visitHome(600.004)).toEqual([]);
});
