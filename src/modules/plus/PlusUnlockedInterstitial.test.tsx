import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { getSegmentClient } from '@/core/analytics/segmentClient';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { PlusUnlockedInterstitial } from './PlusUnlockedInterstitial';
import type { PlusRoutes } from './routes';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const Stack = createNativeStackNavigator<PlusRoutes>();
const identifiers = { milestoneId: 'm-1', userId: 'me' };

test('the tier is celebrated once, and its button says where it was pressed', async () => {
  const updates: unknown[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'PUT') updates.push(await request.json());
    return Response.json({});
  });
  const track = jest.spyOn(getSegmentClient(), 'track');
  const store = createStore();
  const { events } = await renderInKit(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="PlusUnlockedInterstitial"
            component={PlusUnlockedInterstitial}
            initialParams={{ identifiers }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Learn more' }));

  expect(updates).toEqual([{ milestone_id: 'm-1', user_id: 'me', is_celebrated: true }]);
  expect(track.mock.calls.filter(([name]) => name === 'CelebratoryScreen')).toHaveLength(1);
  expect(events).toEqual([
    [
      'CelebratoryScreenCTA: Clicked',
      {
        CelebratoryEvent: 'VANTU_PLUS_STATUS_GRANTED',
        CelebratoryScreenButton: 'Learnmore',
      },
    ],
  ]);
  await screen.unmount();
  await act(async () => store.dispatch(customerLeft()));
});
