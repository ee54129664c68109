import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { AnalyticsProvider } from '@/core/analytics/AnalyticsProvider';
import { messagingClient } from '@/core/comms/messagingClient';
import { createStore } from '@/core/store/createStore';
import type { Bulletin } from '@/core/store/slices/bulletins';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { BulletinBoard } from './BulletinBoard';

jest.mock('@/platform/device/getAppVersionNumber', () => ({ getAppVersionNumber: () => '1.0.0' }));

const Stack = createNativeStackNavigator();

const card = (title: string, extras = {}): ContentCard => ({
  id: title,
  title,
  dismissible: true,
  extras: {
    bulletinType: 'bulletin',
    displayScreens: 'save',
    sort: '1',
    backgroundColor: 'backgroundTertiary',
    titleTextColor: 'contentPrimary',
    messageTextColor: 'contentSecondary',
    ...extras,
  },
});

async function renderBoard(
  cards: ContentCard[],
  props?: Partial<ComponentProps<typeof BulletinBoard>>,
) {
  jest.spyOn(messagingClient, 'getCards').mockResolvedValue(cards);
  await renderInKit(
    <Provider store={createStore()}>
      <AnalyticsProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Save">
              {() => <BulletinBoard name="save" testID="board" {...props} />}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </AnalyticsProvider>
    </Provider>,
  );
  await act(async () => {});
}

const shown = () => screen.queryByTestId('board-header')?.props.children;

test('the screen’s own notice comes first; one that is closed makes way for the next', async () => {
  const logged = jest.spyOn(messagingClient, 'logCardEvent');
  const extraPriorityBulletins = [
    {
      id: 'own',
      header: 'Own',
      isDismissible: true,
      isMarketingBulletin: false,
      backgroundColor: '',
      headerColor: '',
    } as Bulletin,
  ];
  await renderBoard([card('Second', { sort: '2' }), card('First')], { extraPriorityBulletins });
  const headers = [shown()];
  for (let closed = 0; closed < 3; closed += 1) {
    await fireEvent.press(screen.getByRole('button', { name: /^Close/ }));
    headers.push(shown());
  }
  expect(headers).toEqual(['Own', 'First', 'Second', undefined]);
  expect(logged.mock.calls).toContainEqual(['First', 'dismissal']);
});

test('a pocket’s board shows nothing of another pocket', async () => {
  await renderBoard([card('Other', { pocketId: 'b' }), card('This', { pocketId: 'a' })], {
    pocketId: 'a',
  });
  expect(shown()).toBe('This');
});
